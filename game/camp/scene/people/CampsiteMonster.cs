namespace Vornic;

/// <summary>A zombie at the camp's gate. It walks towards the guard, harms nobody, and dies at the first bullet.</summary>
public sealed class CampsiteMonster : Monster
{
    public Node? DeadDeffect,
        CampsiteGoldProp;
    public float m_Speed = 1;

    Vector3 m_PlayerPos;

    public void Init(Vector3 playerPos)
    {
        FindParts();
        InShadowView = InCameraView = true;
        m_PlayerPos = playerPos;
        m_Hp = m_MaxHp = 1;
        PlayAnim(GameConstVal.Run, -1, GameRandom.Cosmetic.Fraction);
    }

    protected override void OnUpdate()
    {
        var way = m_PlayerPos - Node.Position;
        bool walks = BaseScene.GetDtTime() > 0 && !m_InDeath && way.Length() > 1e-5f;
        m_RightBody.Velocity = walks ? Vector2.Normalize(new(way.X, way.Y)) * m_Speed : default;
        if (walks)
            Node.Up = way;
    }

    // Unlike monsters in a fight it has no row in the monsters' table, and there is no hero whose bonuses could count.
    public override void OnHitByOtherImp(double damage, int bulletId) => m_Hp -= damage;

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        if (m_InDeath)
            return;
        DeadDeffect?.Copy(Node);
        PlayAnim(GameConstVal.Death, -1, 0);
        DeadthOnHit();
    }

    void DeadthOnHit()
    {
        InDeath = true;
        SetCollisionEnable(false);
        Node.Destroy(SkinePlayerAnim.GetClipSeconds(GameConstVal.Death));
        CampsiteGoldProp?.Copy(Node.Parent).Get<CampsiteGoldProp>()!.Init(m_PlayerPos, Node.Position);
    }
}
