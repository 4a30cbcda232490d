/*
 * Describes the options of the game, hands them to CommandLine.Run, and runs Play when the words
 * parse without error. Play opens the window and then goes one of two ways: without --frames the
 * host runs by itself, and with it a loop draws at most that many frames. The process exits with
 * what Play or CommandLine.Run returns. The handler for unhandled exceptions is in place before
 * any option is built.
 */
using System.CommandLine;
using Vornic;

const int PicturePeriod = 30;

Notice.AttachToConsole();
AppDomain.CurrentDomain.UnhandledException += static (_, fault) =>
{
    Log.Error($"{fault.ExceptionObject}");
    Notice.Show($"The game has to end: {(fault.ExceptionObject as Exception)?.Message}");
};

var data = CommandLine.Folder("--data", "Keeps progress there.");
var size = CommandLine.Size();
var frames = new Option<int?>("--frames") { Description = "Ends after so many frames." };
var pictures = CommandLine.Folder("--pictures", $"With --frames: leaves a picture of every {PicturePeriod}th frame there.");
var developer = new Option<bool>("--developer")
{
    Description = "With the developer panel: tap the lower left corner of the settings, then the hammer in the menu.",
};
var assetTest = new Option<bool>("--asset-test") { Description = "Stops at the logo, and shows that a template and an atlas load." };
var game = new RootCommand("Vornic: cross the ruined city.") { data, size, frames, pictures, developer, assetTest };
game.SetAction(Play);
return CommandLine.Run(game, args);

int Play(ParseResult said)
{
    var (width, height) = said.GetValue(size);
    using var host = GameWindow.Open(
        new()
        {
            DataFolder = said.GetValue(data),
            Width = width,
            Height = height,
            FitsWindowToScreen = width == 0,
        },
        said.GetValue(developer),
        said.GetValue(assetTest)
    );
    if (said.GetValue(frames) is not { } count)
    {
        host.Run();
        return Files.IsInUseElsewhere ? 1 : 0;
    }
    // Each step is 1/30 s and a picture falls on every 30th, so 90 frames give 00030.png,
    // 00060.png and 00090.png. A count of 0 or less draws nothing.
    for (int i = 1; i <= count && !Host.IsQuitting; i++)
        host.StepAndDraw(1 / 30f, i % PicturePeriod == 0 && said.GetValue(pictures) is { } folder ? Path.Combine(folder, $"{i:00000}.png") : null);
    return ExceptionGuard.ExceptionCount == 0 ? 0 : 1;
}
