namespace Vornic;

/// <summary>What the player plainly sees. The pointer leads to everything else that an objective asks for.</summary>
static class PlainView
{
    // In fractions of the screen's width. The line that names the objective hides what lies nearer to the upper edge.
    const float EdgeMargin = .12f,
        TopMargin = .2f;

    /// <summary>How far the middle of a monster may be outside. A smaller one would make the pointer flash while he fights at the edge.</summary>
    const float HalfAMonster = .04f;

    /// <summary>Whether a thing on the ground is on the screen, and neither just at its edge nor behind the line at the top.</summary>
    public static bool Has(Node thing) =>
        Camera.Main is { } camera
        && camera.IsInView(thing.Position, EdgeMargin)
        && Screen.Height - camera.WorldToScreen(thing.Position).Y >= TopMargin * Screen.Width;

    /// <summary>Whether about half of a monster is on the screen. Of a wide one a claw can be seen long before.</summary>
    public static bool Has(Monster monster) => monster.InCameraView && Camera.Main?.IsInView(monster.m_BodyNode.Position, -HalfAMonster) == true;
}
