namespace Vornic;

/// <summary>Starts its node's animation when a button or a clip asks for it.</summary>
public sealed class BeginAni : Component
{
    [Kept]
    public void SetAniActive()
    {
        if (Node.Get<Animator>() is { } animator)
            animator.Enabled = true;
    }
}
