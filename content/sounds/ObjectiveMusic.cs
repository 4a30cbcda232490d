namespace Vornic.Content;

/// <summary>On an objective: another piece of music for its boss. It begins as the camera flies to him, since that halts all that plays before.</summary>
public sealed class ObjectiveMusic : Component
{
    /// <summary>A boss whom no camera shows brings his music after so many seconds.</summary>
    const float Patience = 2;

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
        if (waited < 0 || (waited += BaseScene.GetDtTime()) < Patience && !General.camerMoveToBossHelper.Enabled)
            return;
        waited = -1;
        AudioManager.Instance.PlayBgMusic(Piece);
    }
}
