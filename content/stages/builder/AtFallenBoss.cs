namespace Vornic.Content;

/// <summary>On a camera flight: it goes to where the boss is falling.</summary>
public sealed class AtFallenBoss : Component
{
    protected override void OnEnable()
    {
        if (General.roleLayer.GetAll<Monster>().Find(monster => monster is { Enabled: true, FallsThroughPauses: true }) is { } boss)
            Node.Position = boss.Node.Position;
    }
}
