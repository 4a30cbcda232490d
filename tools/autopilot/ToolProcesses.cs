using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>Runs tools side by side. A process holds one game at a time, so each gets its own.</summary>
static class ToolProcesses
{
    /// <summary>Runs these commands, and returns their exit codes.</summary>
    /// <param name="tell">Gets what the command of this number said, when it ends. Null if each line is shown as it comes, among those of the others.</param>
    public static int[] Run(IReadOnlyList<string[]> commands, int atOnce, Action<int, string>? tell)
    {
        var codes = new int[commands.Count];
        var limit = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, atOnce) };
        Parallel.ForAsync(0, commands.Count, limit, async (i, _) => codes[i] = await RunOne(i)).Wait();
        return codes;

        async Task<int> RunOne(int i)
        {
            var how = new ProcessStartInfo("dotnet", [typeof(ToolProcesses).Assembly.Location, .. commands[i]]) { RedirectStandardOutput = tell != null };
            using var tool = Process.Start(how)!;
            if (tell != null)
            {
                string said = await tool.StandardOutput.ReadToEndAsync();
                lock (codes)
                    tell(i, said);
            }
            await tool.WaitForExitAsync();
            return tool.ExitCode;
        }
    }

    /// <summary>Prints what a command said.</summary>
    public static void Print(int command, string said) => Console.Write(said);
}
