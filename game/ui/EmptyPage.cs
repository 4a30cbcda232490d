namespace Vornic;

/// <summary>Takes all touches while something else happens: until its opener closes it, or an effect named at its opening has played.</summary>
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
        Node.After(delayDestroy, Clock.Unpaused, TouchClose);
    }
}
