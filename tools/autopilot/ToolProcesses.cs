using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>Runs tools side by side. A process holds one game at a time, so each gets its own.</summary>
static class ToolProcesses
{
    /// <summary>Runs these commands. What each prints is shown when it ends. Returns their exit codes.</summary>
    /// <param name="tell">Prints what the command of this number said; null to print it as it is.</param>
    public static int[] Run(IReadOnlyList<string[]> commands, int atOnce, Action<int, string>? tell = null)
    {
        var codes = new int[commands.Count];
        var limit = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, atOnce) };
        Parallel.ForAsync(0, commands.Count, limit, async (i, _) => codes[i] = await Run(commands[i], said => Tell(i, said))).Wait();
        return codes;

        void Tell(int command, string said)
        {
            lock (codes)
                if (tell == null)
                    Console.Write(said);
                else
                    tell(command, said);
        }
    }

    static async Task<int> Run(string[] words, Action<string> tell)
    {
        using var tool = Process.Start(new ProcessStartInfo("dotnet", [typeof(ToolProcesses).Assembly.Location, .. words]) { RedirectStandardOutput = true })!;
        tell(await tool.StandardOutput.ReadToEndAsync());
        await tool.WaitForExitAsync();
        return tool.ExitCode;
    }
}
