namespace Vornic.Tools;

/// <summary>Saves one screenshot of each subject, numbered in the order in which they appeared.</summary>
/// <param name="only">The subjects to save. Null for all.</param>
sealed class Album(string folder, string[]? only = null)
{
    readonly Dictionary<string, string> files = [];

    /// <summary>The file name for a subject's screenshot. Null if the subject has one already, or isn't wanted.</summary>
    public string? Next(string subject)
    {
        if (files.ContainsKey(subject) || only?.Contains(subject) == false)
            return null;
        return files[subject] = Path.Combine(Directory.CreateDirectory(folder).FullName, $"{files.Count + 1:000}-{subject}.png");
    }

    public FileInfo? FileOf(string subject) => files.TryGetValue(subject, out string? file) ? new(file) : null;
}
