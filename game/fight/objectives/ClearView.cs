namespace Vornic;

/// <summary>What the player clearly sees. The pointer leads to everything else that an objective asks for.</summary>
static class ClearView
{
    // In fractions of the screen's width. The line that names the objective hides what lies nearer to the upper edge.
    const float SmallThings = .12f,
        TopMargin = .2f;

    /// <summary>Whether a thing that lies on the ground isn't just at the edge of the screen.</summary>
    public static bool Shows(Node thing) => Shows(thing.Position, SmallThings);

    /// <summary>Whether the middle of a monster is on the screen. A wide one reaches into it with an arm long before.</summary>
    public static bool Shows(Monster monster) => monster.InCameraView && Shows(monster.m_BodyNode.Position, 0);

    static bool Shows(Vector3 place, float edge) =>
        Camera.Main is { } camera && camera.IsInView(place, edge) && Screen.Height - camera.WorldToScreen(place).Y >= TopMargin * Screen.Width;
}
