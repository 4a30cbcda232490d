/*
 * Gives ShotAct its timings and a Shoot that launches a copied ball along the line from FirePoint
 * to HeroPlace, read at that moment.
 */
namespace Vornic;

/// <summary>Throws a ball at the hero.</summary>
public sealed class AIHurlAct : ShotAct
{
    public Node RugbyBall = null!,
        FirePoint = null!;

    public AIHurlAct() => (m_DelayTime, m_AnimTime) = (.8f, .2f);

    protected override string Clip => GameConstVal.Skill02;
    protected override bool WaitsOffScreen => true;

    protected override void Shoot() => RugbyBall.Copy().Get<RugbyBullet>()!.Init(1, FirePoint, HeroPlace - FirePoint.Position);
}
