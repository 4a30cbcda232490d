using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Tells the player something when there is no window to show it in.</summary>
public static class Notice
{
    public static void Show(string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows() && !Host.Unattended)
            ShowBox(0, text, "Vornic", 0x10);
    }

    // There a program with a window of its own has no console.
    [DllImport("user32.dll", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    static extern int ShowBox(nint owner, string text, string title, uint look);
}
