namespace Vornic;

/// <summary>A beam that ends at the first monster or wall. It does its damage at once.</summary>
public class LaserBullet2 : BeamBullet
{
    protected override float Aim(Node firePoint)
    {
        if (Ray(GameConstVal.LasserMask, out float length) is not { } hit)
            return m_Length;
        if (MonsterOf(hit.Collider) is { } monster)
            OnHitted(monster);
        else
        {
            PlayAudio();
            OnHittedWall(hit.Point, firePoint.Position.Z);
        }
        return length;
    }

    protected virtual void OnHitted(Monster monster)
    {
        PlayAudio();
        AddHittedEffect(monster, true, false);
        monster.OnHit_Vec(GetDamage(monster), Node, false);
    }
}

/// <summary>The heavy laser's beam. If <see cref="BaseBullet.Param1"/> is above 0, it explodes at the monster it hits.</summary>
public sealed class LaserBulletX : LaserBullet2
{
    protected override void OnHitted(Monster monster)
    {
        if (Param1 <= 0)
        {
            base.OnHitted(monster);
            return;
        }
        PlayAudio();
        var flash = General.mg.gGameCtrl.EffectCache.GetEffect(EffectConfig.Laser_Super_Hit).Node;
        flash.SetParent(monster.Node);
        flash.Position = monster.m_BodyNode.Position;
        var blast = ResManager.Instance.LoadGameObject(BulletConfig.LasserXExplode).Get<LasserXExplode>()!;
        blast.SetBulletId(m_BulletId);
        blast.Init(m_Damage, Node, 0, 0, 0);
        blast.Node.Position = monster.Node.Position with { Z = 0 };
    }
}
