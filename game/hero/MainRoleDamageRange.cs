namespace Vornic;

/// <summary>The hero's body, where monsters and their shots hurt him.</summary>
public sealed class MainRoleDamageRange : Component
{
    /// <summary>A boss that comes faster than this knocks him back.</summary>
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
