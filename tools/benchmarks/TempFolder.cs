namespace Vornic.Tools;

/// <summary>An empty folder that is deleted afterwards.</summary>
sealed class TempFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("bench").FullName;

    /// <summary>Options for a game with the screen size that the limits are made for, and with its progress in this folder.</summary>
    public HostOptions Options(bool window) =>
        new()
        {
            OpensWindow = window,
            Width = 540,
            Height = 960,
            Seed = 1,
            DataFolder = Path,
        };

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
