/*
 * Turns a rocket's hit into a blast that hurts monsters and sets them burning, and can scatter
 * smaller, delayed blasts. The main explosion goes off once, then takes each split from the bullet
 * cache and hands it the weapon id, burn time and damage. A split waits at a random spot with its
 * collider off, bursts on its own timer and is then recycled.
 */
using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// The rocket's explosion. Monsters burn for <see cref="BaseBullet.Param1"/> seconds. If <see cref="BaseBullet.Param2"/> is above 0, smaller
/// explosions follow around it.
/// </summary>
public class RpgExplodeNew : RocketExplode
{
    /// <summary>The damage of each tick of burning.</summary>
    protected virtual double Burning => m_Damage * WeaponRpgGunSkillCfg.FireBuffDamageParam;

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        monster.AddBuff(AiBuffType.FireBuff, (float)Param1, Burning, WeaponRpgGunSkillCfg.FireBuffDamageDtTime);
    }

    protected override void AddExplodeEffectImp()
    {
        // The base method has this guard too, but it only returns from itself. Without this one,
        // further monsters entering the blast would scatter more splits.
        if (m_IsInDelayDestroy)
            return;
        base.AddExplodeEffectImp();
        if (Param2 <= 0)
            return;
        for (int i = 0; i < WeaponRpgGunSkillCfg.BulletSplitCount; i++)
        {
            var bomblet = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_Rpg_Split);
            bomblet.SetBulletId(m_BulletId);
            bomblet.Param1 = Param1;
            bomblet.Init(m_Damage, Node, 0, 0, 0);
        }
    }
}

/// <summary>A smaller explosion, which follows a moment later near the rocket's.</summary>
public sealed class RpgExplodeNew_Split : RpgExplodeNew
{
    const float BurstSeconds = .5f;
    float m_CurDelayTime;
    double burning;

    protected override double Burning => burning;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        InitImp();
        m_Collider2D!.Enabled = false;
        m_Damage = damage * WeaponRpgGunSkillCfg.SplitBulleDamageMultiple;
        // Taken from the full damage passed in, not from the already scaled m_Damage.
        burning = damage * WeaponRpgGunSkillCfg.SplitFireBuffDamageParam;
        m_CurDelayTime = GameRandom.Range(WeaponRpgGunSkillCfg.SplitExplodeMinTime, WeaponRpgGunSkillCfg.SplitExplodeMaxTime);
        var (sin, cos) = MathF.SinCos(GameRandom.Range(0, MathF.Tau));
        Node.Position =
            firePoint!.Position + new Vector3(cos, sin, 0) * GameRandom.Range(WeaponRpgGunSkillCfg.SplitMinRadio, WeaponRpgGunSkillCfg.SplitMaxRadio);
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        // Called again on later updates, but m_IsInDelayDestroy stops repeats. A delay of 0.3
        // gives a burst at 0.3 s and recycling at 0.8 s.
        if (m_CurTime >= m_CurDelayTime)
            AddExplodeEffectImp();
        if (m_CurTime >= m_CurDelayTime + BurstSeconds)
            Recycle();
    }

    /// <summary>
    /// Without a base call, a split neither scatters splits nor destroys its parent node.
    /// </summary>
    protected override void AddExplodeEffectImp()
    {
        if (m_IsInDelayDestroy)
            return;
        m_IsInDelayDestroy = true;
        m_Collider2D!.Enabled = true;
        PlayAudio();
        if (GetExplodHitEffect() is { } effect)
            effect.Position = Node.Position;
    }
}
