using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// A bubble that flies to its target and encloses the first monster it touches. If <see cref="BaseBullet.Param1"/> is above 0, it leaves water when
/// it bursts.
/// </summary>
public sealed class BubbleBullet : HomingBullet
{
    /// <param name="dtAngleZ">The distance from the barrel at which the bubble starts.</param>
    /// <param name="offset">The direction around the barrel in which the bubble starts, in degrees.</param>
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        InitImp();
        AddToBulletRoot(false);
        m_Damage = damage;
        SendOff(BulletRootTransform, firePoint!, dtAngleZ, offset);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_IsInDelayDestroy)
            return;
        if (other.Tag == GameConstVal.ShieldTag)
            other.Node.GetAbove<AIShieldEvent>()?.AddHittedEffect(Node.Position);
        else
        {
            if (other.Tag == GameConstVal.MapTag)
                AddHittedWallEffect();
            else if (MonsterOf(other) is { } monster)
                Catch(monster);
            else
                return;
            PlayAudio();
        }
        DestroyAll();
    }

    void Catch(Monster monster)
    {
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        var mark = monster.m_BodyNode.Find(GameConstVal.BubbleEffect)?.Get<BubbleEffectNode>();
        if (!mark.IsAlive())
        {
            var bubble = HittedEnemyEffect!.Copy(monster.m_BodyNode);
            bubble.Name = GameConstVal.BubbleEffect;
            (bubble.LocalPosition, bubble.LocalScale) = (default, Vector3.One);
            mark = bubble.Get<BubbleEffectNode>()!;
        }
        mark!.Restart();
        mark.SetBulletId(m_BulletId);
        mark.SetSpeedBuffVal(Param1);
        mark.SetDamage(m_Damage * WeaponBubbleGunSkillCfg.BubbleExplodeDamageParam);
    }

    protected override void ReachPlace() => DestroyAll();

    void DestroyAll()
    {
        m_IsInDelayDestroy = true;
        shownHull.Get<Reused>()!.PutAway();
        m_BulletEffect!.Destroy();
        Node.Destroy();
    }
}
