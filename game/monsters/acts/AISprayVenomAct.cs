namespace Vornic;

/// <summary>Aims at the hero with its mouth, then sprays venom.</summary>
public sealed class AISprayVenomAct : ShotAct
{
    /// <summary>If the skill lasts longer than this, the monster plays its running animation for the rest.</summary>
    const float m_ResetAnimTime = 2.1f;

    public Node BulletPrefab = null!,
        FirePoint = null!;
    public Node? FireEffect;
    bool m_ResetAnim;

    protected override bool AimsLate => true;

    protected override void Shoot()
    {
        m_ResetAnim = true;
        BulletPrefab.Copy().Get<SprayVenomBullet>()!.Init(1, FirePoint, 0, 0, 0);
        if (FireEffect?.Copy() is { } effect)
            (effect.Position, effect.Right) = (FirePoint.Position, FirePoint.Right);
    }

    protected override void Act(float dt)
    {
        if (m_ResetAnim && m_CurTime > m_ResetAnimTime)
        {
            m_ResetAnim = false;
            m_Monster.PlayAnim(GameConstVal.Run, -1, 0);
        }
        base.Act(dt);
    }

    protected override void OnEnd() => m_ResetAnim = false;
}
