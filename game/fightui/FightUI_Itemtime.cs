namespace Vornic;

/// <summary>Shows how long a temporary effect on the hero still lasts.</summary>
public sealed class FightUI_Itemtime : UIView
{
    const string Energy = "PlayerEnergyProp";

    public Image Timepro = null!,
        Itemicon = null!;
    FightUI m_FightUi = null!;
    string m_Name = "",
        m_KeyName = "";
    float m_EffectTime,
        m_CurTime;
    bool m_NeedUpdate;

    public static string PictureOf(ItemItem row) => $"{ResPathDef.FightUIAtlas}/{row.image_time}";

    public void Init(float seconds, string key, FightUI fightUi, ItemItem row)
    {
        (m_Name, m_FightUi, m_EffectTime) = (key, fightUi, seconds);
        m_NeedUpdate = key != Energy; // the energy bar is updated by the fight instead
        Show(row);
    }

    /// <summary>Restarts the time of an effect. For the same item, the longer of both times counts. A time of 0 removes the display.</summary>
    public void ResetTime(float seconds, ItemItem? row)
    {
        if (seconds <= 0 || row == null)
        {
            m_FightUi.RemoveCountItem(m_Name);
            return;
        }
        m_EffectTime = row.name == m_KeyName ? MathF.Max(m_EffectTime - m_CurTime, seconds) : seconds;
        m_CurTime = 0;
        Show(row);
    }

    void Show(ItemItem row)
    {
        m_KeyName = row.name;
        AssetHelper.SetSpriteByName(Itemicon, PictureOf(row));
    }

    protected override void OnUpdate()
    {
        if (!m_NeedUpdate)
            return;
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime > m_EffectTime)
            m_FightUi.RemoveCountItem(m_Name);
        else
            Timepro.FillAmount = 1 - m_CurTime / m_EffectTime;
    }
}
