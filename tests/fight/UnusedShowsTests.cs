/*
 * Calls up effects on a freshly spawned monster by hand, and checks that they end as they should:
 * a boss's banner while the fight stands still, and the flames of a buff when the buff is cleared.
 */
namespace Vornic.Tests;

/// <summary>Effects that monsters can have although no fight uses them yet.</summary>
public sealed class UnusedShowsTests : ProvingGround
{
    [Fact]
    public void ABossesBannerGoesByItselfAlsoInAPause()
    {
        Enter();
        var canvas = UIManager.Instance.m_UiCanvasTsf;
        ((Monster3002)Crowd(1, 4, kind: 3002)[0]).AddAppearWarningEffect();
        var banner = canvas.Children[0];
        Assert.Equal("BossWarning", banner.Name);
        Assert.True(Within(3, () => !banner.IsAlive()));
        Assert.Equal(0, BaseScene.GetDtTime()); // the monster's entrance pauses the fight
    }

    [Fact]
    public void TheFireUnderABurningMonsterIsLitOnceAndGoesOutWithIt()
    {
        Enter();
        var monster = Crowd(1, 4)[0];
        var buffs = new AiBuffMgr(monster);
        buffs.AddBuff(AiBuffType.FireBuffB, 5, 1, 1);
        var burning = (AiFireBuffB)buffs.GetBuff(AiBuffType.FireBuffB)!;
        burning.CreateEffect();
        // The second call must not light another fire. Two would fail the Assert.Single below,
        // which also shows that the flames still burn after four of the buff's five seconds.
        burning.CreateEffect();
        Seconds(4);
        Assert.True(Assert.Single(monster.Node.GetAll<Particles>()).IsPlaying);
        buffs.ClearBuff();
        Assert.Empty(monster.Node.GetAll<Particles>());
    }
}
