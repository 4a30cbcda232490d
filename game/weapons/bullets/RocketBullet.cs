namespace Vornic;

/// <summary>A rocket that flies straight and isn't stopped by shields. At the first monster or wall it sets off the explosion beside it.</summary>
public class RocketBullet : FlyingBullet
{
    public override void AddToBulletRoot(bool worldPositionStays) => Node.Parent!.SetParent(BulletRootTransform, worldPositionStays);

    protected override void OnShield(AIShieldEvent? shield) { }

    protected override void OnWall() => OnHitted();

    protected override void OnMonster(Monster monster) => OnHitted();

    void OnHitted()
    {
        m_IsInDelayDestroy = true;
        LeaveTrail();
        Node.Parent!.Find(GameConstVal.ExplodeCollision)!.Get<RocketExplode>()!.GoOff(this);
    }

    protected override void End()
    {
        m_IsInDelayDestroy = true;
        LeaveTrail();
        Node.Parent!.Destroy();
    }
}

/// <summary>The hero's rocket. Its explosion is an <see cref="RpgExplodeNew"/>, which takes over its parameters.</summary>
public sealed class RpgBulletNew : RocketBullet;
