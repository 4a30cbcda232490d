using Vornic;

// --data FOLDER keeps progress there, --size 540x960 sets the window, --pictures FOLDER --frames N leaves a picture of every 30th frame and ends.
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var i && i + 1 < args.Length ? args[i + 1] : null;

var size = (Option("--size") ?? "450x900").Split('x');
if (size.Length != 2 || !int.TryParse(size[0], out int width) || !int.TryParse(size[1], out int height) || width < 1 || height < 1)
{
    Console.Error.WriteLine("--size wants two numbers, as in 540x960");
    return 1;
}

try
{
    using var host = GameWindow.Open(new() { DataFolder = Option("--data"), Width = width, Height = height });
    if (Option("--frames") is not { } count) host.Run();
    else
        for (int i = 1; i <= int.Parse(count) && !Host.Quitting; i++)
            host.Draw(1 / 30f, i % 30 == 0 && Option("--pictures") is { } folder ? Path.Combine(folder, $"{i:00000}.png") : null);
    return Option("--frames") != null && Guard.Faults > 0 ? 1 : 0;
}
catch (NoScreenException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
