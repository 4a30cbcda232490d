namespace Vornic.Content;

/// <summary>Sits on an objective that moves the camera. Makes it fly to the place where the boss dies.</summary>
public sealed class AtFallenBoss : Component
{
    protected override void OnEnable()
    {
        if (General.roleLayer.GetAll<Monster>().Find(monster => monster is { Enabled: true, FallsThroughPauses: true }) is { } boss)
            Node.Position = boss.Node.Position;
    }
}
