namespace Vornic.Tools;

public static class TrialTables
{
    /// <summary>A new folder with the game's tables, to be changed at will. Other processes read the real ones meanwhile.</summary>
    public static string Copy()
    {
        string folder = Directory.CreateTempSubdirectory("tables").FullName;
        foreach (string file in Directory.GetFiles(TemplateHelper.Folder))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        return folder;
    }
}
