/*
 * Restores the boss's saved health on entry and scatters gifts around the place of its death, but
 * only when its id is ChallengeBoss. Every health change is also sent out as a challenge event.
 * The second act waits until the charging act has no pursuits left.
 */
namespace Vornic;

/// <summary>
/// The boss of the last challenge: it charges several times in a row and grabs the hero in between. Its health is saved between attempts, and it
/// drops many gifts when it dies.
/// </summary>
public sealed class Monster4001 : Monster, ISpawner
{
    const int ChallengeBoss = 4001,
        GiftDrop = 600003;
    const float GiftPeriod = .04f,
        GiftFlight = .2f,
        Nearest = .2f,
        Farthest = 3;

    AI4001CrazyPursueXAct m_CrazyPursueAct = null!;

    IEnumerable<string> ISpawner.Spawned => PropMgr.PathsOf(GiftDrop);
    protected override bool StandsInSecondAct => true;
    bool IsChallenge => m_MonsterId == ChallengeBoss;

    protected override void OnCreate() => m_CrazyPursueAct = Node.Get<AI4001CrazyPursueXAct>()!;

    public override void Init(Node player, Wave wave, MonsterItem item)
    {
        base.Init(player, wave, item);
        if (!IsChallenge)
            return;
        double rate = SystemMgr.Current.m_PassMgr.Get4001BossHp();
        // The saved value is a fraction of full health: .25 with a maximum of 1000 gives 250.
        m_Hp = rate * m_MaxHp;
        BroadHpChanged((float)rate);
    }

    public override void BroadHpChanged(float rate)
    {
        base.BroadHpChanged(rate);
        Events.ChallengeBossHp.Send(rate);
    }

    public override bool TriggerSecondAct() => m_CrazyPursueAct.GetLeftPursueTimes() <= 0 && base.TriggerSecondAct();

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        // A boss that is already dying must not start a second shower of gifts.
        if (m_InDeath)
            return;
        base.OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
        if (IsChallenge && General.mg.CurScene.GetPropMgr() is { } props)
            StartCoroutine(GiveGifts(props, Node.Position));
    }

    IEnumerator GiveGifts(PropMgr props, Vector3 place)
    {
        // A count of zero or less gives no gifts.
        for (int left = Config.Int(ConfigKey.FIGHTBOSS_FALLNUM); left > 0; left--)
        {
            // A gift that can't be added still uses up one of the count and its wait.
            if (props.AddProp(place, GiftDrop, 1) && props.GetLastProp() is { } gift)
            {
                float distance = GameRandom.Range(Nearest, Farthest);
                // Picks a random direction; angle 0 with distance 2 puts the gift 2 to the right
                // of the place of death.
                var (sin, cos) = MathF.SinCos(GameRandom.Range(0, MathF.Tau));
                gift.Position = place + new Vector3(cos, sin, 0) * distance;
                gift.Add<PropMoveAct>().SetMoveInfo(gift.Position.X, gift.Position.Y, m_PlayerGo, GiftFlight);
            }
            yield return Wait.Seconds(GiftPeriod);
        }
    }
}
