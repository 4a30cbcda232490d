namespace Vornic;

/// <summary>Two stages side by side, and the road through them.</summary>
public sealed class LevelDetail_progress : View
{
    const int Roadsides = 3;

    public LevelDetail_half Left = null!,
        Right = null!;
    public Image mask = null!,
        roadside = null!;

    /// <summary>How much of its row's road is lit when this stage is the row's first.</summary>
    public static float WayAt(int stage, int current) => .5f + .5f * Math.Sign(current - stage);

    /// <summary>The left one comes first; until a right one follows, something stands in its place.</summary>
    public LevelDetail_half Take(bool right, int stage, int current)
    {
        roadside.Node.Active = !right;
        AssetHelper.SetSpriteByName(roadside, $"Menu/Map/Roadside/{stage % Roadsides}");
        if (!right)
            mask.FillAmount = WayAt(stage, current);
        return right ? Right : Left;
    }
}
