namespace Vornic.Content;

/// <summary>
/// Throws down the crowd in the picture, from this place outwards. The fallen pay as if the hero had shot them. Bosses stay on their feet.
/// </summary>
public sealed class FallingCrowd : Component
{
    /// <summary>Faster than the ring of a victory's light, so that a monster lies when the ring passes: falling takes it a moment.</summary>
    const float Speed = 22;

    /// <summary>How many seconds of the fight those fall who come into the picture.</summary>
    const float Seconds = 3;

    /// <summary>Who stands nearer than this flies through the air.</summary>
    const float Strong = 5;

    readonly List<Monster> around = [];
    float spread,
        fought;

    protected override void OnUpdate()
    {
        spread += Time.Delta * Speed; // also in a pause
        fought += BaseScene.GetDtTime();
        foreach (var monster in General.mg.CurScene.GetWaveMgr()!.GetMonsters(around))
            if (monster is { IsBoss: false } && (monster is Monster3004 || monster.Get<AIPursueAct>() != null) && IsSeen(monster) && Distance(monster) < spread)
                ThrowDown(monster);
        if (fought > Seconds)
            Destroy();
    }

    // A hand in the picture isn't enough while the hero fights: what somebody drops outside would be lost. The winner gets it all, and while the camera is
    // with a boss, perhaps for a dialogue, whoever is left at the edge would stand there frozen.
    static bool IsSeen(Monster monster) =>
        monster.InCameraView
        && (
            General.mg.CurScene is FightScene { Ended: true }
            || General.camerMoveToBossHelper.Enabled
            || Camera.Main?.IsInView(monster.m_BodyNode.Position) == true
        );

    float Distance(Monster monster) => Vector3.Distance(monster.Node.Position, Node.Position);

    void ThrowDown(Monster monster)
    {
        monster.Face(Node.Position); // so that whoever flies does so away from here
        monster.Fall(Distance(monster) < Strong ? double.MaxValue : 0);
    }
}
