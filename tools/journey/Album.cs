namespace Vornic.Tools;

/// <summary>Keeps one picture of each subject, numbered in the order in which they were met.</summary>
sealed class Album(string folder)
{
    readonly HashSet<string> subjects = [];

    /// <summary>The file for a subject; null when it has had its picture.</summary>
    public string? Next(string subject) =>
        subjects.Add(subject) ? Path.Combine(Directory.CreateDirectory(folder).FullName, $"{subjects.Count:000}-{subject}.png") : null;
}
