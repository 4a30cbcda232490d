/*
 * Launches a copy of the stone from the hand towards the hero, hiding the held one until the skill
 * ends.
 */
namespace Vornic;

/// <summary>Throws the stone in the monster's hand, then takes a new one.</summary>
public sealed class AIThrowStone2Act : ShotAct
{
    public Node RugbyBall = null!,
        m_HandStone = null!;

    /// <summary>
    /// As .2 is below .9, the skill ends at the first Act after the shot.
    /// </summary>
    public AIThrowStone2Act() => (m_DelayTime, m_AnimTime) = (.9f, .2f);

    protected override string Clip => GameConstVal.Skill02;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        m_HandStone.Active = true;
    }

    protected override void Shoot()
    {
        var stone = RugbyBall.Copy();
        stone.Get<RugbyBullet>()!.Init(1, m_HandStone, HeroPlace - m_HandStone.Position);
        stone.LocalScale = Node.LocalScale;
        m_HandStone.Active = false;
    }

    /// <summary>
    /// Death also calls this, so a broken-off throw restores the stone.
    /// </summary>
    protected override void OnEnd() => m_HandStone.Active = true;
}
