namespace Vornic.Tools;

/// <summary>An empty folder that is gone again afterwards.</summary>
sealed class TempFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("bench").FullName;

    /// <summary>A game at the size that the figures are given for, which keeps its progress here.</summary>
    public HostOptions Options(bool window) =>
        new()
        {
            Window = window,
            Width = 540,
            Height = 960,
            Seed = 1,
            DataFolder = Path,
        };

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
