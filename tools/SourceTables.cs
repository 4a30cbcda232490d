namespace Vornic.Tools;

/// <summary>The tables in the source folder, which people edit. The game itself reads the copies beside its program.</summary>
static class SourceTables
{
    public static string Folder
    {
        get
        {
            var root = new DirectoryInfo(AppContext.BaseDirectory);
            while (!File.Exists(Path.Combine(root.FullName, "Vornic.slnx")))
                root = root.Parent ?? throw new DirectoryNotFoundException("The tool stands outside of the repository.");
            return Path.Combine(root.FullName, "content", "tables");
        }
    }
}
