namespace Vornic;

/// <summary>Current that leaps at once from a monster to others around it, hurts and slows them.</summary>
public sealed class ElecPopBullet : BaseBullet
{
    /// <summary>What is less only shows the current.</summary>
    public const double LeastDamage = .1;

    public float SpeedBuffTime = 1,
        SpeedBuffVal = -.5f,
        LinkRange = 4;

    /// <summary>What each leap leaves of the damage.</summary>
    public float Damping = 1;
    public int LinkTimes = 1;

    /// <summary>The bolt between two, with <see cref="LinkTools"/>.</summary>
    public Node? LinkEffect;

    static readonly List<Monster> near = [],
        links = [];

    static ElecPopBullet() =>
        Host.Ended += static () =>
        {
            near.Clear();
            links.Clear();
        };

    /// <summary>Lets the current of this template go on from a monster to so many more.</summary>
    public static void Leap(string path, Monster from, double damage, int times, WeaponBulletId by)
    {
        var current = ResManager.Instance.LoadGameObject(path).Get<ElecPopBullet>()!;
        current.SetLinkTimes(times);
        current.SetBulletId(by);
        current.Init(from.Node, damage);
    }

    public void SetLinkTimes(int times) => LinkTimes = times;

    public void Init(Node hitMonster, double damage)
    {
        m_Damage = Damping * damage;
        var start = hitMonster.GetAbove<Monster>()!;
        links.Clear();
        foreach (var monster in MonstersAround(hitMonster.Position, LinkRange, near))
        {
            if (links.Count >= LinkTimes)
                break;
            if (monster != start)
                links.Add(monster);
        }
        // With Param2 monsters on the current, the first one included, each takes Param3 times more.
        double factor = Param2 > 0 && links.Count >= Param2 - 1 ? 1 + Param3 : 1;
        var last = start;
        foreach (var monster in links.ToArray())
        {
            OnHitted(last, monster, factor);
            last = monster;
        }
        Node.Destroy();
    }

    void OnHitted(Monster from, Monster to, double factor)
    {
        if (m_Damage > LeastDamage)
        {
            if (LinkEffect != null)
                Fleeting.Show(LinkEffect).Get<LinkTools>()!.Init(from, to);
            if (GetHittedEnemyEffect() is { } effect)
                effect.Position = to.m_BodyNode.Position;
            // A bolt pushes along its way.
            Node.Position = from.Node.Position;
            if (to.Node.Position != from.Node.Position)
                Node.Right = (to.Node.Position - from.Node.Position) with { Z = 0 };
            to.OnHit_Vec(GetDamage(to) * factor, Node, false);
            to.AddBuff(AiBuffType.MoveSpeed, SpeedBuffTime, SpeedBuffVal, 0);
        }
        m_Damage *= Damping;
    }
}
