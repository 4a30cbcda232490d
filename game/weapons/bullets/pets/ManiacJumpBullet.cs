namespace Vornic;

/// <summary>Where the maniac lands.</summary>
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
        crater.SetParent(BulletRootTransform); // it is seen longer than it hurts
        crater.Destroy(EffectSeconds);
    }

    protected override void Hurt(Monster monster) => Push(monster);
}
