namespace Vornic;

/// <summary>Adds weather effects to the stage map: to the chapters' icons and to every second or third stage.</summary>
public sealed class MapEffects
{
    const int Order = 45,
        Burning = 4,
        BurningGround = 2;

    static readonly string[] m_EffectArr =
    [
        "Prefabs/Effect/ui/UI_dt1",
        "Prefabs/Effect/ui/UI_dt2_icon9",
        "Prefabs/Effect/ui/UI_dt3_icon4",
        "Prefabs/Effect/ui/UI_dt4",
        "Prefabs/Effect/ui/UI_icon1367",
    ];
    static readonly IReadOnlyDictionary<string, string> m_DtEffectDtc = Named("dt"),
        m_IconEffectDtc = Named("icon");

    int m_EffectIndex,
        m_EffectShowIndex;

    // Maps digits to effects. The names contain them: "_icon9" in a name means that the effect belongs to icon 9.
    static Dictionary<string, string> Named(string word) =>
        (
            from path in m_EffectArr
            from part in path.Split('_').Skip(1)
            where part.StartsWith(word)
            from digit in part[word.Length..]
            select ($"{digit}", path)
        ).ToDictionary();

    /// <param name="last">The chapter's last stage.</param>
    public static void OnChapter(PassItem last, Node icon) => Show(m_IconEffectDtc, string.Concat(last.mainUIbg.Where(char.IsAsciiDigit)), icon);

    /// <summary>Adds an effect to every second or third stage. Has to be called for every stage, in the order in which they are created.</summary>
    public void OnStage(PassItem stage, int ground, Node card)
    {
        bool due = stage.dtType == Burning ? ground == BurningGround : m_EffectIndex++ == m_EffectShowIndex;
        if (!due)
            return;
        if (stage.dtType != Burning)
            m_EffectShowIndex += GameRandom.Cosmetic.Range(2, 4);
        Show(m_DtEffectDtc, $"{stage.dtType}", card);
    }

    static void Show(IReadOnlyDictionary<string, string> effects, string key, Node parent)
    {
        if (effects.TryGetValue(key, out string? path))
            UiTools.GetEffect(path, parent, Order);
    }
}
