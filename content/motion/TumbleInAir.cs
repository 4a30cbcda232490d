namespace Vornic.Content;

/// <summary>Makes a thrown object tumble while it is above the ground, on the fight's clock.</summary>
public sealed class TumbleInAir : Component
{
    public float Speed = 540;

    protected override void OnUpdate()
    {
        if (Node.Position.Z < -.05f)
            Node.Rotate(new(Speed * BaseScene.GetDtTime(), 0, 0));
    }
}
