/*
 * Waits on the ground until its time is over or a monster enters, and both ways end in
 * PlayDeadthAnim. A monster closes the trap first, and a timer then breaks it. m_InDeadStep stops
 * the life clock once the trap has closed, and m_IsInDelayDestroy stops hits as well once it is
 * breaking.
 */
namespace Vornic;

/// <summary>A bear trap. It closes when the first monster steps in.</summary>
public sealed class TrapsBullet : BaseBullet
{
    const float HoldSeconds = 2,
        BreakSeconds = 1.3f;

    public Animator m_Animator = null!;

    /// <summary>The explosion when the trap closes; null for none.</summary>
    public Node? ExplodeBullet;

    /// <summary>True once the trap has closed.</summary>
    bool m_InDeadStep;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        // Must follow InitBulletPose, so that the trap lies straight whatever the firing angle.
        Node.Angles = default;
    }

    protected override void OnUpdate()
    {
        if (m_IsInDelayDestroy || m_InDeadStep)
            return;
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime > m_LiveTime)
            PlayDeadthAnim();
    }

    /// <summary>
    /// Monsters that enter a closed trap are still hurt, until it starts to break.
    /// </summary>
    protected override void OnTriggerEnter(Collider other)
    {
        if (m_IsInDelayDestroy || MonsterOf(other) is not { } monster)
            return;
        PlayCloseAnim();
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        AddHittedEffect(monster, false, false);
    }

    void PlayCloseAnim()
    {
        // Later monsters get here too, but sound, explosion and timer must come only once.
        if (m_InDeadStep)
            return;
        m_InDeadStep = true;
        AudioManager.Instance.PlayOneShot(AudioConfig.Weapon_Traps_Close);
        m_Animator.Play(GameConstVal.Close);
        AddExplodeBullet();
        // The node goes 2 + 1.3 = 3.3 seconds of waiting after the first monster.
        Node.After(HoldSeconds, Clock.Game, PlayDeadthAnim);
    }

    void AddExplodeBullet()
    {
        if (ExplodeBullet != null)
            RocketExplode.SetOff(ExplodeBullet, Node.Position, m_BulletId, m_Damage);
    }

    void PlayDeadthAnim()
    {
        // Without this flag, OnUpdate would start the breaking again each frame after the time is
        // over.
        m_IsInDelayDestroy = true;
        AudioManager.Instance.PlayOneShot(AudioConfig.Weapon_Traps_Destroy);
        m_Animator.Play(GameConstVal.Death);
        Node.Destroy(BreakSeconds);
    }
}
