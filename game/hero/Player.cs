namespace Vornic;

public class Player : Component
{
    public PlayerData m_PlayerData = new();
}
