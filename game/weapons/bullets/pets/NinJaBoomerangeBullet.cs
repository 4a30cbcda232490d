/*
 * Moves the blade each frame and then lets the base class count its time and destroy it once
 * m_LiveTime has passed. Monsters go through the inherited Hurt, which ends in the Push override
 * here. Walls only cause a sound and an effect, while a shield ends the flight early.
 */
namespace Vornic;

/// <summary>A thrown blade. It flies along its y axis and passes through monsters and walls. Only a shield stops it.</summary>
public sealed class NinJaBoomerangeBullet : PetHitArea
{
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        InitBulletEffect(firePoint!);
    }

    protected override void OnUpdate()
    {
        // Moves before the base call, because that call may end the blade.
        Node.Position += Node.Up * (m_Speed * BaseScene.GetDtTime());
        base.OnUpdate();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        if (other.Tag == GameConstVal.MapTag)
        {
            PlayAudio();
            AddHittedWallEffect();
        }
        else if (other.Tag == GameConstVal.ShieldTag)
        {
            other.Node.GetAbove<AIShieldEvent>()?.AddHittedEffect(Node.Position);
            End();
        }
    }

    protected override void Push(Monster monster) => monster.OnHit_Pos(GetDamage(monster), Node, false);
}
