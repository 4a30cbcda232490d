namespace Vornic;

/// <summary>The area that the maniac hits when he lands.</summary>
public sealed class ManiacJumpBullet : PetHitArea
{
    const float EffectSeconds = 2;

    public void Init(double damage, Vector3 position)
    {
        m_Damage = damage;
        AddToBulletRoot(false);
        Node.Position = position;
        PlayAudio();
        var crater = BulletEffect!.Copy(Node);
        crater.SetParent(BulletRootTransform); // the effect is visible longer than the bullet exists
        crater.Destroy(EffectSeconds);
    }

    protected override void Hurt(Monster monster) => Push(monster);
}
