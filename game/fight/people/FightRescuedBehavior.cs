/*
 * Plays an effect where the survivor stands, as a node of its own that lasts 1.5 seconds, and
 * leaves the waiting, running and removal to LeavingBehavior.
 */
namespace Vornic;

/// <summary>A survivor leaves for the camp after having been rescued.</summary>
public sealed class FightRescuedBehavior : LeavingBehavior
{
    const float EffectSeconds = 1.5f;

    public override FightNpcPlayer.NpcBehaviorType Kind => FightNpcPlayer.NpcBehaviorType.Rescued;
    protected override float m_WaitTime => .3f;

    public override void StartBehavior()
    {
        var effect = ResManager.Instance.LoadGameObject(EffectConfig.Npc_xiaoshiEffect);
        effect.Position = Node.Position;
        effect.Destroy(EffectSeconds);
    }
}
