namespace Vornic;

public class PlayerData
{
    public void AddDropResIfNotExit(string name, int count) { }
}
