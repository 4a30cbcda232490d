namespace Vornic;

/// <summary>The part of the hero's body where monsters and their bullets hurt him.</summary>
public sealed class MainRoleDamageRange : Component
{
    /// <summary>The speed above which a boss also knocks the hero back.</summary>
    const float HeavySpeed = 10;

    Player m_Player = null!;

    protected override void OnStart() => m_Player = Node.GetAbove<Player>()!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_Player == null)
            return;
        if (other.Tag == GameConstVal.MonsterTag)
        {
            bool heavy = other.Layer == GameConstVal.BossLayer && other.Body is { } body && body.Velocity.Length() > HeavySpeed;
            if (m_Player.OnHitted(1) && heavy)
                m_Player.StartBackActOnPos(other.Node);
        }
        else if (other.Tag == GameConstVal.MonsterBulletTag)
            m_Player.OnHitted(1);
    }
}
