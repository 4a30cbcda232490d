namespace Vornic.Content;

/// <summary>
/// Plays different music for an objective with a boss. It starts with the camera's flight to the boss, because the pause stops the music before it.
/// </summary>
public sealed class ObjectiveMusic : Component
{
    /// <summary>
    /// After how many seconds a boss's music starts if no camera shows him. Longer than any boss lets the player wait, or the pause would stop it again.
    /// </summary>
    const float Patience = 5;

    public string Piece = "";
    float waited = -1;

    protected override void OnCreate() => Events.TaskModeBegin.Listen(Await);

    protected override void OnDestroy() => Events.TaskModeBegin.Forget(Await);

    void Await(int index)
    {
        if (index == Node.Get<BaseTaskMode>()!.m_Index)
            waited = 0;
    }

    protected override void OnUpdate()
    {
        if (waited < 0 || (waited += BaseScene.GetDtTime()) < Patience && !General.camerMoveToBossHelper.IsFlying)
            return;
        waited = -1;
        AudioManager.Instance.PlayBgMusic(Piece);
    }
}
