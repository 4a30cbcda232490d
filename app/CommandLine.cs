using System.CommandLine;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Vornic;

/// <summary>Helpers for the command lines of the game and its tools.</summary>
public static partial class CommandLine
{
    public const int Misused = 2;

    /// <summary>How the parser names the type of a number.</summary>
    [GeneratedRegex(@" as expected type '[^']*'")]
    private static partial Regex WantedType();

    /// <summary>Runs the command line. An error in it, or a missing screen, is reported in one line.</summary>
    public static int Run(RootCommand root, string[] words)
    {
        // On every machine 0.7 and -1 are written the same, in options, in what tools tell each other and in the outlines of pictures. A Swedish minus
        // is another character, and a German comma would separate two numbers. What the player reads goes through NumberText.
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        var parsed = root.Parse(words);
        if (parsed.Errors.Count > 0)
        {
            string error = WantedType()
                .Replace(
                    parsed.Errors[^1].Message.Replace("\n\t", " "),
                    type => type.Value.Contains("Int") ? ": it must be a whole number" : ": it must be a number"
                );
            Console.Error.WriteLine($"{error} (--help tells more.)");
            return Misused;
        }
        try
        {
            return parsed.Invoke(new() { EnableDefaultExceptionHandler = false });
        }
        catch (NoDisplayException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <summary>The option for the window's size. It is 0 × 0 if neither the player nor the program gives one.</summary>
    public static Option<(int Width, int Height)> Size(int width = 0, int height = 0) =>
        new("--size")
        {
            Description = "Of the window, in pixels." + (width == 0 ? " Usually it suits the screen." : ""),
            HelpName = "WIDTHxHEIGHT",
            DefaultValueFactory = width == 0 ? null : _ => (width, height),
            CustomParser = result =>
            {
                if (
                    result.Tokens[0].Value.Split('x') is [var w, var h]
                    && int.TryParse(w, out int wide)
                    && int.TryParse(h, out int high)
                    && wide > 0
                    && high > 0
                )
                    return (wide, high);
                result.AddError("--size wants two numbers, as in 540x960.");
                return default;
            },
        };

    public static Option<string> Folder(string name, string description)
    {
        var option = new Option<string>(name) { Description = description, HelpName = "FOLDER" };
        option.Validators.Add(result =>
        {
            if (result.Tokens is [{ Value: var path }] && (path.Trim() == "" || path.StartsWith('-') || File.Exists(path)))
                result.AddError($"{name} wants a folder, and '{path}' is none.");
        });
        return option;
    }

    /// <summary>Any number of plain words. It refuses words that begin with a dash, since those are mistyped options.</summary>
    /// <param name="only">The words that there are. Without them it takes any.</param>
    public static Argument<string[]> Words(string name, string description, params string[] only)
    {
        var words = new Argument<string[]>(name)
        {
            HelpName = name,
            Description = description,
            Arity = ArgumentArity.ZeroOrMore,
            DefaultValueFactory = _ => [],
        };
        if (only.Length > 0)
            words.AcceptOnlyFromAmong(only);
        words.Validators.Add(result =>
        {
            if (result.Tokens.FirstOrDefault(token => token.Value.StartsWith("--")) is { } wrong)
                result.AddError($"There is no option {wrong.Value}.");
        });
        return words;
    }
}
