namespace Vornic.Content;

/// <summary>Shows the area of a monster's next attack on the ground: a lane along its node's x axis, or a circle.</summary>
public sealed class AttackSign : GroundSign
{
    public SkillAct Act = null!;

    /// <summary>The length of the attack's lane; 0 for a circle.</summary>
    public float Length,
        Radius;

    /// <summary>Seconds from the beginning of the skill to the beginning and the end of the attack.</summary>
    public float Strikes,
        Ends;

    (Vector3 Place, Quaternion Turn) onMonster;
    (Vector3 Place, Quaternion Turn)? onGround;
    bool strikes;

    public bool IsShown => Act.UnderWay && Act.Seconds < Ends && !HookIsBack;
    bool HookIsBack => strikes && Act.Seconds < Strikes;

    protected override void OnCreate() => onMonster = (Node.LocalPosition, Node.LocalRotation);

    protected override void OnLateUpdate()
    {
        Sign.Enabled = IsShown;
        strikes = Act.UnderWay && (strikes || Act.Seconds >= Strikes); // a hook hurts on its way back, too
        StayBehind(Sign.Enabled && strikes && Act is RushAct or AIGallopAct);
        if (!Sign.Enabled)
            return;
        // The sign gets brighter, and flickers shortly before the attack.
        const float lastMoment = .45f;
        float left = Strikes - Act.Seconds;
        Sign.Alpha = left > lastMoment && !strikes ? float.Lerp(.65f, .95f, Act.Seconds / Strikes) : .8f + .2f * MathF.Sin(left * 40);
    }

    /// <summary>
    /// Leaves the sign where a rush began, so that the monster runs along its lane, or takes it back to the monster. The sign of an arm stays on the
    /// monster, because the arm moves along when others push him.
    /// </summary>
    void StayBehind(bool stays)
    {
        if (stays)
            (Node.Position, Node.Rotation) = onGround ??= (Node.Position, Node.Rotation);
        else if (onGround != null)
            ((Node.LocalPosition, Node.LocalRotation), onGround) = (onMonster, null);
    }
}
