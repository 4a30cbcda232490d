namespace Vornic;

/// <summary>
/// The first window. While its letters fall into place, what comes next is made ready; it stays no longer than that takes.
/// Then a new player is thrown straight into the first stage, and everybody else finds the main menu.
/// </summary>
public sealed class LogoUi_Logic : BaseUi
{
    const float m_LogoTime = 1.45f,
        ProgressAfter = 1,
        ProgressPace = 5;

    public Node Picture = null!,
        Slider = null!;
    public Image progress = null!;
    public Text tips = null!;

    float m_CurTime;

    static UIManager Windows => UIManager.Instance;
    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    static bool IsNewPlayer => SystemMgr.Current.m_MiscMgr.FirstMain == 0 && Passes.GetPassSerial() == 1 && Passes.GetCurPassItem() != null;

    public override void Init(object? arg) => Run(Begin());

    IEnumerator Begin()
    {
        Slider.Active = false;
        progress.FillAmount = 0;
        yield return null; // the first picture comes before any work
        var loading = IsNewPlayer ? StageModels.Prepare(Passes.GetCurPassItem()!) : StageModels.PrepareMenu();
        foreach (string frame in (string[])[Wndid.CommonPanel, Wndid.RewardEffectUi])
        {
            Windows.LastingUI(frame);
            yield return null;
        }
        foreach (string page in (string[])[Wndid.MainPanel, Wndid.WeaponPanel, Wndid.SkillUI, Wndid.CampsiteUI, Wndid.ShopPanel])
        {
            Windows.CacheUI(page);
            yield return null;
        }
        while (m_CurTime < m_LogoTime || !loading.IsCompleted)
            yield return null;
        SystemMgr.Current.AfterInit();
        if (!GameRoot.LocalDebug)
            EndAction();
    }

    protected override void OnUpdate()
    {
        m_CurTime += Time.Delta;
        Slider.Active = m_CurTime > ProgressAfter && Models.Progress < 1;
        if (Slider.Active)
            progress.FillAmount += MathF.Max(0, Models.Progress - progress.FillAmount) * MathF.Min(1, Time.Delta * ProgressPace);
    }

    /// <summary>Hands over to the game.</summary>
    public void EndAction()
    {
        Enabled = false;
        Curtain.Lift(Picture);
        Windows.CloseUI(Wndid.LogoPanel);
        if (IsNewPlayer && StageEntry.Enter(Passes.GetCurPassTypeId(), null, counts: true))
            return;
        General.mg.gGameCtrl.LoadMainMap();
        Windows.Show(Wndid.RewardEffectUi);
        Windows.Show(Wndid.CommonPanel); // opens the menu
    }
}
