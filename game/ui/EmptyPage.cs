namespace Vornic;

/// <summary>Blocks all touches until whoever opened it closes it, or until the effect with which it was opened has played.</summary>
public sealed class EmptyPage : BaseUi
{
    string? m_EffName;

    public override void Init(object? arg) => m_EffName = arg as string;

    public void ShowEffect(float delayDestroy)
    {
        if (string.IsNullOrEmpty(m_EffName))
            return;
        if (TemplateHelper.EffectData.Get(m_EffName) is { } row)
            UiTools.GetEffect(row.path, Node);
        else
            GameLogger.LogError($"There is no effect {m_EffName}.");
        Node.After(delayDestroy, Clock.Unpaused, TouchClose); // nobody can tap it away, so the next tap is meant for what lies below
    }
}
