namespace Vornic;

/// <summary>The award window after a defence of the camp. If the advertisement fails, the single award is paid at once.</summary>
public sealed class FightResult_camp : FightResult
{
    protected override void OnAdFailed() => TakeOnce();
}
