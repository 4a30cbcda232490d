using Vornic.Data;

namespace Vornic.Tools;

// Checks that a stage's objectives fit its waves, so that it can be won.
public sealed partial class ContentCheck
{
    void Objectives()
    {
        foreach (var row in Table<Pass>().items.Where(row => CanBeBuilt(row.collider)))
            slips.AddRange(StageCheck.Faults(row, Templates.Find(row.collider)!, tables));

        string[] visited = [.. Setting(ConfigKey.NPC_BOY_APPEAR_PASS)],
            tips = [.. Setting(ConfigKey.NPC_BOY_APPEAR_WORD)];
        if (visited.Length != tips.Length || !visited.All(stage.Knows) || !tips.All(text.Knows))
            Slip("GeneralConfig", ConfigKey.NPC_BOY_APPEAR_WORD, "contents", "the boy needs a text for each stage that he comes to");
    }
}
