namespace Vornic.Tools;

/// <summary>Keeps one picture of each subject, numbered in the order in which they were met.</summary>
/// <param name="only">Null for all subjects.</param>
sealed class Album(string folder, string[]? only = null)
{
    readonly Dictionary<string, string> files = [];

    /// <summary>The file for a subject; null when it has had its picture, or is to have none.</summary>
    public string? Next(string subject)
    {
        if (files.ContainsKey(subject) || only?.Contains(subject) == false)
            return null;
        return files[subject] = Path.Combine(Directory.CreateDirectory(folder).FullName, $"{files.Count + 1:000}-{subject}.png");
    }

    public FileInfo? FileOf(string subject) => files.TryGetValue(subject, out string? file) ? new(file) : null;
}
