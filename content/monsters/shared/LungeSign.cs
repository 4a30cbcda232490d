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
        float pace = 1 + monster.GetIncMoveSpeed(), // whoever is driven on leaps farther, and whoever is slowed less far
            left = MathF.Max(Act.DtTime - Act.Seconds, (way.Length() - Act.TriggerRange) / (monster.GetMonsterSpeed() * pace));
        Sign.Enabled = pace > 0 && left < LeadSeconds;
        if (Sign.Enabled)
            (Node.Right, Node.LocalScale, Sign.Alpha) = (way, new(pace, 1, 1), float.Lerp(1, .65f, MathF.Max(0, left) / LeadSeconds));
    }
}
