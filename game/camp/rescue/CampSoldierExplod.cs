namespace Vornic;

/// <summary>A bomb from the rescue squad's plane.</summary>
public sealed class CampSoldierExplod : Component
{
    const float LongestDelay = .5f,
        Never = 99999;

    /// <summary>The bomb's damage, as a multiple of a soldier's rocket.</summary>
    const int Rockets = 3;

    public RocketExplode MRocketExplode = null!;

    /// <summary>The effect that shows the bomb's fall, which takes <see cref="ExplodeTime"/> seconds.</summary>
    public Node ExplodEffect = null!;
    public float ExplodeTime = .5f;

    float m_CurTime,
        DelayTime = .1f;
    double m_Damage;

    protected override void OnStart()
    {
        m_Damage = Rockets * (General.mg.CurScene.GetGunPassDataItem()?.S_Soldier05[0] ?? 0);
        DelayTime = GameRandom.Range(0, LongestDelay);
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if ((DelayTime -= dt) >= 0)
            return;
        ExplodEffect.Active = true;
        if ((m_CurTime += dt) < ExplodeTime)
            return;
        ExplodeTime = Never;
        MRocketExplode.Node.Active = true;
        MRocketExplode.AddExplodeEffect(m_Damage);
    }
}
