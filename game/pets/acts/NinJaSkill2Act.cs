/*
 * Fixes the dash direction at the strike, then drives her along it at a falling speed while the
 * sword bullet runs. StartSkill changes her layer, so EndSkill has to follow to put it back.
 */
namespace Vornic;

/// <summary>The ninja dashes through her target and everyone behind it.</summary>
public sealed class NinJaSkill2Act : PetStrikeAct
{
    public const float m_AtkTime = .8f;

    public NinJaNormalBullet NinJaNormalBullet = null!;
    public float StartSpeed = 8,
        EndSpeed = 1;
    Vector2 m_LockSpeed;
    float m_CurAtkTime;

    protected override float AnimTime => 1;
    protected override bool Aims => false;

    public override (float Stop, float Attack) Approach(float touching) => (touching + 2, touching + 2.5f);

    public override void StartSkill()
    {
        base.StartSkill();
        Node.Layer = GameConstVal.MainRoleLayer; // like the hero, she can then pass through monsters
    }

    protected override void Strike()
    {
        m_Pet.PlayAnimAbs(GameConstVal.Skill02);
        // Has to come before the dash direction is read, because that is taken from Node.Up after
        // this turn.
        m_Pet.FaceAlong(m_LockMonster.Node.Position - Node.Position);
        (m_LockSpeed, m_CurAtkTime) = (Node.Up.AsVector2(), 0);
        NinJaNormalBullet.Run(m_Damage);
    }

    protected override void UpdateStrike(float dt)
    {
        m_CurAtkTime += dt;
        // Falls evenly from 8 to 1 by default: 4.5 after .4 seconds, and 1 from .8 seconds on.
        m_Pet.SetSpeed(m_LockSpeed * float.Lerp(StartSpeed, EndSpeed, MathF.Min(1, m_CurAtkTime / m_AtkTime)));
    }

    public override void EndSkill()
    {
        NinJaNormalBullet.End();
        m_LockSpeed = default;
        Node.Layer = GameConstVal.PetLayer;
    }
}
