using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Reads all content as the game does and names every slip; <c>check tables</c> leaves out templates, pictures and sounds.</summary>
static class Check
{
    public static int Run(string folder, bool assets)
    {
        GameContent.Register();
        var slips = ContentCheck.Run(folder, assets);
        foreach (string slip in slips) Console.WriteLine(slip);
        Console.WriteLine(slips.Count == 0 ? "No slips." : $"{slips.Count} slips.");
        return slips.Count == 0 ? 0 : 1;
    }
}
