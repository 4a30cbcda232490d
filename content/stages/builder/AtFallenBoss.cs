namespace Vornic.Content;

/// <summary>Sits on an objective that moves the camera. Makes it fly to the place where the boss dies.</summary>
public sealed class AtFallenBoss : Component
{
    /// <summary>How long he lies there. By then the camera is back with the hero.</summary>
    const float LieSeconds = 6;

    protected override void OnEnable()
    {
        if (General.roleLayer.GetAll<Monster>().Find(monster => monster is { Enabled: true, FallsThroughPauses: true }) is not { } boss)
            return;
        Node.Position = boss.Node.Position;
        boss.SetCurDeadTime(LieSeconds);
    }
}
