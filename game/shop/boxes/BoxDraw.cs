namespace Vornic;

/// <summary>Draws the contents of the shop's boxes: first a tier by its weight, then an amount within the tier's range for each item.</summary>
public static class BoxDraw
{
    public readonly record struct Box(int Tier, List<ItemDTO> Items);

    /// <summary>The number in the file names of the box's pictures.</summary>
    public static int PictureOf(int box) => box == TemplateHelper.m_MDTBox ? 3 : 2;

    /// <summary>
    /// Draws several boxes without granting their contents. Returns an empty list and shows a message if the table is wrong or all boxes are empty.
    /// </summary>
    public static List<Box> Draw(int box, int count, int behaviorType)
    {
        if (TemplateHelper.BoxDropTypeMap.GetValueOrDefault(box) is not { Count: > 0 } ids)
            return Fail("No config!");
        int[] weights = TemplateHelper.DropData.Get(ids[0])!.rate;
        var rows = ids.ConvertAll(id => TemplateHelper.BoxDropRandomMap.GetValueOrDefault(id) ?? []);
        if (weights.Sum() <= 0 || rows.Exists(row => row.Count != 2 * weights.Length + 1))
            return Fail("Config error!");
        List<Box> boxes = [.. Enumerable.Range(0, count).Select(_ => GenerateEveryBoxReward(DrawTier(weights), rows, behaviorType))];
        return boxes.Exists(drawn => drawn.Items.Count > 0) ? boxes : Fail("Config error!");
    }

    static List<Box> Fail(string why)
    {
        Events.ShowGameTipsByStr.Send(why);
        return [];
    }

    static int DrawTier(int[] weights)
    {
        int tier = 0;
        for (int left = GameRandom.Range(0, weights.Sum()); left >= weights[tier]; tier++)
            left -= weights[tier];
        return tier;
    }

    // Each row holds an item, followed by the smallest and largest amount for each tier.
    static Box GenerateEveryBoxReward(int tier, List<List<int>> rows, int behaviorType)
    {
        List<ItemDTO> items = [];
        foreach (var row in rows)
            if (GameRandom.Range(row[2 * tier + 1], row[2 * tier + 2] + 1) is > 0 and var amount)
                items.Add(new(row[0], row[0] == SpecialItemIdConstVal.GOLD ? amount * NpcMgr.GoldFactor : amount, behaviorType));
        return new(tier, items);
    }
}
