namespace Vornic;

/// <summary>The camp's supplies, compared with what its survivors use in some days.</summary>
public sealed class CampSupplies
{
    public readonly record struct Supply(int ItemId, double Stock, double PerDay, double Target);

    static readonly string[] Colors = ["#FF2727", "#FFEA63", "#B7F53C"];

    /// <summary>The camp's supplies, in the order of their item ids.</summary>
    public IReadOnlyList<Supply> Items { get; }

    /// <summary>How well the camp is supplied, from 0 for the worst. Plenty of one supply makes up for the lack of another.</summary>
    public int Health { get; }

    public string HealthDetail => Word(ConfigKey.CAMP_SOURCE_HEALTH_DETAIL_WORD);

    public CampSupplies()
    {
        int eaters = SystemMgr.Current.m_NpcMgr.EaterCount;
        double days = Config.Double(ConfigKey.CAMP_NPC_MAX_STORE_DAY);
        Items =
        [
            .. Rations
                .OrderBy(ration => ration.ItemId)
                .Select(ration => new Supply(
                    ration.ItemId,
                    GameItemFactory.GetInstance().GetItem(ration.ItemId),
                    eaters * ration.PerDay,
                    days * (eaters * ration.PerDay)
                )),
        ];
        double target = Items.Sum(item => item.Target),
            stock = Items.Sum(item => item.Stock);
        Health = target > 0 ? Config.Floats(ConfigKey.CAMP_NPC_HEATH_DEFINITION).TakeWhile(bound => stock * 100 > bound * target).Count() : 0;
    }

    /// <summary>The supplies that one survivor uses in a day.</summary>
    public static IEnumerable<(int ItemId, double PerDay)> Rations =>
        Config.Texts(ConfigKey.CAMP_NPC_DAY_COST).Chunk(2).Select(pair => (Parse.Int(pair[0]), Parse.Double(pair[1])));

    /// <summary>Shows how well the camp is supplied, as text in a matching colour.</summary>
    public void ShowHealth(Text text)
    {
        text.Content = Word(ConfigKey.CAMP_NPC_HEATH_NAME);
        if (Health < Colors.Length)
            text.SetColor(ColorUtil.GetColor(Colors[Health]));
    }

    string Word(string key) => TemplateHelper.GetTipsInCurLanguage(Config.Ints(key)[Health]);
}
