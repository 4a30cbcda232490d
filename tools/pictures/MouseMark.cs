using SkiaSharp;

namespace Vornic.Tools;

/// <summary>
/// Opens a window like the game's with a green square at the mouse position, and prints a line for each tap. The script tools/desktops compares both
/// with what the mouse does, on many screens.
/// </summary>
static class MouseMark
{
    const float Side = 24;

    [Tool]
    static Command Offer()
    {
        var command = new Command("mouse", "Opens a window with a green square under the mouse, and names each tap.");
        command.SetAction(_ => Run());
        return command;
    }

    static void Run()
    {
        using var folder = new TempFolder();
        using var host = new Host(
            new()
            {
                OpensWindow = true,
                DataFolder = folder.Path,
                FitsWindowToScreen = true,
            }
        );
        var canvas = new Node("Canvas");
        canvas.Add<WidgetArea>();
        canvas.Add<Canvas>();
        var mark = new Node("mark", canvas);
        mark.Add<WidgetArea>().Size = new(Side);
        mark.Add<Image>().Sprite = new("mark") { Paint = static brush => brush.Canvas.Clear(SKColors.Lime) };
        mark.Add<UnderTheMouse>();
        host.Run();
    }

    sealed class UnderTheMouse : Component
    {
        protected internal override void OnLateUpdate()
        {
            Node.LocalPosition = new(Widgets.ScreenToLocal(Node.Parent!.Area!, Input.MousePosition), 0);
            foreach (var touch in Input.Touches)
                if (touch.Phase == TouchPhase.Began)
                    Console.WriteLine("tap");
        }
    }
}
