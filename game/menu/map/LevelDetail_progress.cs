namespace Vornic;

/// <summary>Two stages side by side, and the road through them.</summary>
public sealed class LevelDetail_progress : View
{
    const int Roadsides = 3;

    public LevelDetail_half m_Left = null!,
        m_Right = null!;
    public Image m_mask = null!,
        m_roadside = null!;

    /// <summary>How much of its row's road is lit when this stage is the row's first.</summary>
    public static float WayAt(int stage, int current) => .5f + .5f * Math.Sign(current - stage);

    /// <summary>The left one comes first; until a right one follows, something stands in its place.</summary>
    public LevelDetail_half Take(bool right, int stage, int current)
    {
        m_roadside.Node.Active = !right;
        AssetHelper.SetSpriteByName(m_roadside, $"Menu/Map/Roadside/{stage % Roadsides}");
        if (!right)
            m_mask.FillAmount = WayAt(stage, current);
        return right ? m_Right : m_Left;
    }
}
