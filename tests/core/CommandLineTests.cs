/*
 * Runs a small command under a foreign culture and checks that numbers are still written with a
 * plain minus and a point, on the calling thread and on a new one.
 */
using System.CommandLine;
using System.Globalization;

namespace Vornic.Tests;

public class CommandLineTests
{
    // A Swedish minus is another character, and the outline of a picture with one can't be read.
    [Theory, InlineData("sv-SE"), InlineData("de-DE"), InlineData("ar-SA")]
    public void TheProgramWritesNumbersAlikeOnEveryDevice(string culture)
    {
        var before = (CultureInfo.CurrentCulture, CultureInfo.DefaultThreadCurrentCulture);
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = new(culture);
        try
        {
            var written = new List<string>();
            var program = new RootCommand();
            program.SetAction(_ =>
            {
                Write();
                // A new thread takes its culture from the default for threads, not from the thread
                // that starts it, so it is tried separately. Join makes sure that both entries are
                // there before they are compared.
                var other = new Thread(Write);
                other.Start();
                other.Join();
            });
            CommandLine.Run(program, []);
            Assert.Equal(["-0.5", "-0.5"], written);

            void Write() => written.Add($"{-.5}");
        }
        finally
        {
            (CultureInfo.CurrentCulture, CultureInfo.DefaultThreadCurrentCulture) = before;
        }
    }
}
