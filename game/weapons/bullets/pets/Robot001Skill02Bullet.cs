namespace Vornic;

/// <summary>One hit of the robot's beam. It turns with the robot.</summary>
public sealed class Robot001Skill02Bullet : PetHitArea
{
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        Node.Position = firePoint!.Position;
    }

    public override void End() => Recycle();
}
