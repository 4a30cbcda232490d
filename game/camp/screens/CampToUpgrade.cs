namespace Vornic;

/// <summary>Announces a new level of the camp.</summary>
public sealed class CampToUpgrade : BaseUi
{
    public Image m_MatIcon = null!;
    public Text m_MatName = null!;
    public Button m_CloseBtn = null!;

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        IgnoreFirstTouches(); // it opens a while after the player's last tap
        int level = SystemMgr.Current.m_NpcMgr.CalCampLevel();
        m_MatIcon.ShowCampLevel(level);
        m_MatName.ShowCampLevel(level);
    }
}
