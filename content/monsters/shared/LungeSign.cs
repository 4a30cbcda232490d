namespace Vornic.Content;

/// <summary>Shows the lane of a leap, which no preparation announces, while the monster is almost ready and almost in range.</summary>
public sealed class LungeSign : GroundSign
{
    const float LeadSeconds = .8f,
        LingerSeconds = .2f;

    public AIBiteAct Act = null!;
    Monster monster = null!;

    protected override void OnCreate() => monster = Node.GetAbove<Monster>()!;

    protected override void OnLateUpdate()
    {
        if (!Act.Enabled || Act.UnderWay || General.mg.CurScene.GetMainPlayer() is not { } hero)
        {
            Sign.Enabled = Act.UnderWay && Act.Seconds < LingerSeconds;
            return;
        }
        var way = (hero.Position - Node.Position) with { Z = 0 };
        float left = MathF.Max(Act.DtTime - Act.Seconds, (way.Length() - Act.TriggerRange) / monster.GetMonsterSpeed());
        Sign.Enabled = left < LeadSeconds;
        if (Sign.Enabled)
            (Node.Right, Sign.Alpha) = (way, float.Lerp(1, .65f, MathF.Max(0, left) / LeadSeconds));
    }
}
