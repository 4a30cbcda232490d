namespace Vornic.Content;

/// <summary>Shows on the ground what a monster's skill is about to sweep: a lane along its node's x axis, or a circle.</summary>
public sealed class AttackSign : Component
{
    public SkillAct Act = null!;
    public SpriteView Sign = null!;

    /// <summary>A circle has no length.</summary>
    public float Length,
        Radius;

    /// <summary>Seconds into the skill at which the blow begins, and at which it is over.</summary>
    public float Strikes,
        Ends;

    public bool IsShown => Act.UnderWay && Act.Seconds < Ends;

    protected override void OnLateUpdate()
    {
        Sign.Enabled = IsShown;
        if (!Sign.Enabled)
            return;
        // It grows stronger, and flickers in the last moment.
        const float lastMoment = .45f;
        float left = Strikes - Act.Seconds;
        Sign.Alpha = left > lastMoment ? float.Lerp(.35f, .8f, Act.Seconds / Strikes) : .8f + .2f * MathF.Sin(left * 40);
    }
}
