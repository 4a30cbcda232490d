namespace Vornic;

/// <summary>Lightning that jumps from a monster to others near it, hurts and slows them.</summary>
public sealed class ElecPopBullet : BaseBullet
{
    /// <summary>The least damage that lightning does; with less it is only an effect.</summary>
    public const double LeastDamage = .1;

    public float SpeedBuffTime = 1,
        SpeedBuffVal = -.5f,
        LinkRange = 4;

    /// <summary>The factor on the lightning's damage after each jump.</summary>
    public float Damping = 1;
    public int LinkTimes = 1;

    /// <summary>The effect of the lightning between two monsters, with <see cref="LinkTools"/>.</summary>
    public Node? LinkEffect;

    static readonly List<Monster> near = [],
        links = [];

    static ElecPopBullet() =>
        Host.Ended += static () =>
        {
            near.Clear();
            links.Clear();
        };

    /// <summary>Lets lightning of this template jump from a monster to several others.</summary>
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
        // If it reaches Param2 monsters, the first one included, those it jumps to take Param3 times more damage.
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
            // The hit pushes the monster in the direction of the jump.
            Node.Position = from.Node.Position;
            if (to.Node.Position != from.Node.Position)
                Node.Right = (to.Node.Position - from.Node.Position) with { Z = 0 };
            to.OnHit_Vec(GetDamage(to) * factor, Node, false);
            to.AddBuff(AiBuffType.MoveSpeed, SpeedBuffTime, SpeedBuffVal, 0);
        }
        m_Damage *= Damping;
    }
}
