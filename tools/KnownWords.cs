/*
 * Hangs validators on command line arguments and options. Each extension method hands Refuse the
 * typed words and a test for whether one exists; Refuse joins those that fail into a single error
 * on the parse result. The lookups run when a word is validated, not when the validator is added.
 */
using System.CommandLine.Parsing;
using Vornic.Content;
using Vornic.Data;

namespace Vornic.Tools;

/// <summary>Lets arguments and options take only what exists, so that a tool names a mistyped word before it starts.</summary>
static class KnownWords
{
    public static void AcceptOnlyMonsters(this Argument kinds) =>
        kinds.Validators.Add(said =>
        {
            var table = new Tables(TemplateHelper.Folder).Get<Data.Monster>();
            // A word that isn't a whole number passes this test; only numbers are looked up.
            Refuse(
                said,
                said.Tokens.Select(token => token.Value),
                word => !int.TryParse(word, out int kind) || table.Get(kind) != null,
                "monster",
                " in Monster.csv"
            );
        });

    public static void AcceptOnlyTemplates(this Option name, string folder) =>
        name.Validators.Add(said =>
        {
            // Validators run during parsing, so the content is registered here before its paths
            // are asked for. The folder is put before the word as it is and must bring its own
            // slash.
            GameContent.Register();
            Refuse(
                said,
                said.Tokens.Select(token => folder + token.Value),
                path => Templates.Paths.Contains(path, StringComparer.OrdinalIgnoreCase),
                "template"
            );
        });

    /// <summary>One language or more, with commas between.</summary>
    public static void AcceptOnlyLanguages(this Option codes) =>
        codes.Validators.Add(said => Refuse(said, said.Tokens.SelectMany(token => token.Value.Split(',')), TemplateHelper.Languages.ContainsKey, "language"));

    static void Refuse(SymbolResult said, IEnumerable<string> words, Func<string, bool> exists, string kind, string where = "")
    {
        // Of en,xx,yy with only en known, this makes "There is no language xx or yy."
        if (words.Where(word => !exists(word)).ToList() is { Count: > 0 } unknown)
            said.AddError($"There is no {kind} {string.Join(" or ", unknown)}{where}.");
    }
}
