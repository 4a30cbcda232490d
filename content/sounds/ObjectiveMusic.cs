namespace Vornic.Content;

/// <summary>On an objective: another piece of music from when it begins.</summary>
public sealed class ObjectiveMusic : Component
{
    public string Piece = "";

    protected override void OnCreate() => Events.TaskModeBegin.Listen(Change);

    protected override void OnDestroy() => Events.TaskModeBegin.Forget(Change);

    void Change(int index)
    {
        if (index == Node.Get<BaseTaskMode>()!.m_Index)
            AudioManager.Instance.PlayBgMusic(Piece);
    }
}
