/*
 * A strike only turns her to the target and resets the counters; UpdateStrike then throws the
 * blades at equal intervals, each turned further by an equal angle. Throwing stops after
 * BoomerangCount blades or when EndSkill clears the flag.
 */
namespace Vornic;

/// <summary>The ninja throws blades in all directions, one after the other.</summary>
public sealed class NinJaSkill3Act : PetStrikeAct, ISpawner
{
    /// <summary>Seconds for all blades.</summary>
    public float AtkTime = 1;
    public int BoomerangCount = 10;
    bool m_StartThrowBullet;
    int m_CurBoomRangeCount;
    float m_AtkTime;

    IEnumerable<string> ISpawner.Spawned => [BulletConfig.NinJaSkill3Bullet];

    /// <summary>
    /// By default one blade every .1 seconds, the first .1 seconds after the strike.
    /// </summary>
    float m_AtkDtTime => AtkTime / BoomerangCount;
    float m_AtkAngle => 360f / BoomerangCount;
    protected override float AnimTime => 1.5f;

    public override (float Stop, float Attack) Approach(float touching) => (touching + 3, touching + 3.5f);

    protected override bool BreakCall() => EndIfTargetDead();

    protected override void Strike()
    {
        m_Pet.PlayAnimAbs(GameConstVal.Skill03);
        m_Pet.FaceAlong(m_LockMonster.Node.Position - Node.Position);
        (m_StartThrowBullet, m_CurBoomRangeCount, m_AtkTime) = (true, 0, 0);
    }

    protected override void UpdateStrike(float dt)
    {
        // A long frame throws several blades and keeps the rest of the time: .25 seconds gives two
        // and leaves .05.
        for (m_AtkTime += dt; m_StartThrowBullet && m_AtkTime >= m_AtkDtTime; m_AtkTime -= m_AtkDtTime)
        {
            var blade = ResManager.Instance.LoadGameObject(BulletConfig.NinJaSkill3Bullet).Get<NinJaBoomerangeBullet>()!;
            // With ten blades, the fourth has index 3 and gets 108 degrees.
            blade.Init(m_Damage, Node, m_AtkAngle * m_CurBoomRangeCount, 0, 0);
            m_StartThrowBullet = ++m_CurBoomRangeCount < BoomerangCount;
        }
    }

    public override void EndSkill() => m_StartThrowBullet = false;
}
