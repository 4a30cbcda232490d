namespace Vornic;

/// <summary>Lets a button or a clip start the moves of its node.</summary>
public sealed class BeginAni : Component
{
    [Kept]
    public void SetAniActive()
    {
        if (Node.Get<Animator>() is { } animator)
            animator.Enabled = true;
    }
}
