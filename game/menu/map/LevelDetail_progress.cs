namespace Vornic;

/// <summary>A row of the map with two stages and the road through them.</summary>
public sealed class LevelDetail_progress : UIView
{
    const int Roadsides = 3;

    public LevelDetail_half m_Left = null!,
        m_Right = null!;
    public Image m_mask = null!,
        m_roadside = null!;

    /// <summary>How much of the row's road is lit, from 0 to 1, if this is the row's first stage.</summary>
    public static float WayAt(int stage, int current) => .5f + .5f * Math.Sign(current - stage);

    /// <summary>Returns the left or right half of the row for a stage. A picture fills the right half until a stage takes it.</summary>
    public LevelDetail_half Take(bool right, int stage, int current)
    {
        m_roadside.Node.Active = !right;
        AssetHelper.SetSpriteByName(m_roadside, $"Menu/Map/Roadside/{stage % Roadsides}");
        if (!right)
            m_mask.FillAmount = WayAt(stage, current);
        return right ? m_Right : m_Left;
    }
}
