using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Shows messages to the player when there is no game window to show them in.</summary>
public static class Notice
{
    /// <summary>Writes a message to the console. On Windows it is also shown in a message box, unless nobody plays.</summary>
    public static void Show(string text)
    {
        Log.WriteToConsole(text);
        if (OperatingSystem.IsWindows() && !Host.Unattended)
            MessageBox(0, text, "Vornic", 0x10);
    }

    /// <summary>Lets the program write to the console from which it was started. Only Windows needs this, before the first text is written.</summary>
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
