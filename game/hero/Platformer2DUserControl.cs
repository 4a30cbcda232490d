namespace Vornic;

/// <summary>Moves the hero by the joystick or the keyboard.</summary>
public sealed class Platformer2DUserControl : Component
{
    // Sine and cosine of the map's rotation, by which the joystick's direction is turned.
    const float m_SinVal = -.5f,
        m_CosVal = .8660254f;

    public Player mPlayer = null!;
    bool m_InNormalScene;

    protected override void OnStart() => m_InNormalScene = General.mg.CurScene.IsNormalHandlePass();

    protected override void OnUpdate()
    {
        var (sx, sy) = Joystick.Main is { } stick ? (stick.Axis.X, stick.Axis.Y) : default;
        if (sx == 0 && sy == 0)
        {
            sx =
                Input.IsHeld(Key.A) ? -1
                : Input.IsHeld(Key.D) ? 1
                : 0;
            sy =
                Input.IsHeld(Key.W) ? 1
                : Input.IsHeld(Key.S) ? -1
                : 0;
        }
        if (m_InNormalScene)
            mPlayer.Move(sx * m_CosVal - sy * m_SinVal, sy * m_CosVal + sx * m_SinVal);
        else
            mPlayer.MoveCarMode(sx, sy);
    }
}
