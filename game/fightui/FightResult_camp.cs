namespace Vornic;

/// <summary>Where an advertisement fails, the single award is paid at once.</summary>
public sealed class FightResult_camp : FightResult
{
    protected override void OnAdFailed() => TakeOnce();
}
