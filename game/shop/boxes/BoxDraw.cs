namespace Vornic;

/// <summary>What is in the shop's boxes. A box draws one tier by weight, then for each of its drop rows an amount within that tier's range.</summary>
public static class BoxDraw
{
    public readonly record struct Box(int Tier, List<ItemDTO> Items);

    /// <summary>The number in the names of a box's pictures.</summary>
    public static int PictureOf(int box) => box == TemplateHelper.m_MDTBox ? 3 : 2;

    /// <summary>Draws so many boxes of a kind; nothing is granted yet. None, and the player is told, where the table is faulty or all came out empty.</summary>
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

    // A row is its item, then the least and the most for each tier.
    static Box GenerateEveryBoxReward(int tier, List<List<int>> rows, int behaviorType)
    {
        List<ItemDTO> items = [];
        foreach (var row in rows)
            if (GameRandom.Range(row[2 * tier + 1], row[2 * tier + 2] + 1) is > 0 and var amount)
                items.Add(new(row[0], row[0] == SpecialItemIdConstVal.GOLD ? amount * NpcMgr.GoldFactor : amount, behaviorType));
        return new(tier, items);
    }
}
