/*
 * Keeps the item hidden while updates add up to the delay given to Init, then reveals it once with
 * a sound.
 */
namespace Vornic;

/// <summary>An item found in the fight. It appears after a delay.</summary>
public sealed class FightWin_ResIcon : UIView
{
    const float Step = .033f;

    public Node m_Content = null!;
    public Image m_Icon = null!;
    public Text m_Num = null!;
    float m_CurTime,
        m_DelayTime;

    public bool IsShown => m_Content.Active;

    public void Init(float delay, int count, ItemItem item)
    {
        m_DelayTime = delay;
        m_Content.Active = false;
        AssetHelper.SetSpriteByName(m_Icon, item.image_grow);
        m_Num.Content = $"{count}";
    }

    /// <summary>
    /// The next update reveals the item, as the counter is then above 0.
    /// </summary>
    public void SetDelayTimeZero() => m_DelayTime = 0;

    protected override void OnUpdate()
    {
        // Each update counts as a fixed .033, so a delay of .1 ends at the fourth (.132).
        if (IsShown || (m_CurTime += Step) <= m_DelayTime)
            return;
        m_Content.Active = true;
        AudioManager.Instance.PlayOneShot(AudioConfig.GAIN_PROP);
    }
}
