using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Shows messages to the player outside the game's window: in the console, and on Windows also in a message box.</summary>
public static class Notice
{
    /// <summary>Writes a message to the console, and on Windows also shows it in a message box.</summary>
    public static void Show(string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows() && !Host.Unattended)
            MessageBox(0, text, "Vornic", 0x10);
    }

    /// <summary>On Windows: uses the console from which the program was started, if there is one. To be called before any text is written.</summary>
    public static void AttachToConsole()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(-1);
    }

    [DllImport("user32.dll", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    static extern int MessageBox(nint owner, string text, string title, uint type);

    [DllImport("kernel32.dll")]
    static extern int AttachConsole(int process);
}
