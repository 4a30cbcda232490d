/*
 * Reads each document and collects whatever it mentions that the repository doesn't have: links,
 * paths, commands, file names, identifiers and lines of example code. Regular expressions pick the
 * mentions out of the text, and IsPath, IsFile and Identifier decide which rule applies to a name.
 * Names in backticks that fit no rule are ignored. The sources are read once and shared by all
 * documents, as lists of files, lines and words that build on each other.
 */
using System.Text.RegularExpressions;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>The files, commands and names that the documents mention exist.</summary>
public partial class DocsTests
{
    static readonly string root = Path.GetFullPath(Path.Combine(SourceTables.Folder, "../.."));
    /// <summary>
    /// These are both the beginnings by which a name counts as a path and the places where sources
    /// are searched.
    /// </summary>
    static readonly string[] folders = ["game", "content", "engine", "tools", "tests", "app", "docs"];

    public static TheoryData<string> Documents =>
        [.. Directory.GetFiles(Path.Combine(root, "docs"), "*.md").Select(file => Path.GetFileName(file)), "../README.md"];

    [Theory, MemberData(nameof(Documents))]
    public void WhatADocumentNamesIsThere(string document)
    {
        // Code blocks are cut out first, or their backticks would be paired with those of names.
        string text = File.ReadAllText(Path.Combine(root, "docs", document)),
            plain = Block().Replace(text, "");
        string[] names = [.. Name().Matches(plain).Select(name => name.Groups[1].Value)];
        // Only the part before the first space is looked up, so a command may be shown with its
        // arguments. Links are resolved from the document's own folder, which the ".." after its
        // name leads to.
        List<string> missing =
        [
            .. Link().Matches(text).Select(link => link.Groups[1].Value).Where(link => !Path.Exists(Path.Combine(root, "docs", document, "..", link))),
            .. names.Where(name => IsPath(name) && !Path.Exists(Path.Combine(root, name.Split(' ')[0]))),
            // Commands are scripts; a folder of their sources is written with a / at its end.
            .. names.Where(name => name.StartsWith("tools/") && !name.EndsWith('/') && Directory.Exists(Path.Combine(root, name.Split(' ')[0]))),
            .. names.Where(name => IsFile(name) && !name.Contains('/') && !sources.Value.Any(file => Path.GetFileName(file) == name)),
            .. names.Where(name => Identifier().IsMatch(name) && !IsFile(name) && Word().Matches(name).Any(word => !words.Value.Contains(word.Value))),
            // Examples are taken from the code, whatever their indentation.
            .. Block().Matches(text).SelectMany(block => block.Groups[1].Value.Split('\n')).Select(line => line.Trim()).Except(lines.Value),
        ];
        Assert.Empty(missing);
    }

    static bool IsFile(string name) => (name.EndsWith(".cs") || name.EndsWith(".csv")) && !name.Contains('<');

    // Paths with placeholders aren't checked, such as content/stages/<place>/StageNN.cs.
    static bool IsPath(string name) => folders.Any(folder => name.StartsWith(folder + "/")) && name.AsSpan().IndexOfAny("<{…") < 0;

    static readonly Lazy<string[]> sources = new(() =>
        [
            .. new[] { "*.cs", "*.csv" }
                .SelectMany(kind => folders.SelectMany(folder => Directory.GetFiles(Path.Combine(root, folder), kind, SearchOption.AllDirectories)))
                .Where(file => !file.Contains("/obj/") && !file.Contains("/bin/")),
        ]
    );
    /// <summary>
    /// Trimmed like the lines of the examples, which are compared one by one: their order isn't
    /// checked.
    /// </summary>
    static readonly Lazy<HashSet<string>> lines = new(() => [.. sources.Value.SelectMany(File.ReadLines).Select(line => line.Trim())]);
    static readonly Lazy<HashSet<string>> words = new(() => [.. lines.Value.SelectMany(line => Word().Matches(line)).Select(word => word.Value)]);

    [GeneratedRegex("`([^`\n]+)`")]
    private static partial Regex Name();

    [GeneratedRegex(@"```csharp\n(.*?)\n```", RegexOptions.Singleline)]
    private static partial Regex Block();

    /// <summary>
    /// A target with # or : doesn't match, so web addresses and links to a heading aren't checked.
    /// </summary>
    [GeneratedRegex(@"\]\(([^)#:]+)\)")]
    private static partial Regex Link();

    /// <summary>A name as code has it: <c>Monster.OnHit_Vec</c>, <c>[NotCopied]</c>, <c>GetDtTime()</c>.</summary>
    [GeneratedRegex(@"^\[?[A-Za-z_][\w.]*(\(\)|\])?$")]
    private static partial Regex Identifier();

    /// <summary>
    /// Splits Monster.OnHit_Vec into Monster and OnHit_Vec. Each must occur somewhere in the
    /// sources, not necessarily together.
    /// </summary>
    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
