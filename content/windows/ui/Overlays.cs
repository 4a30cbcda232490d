namespace Vornic.Content;

/// <summary>Parts that aren't windows but are shown above or around them.</summary>
static class Overlays
{
    /// <summary>Invisible. Blocks all touches.</summary>
    [Template("Prefabs/UI/TouchMask")]
    static Node Mask()
    {
        var mask = new Node("TouchMask");
        mask.Add<WidgetArea>().FillParent();
        mask.Add<Image>();
        mask.Add<Button>();
        mask.Add<TouchMask>();
        return mask;
    }

    /// <summary>The canvas for windows that don't have their own.</summary>
    [Template("Prefabs/UI/Canvas")]
    static Node Canvas()
    {
        var canvas = new Node("Canvas");
        canvas.Add<Canvas>();
        return canvas;
    }

    /// <summary>The error that is shown when the game can't start. It doesn't use the text table, because that may be what is missing.</summary>
    [Template("Prefabs/UI/StartFailure")]
    static Node StartFailure()
    {
        var notice = new Node("StartFailure");
        notice.Add<Canvas>(c => c.Order = 1000);
        Kit.Image(notice, "night", "Menu/Night", 1080, 2160, touch: true).FillParent();
        var plate = Kit.Image(notice, "plate", "Kit/Frame", 940, 1120);
        Kit.Icon(plate, "icon", "warning", 190).PinTop(60);
        Kit.Text(plate, "Title", 820, 90, 58, Kit.Gold, text: "The game can't start").PinTop(270);
        Kit.Text(plate, "Cause", 800, 380, 42, wraps: true).PinTop(380);
        Kit.Text(plate, "Place", 800, 110, 28, Kit.Pale, wraps: true).PinBottom(230);
        Kit.Button(plate, "Quit", Look.Red, 420, 130, label: "QuitLabel", text: "Quit").PinBottom(70);
        notice.Add<StartFailure>();
        return notice;
    }

    [Template("Prefabs/UI/ConfirmOutUI")]
    static Node QuitHint()
    {
        var hint = new Node("ConfirmOutUI");
        hint.Add<WidgetArea>(a =>
        {
            a.AnchorMin = a.AnchorMax = new(.5f, 0);
            a.Offset = new(0, 320);
            a.Size = new(760, 110);
        });
        Kit.Plate(hint, "plate", Look.Dark, 760, 110);
        Kit.Text(hint, "text", 700, 90, 40);
        return hint;
    }
}
