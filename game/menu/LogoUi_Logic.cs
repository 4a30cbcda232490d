namespace Vornic;

/// <summary>
/// The first window: the logo, then the picture of a street. Meanwhile the next windows and models are loaded, and the window waits for them.
/// Then the first stage starts for a new player, and the main menu opens for all others.
/// </summary>
public sealed class LogoUi_Logic : BaseUi
{
    const float m_LogoTime = 2.2f,
        m_ChangeFightTime = 2.15f,
        HandOverTime = .067f;
    const float NameAfter = .1f,
        ProgressAfter = 1,
        ProgressPace = 5;

    // The logo's animation has ended by then, so the player doesn't notice a long frame.
    const float StillAfter = .8f;

    public Node Picture = null!,
        m_Logo = null!,
        m_Bg = null!,
        m_Bg1 = null!;

    Slider _slider = null!;
    Text _tips = null!;
    Animator m_Animator = null!;
    float m_CurTime;

    static UIManager Windows => UIManager.Instance;
    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    static bool IsNewPlayer => SystemMgr.Current.m_MiscMgr.FirstMain == 0 && Passes.GetPassSerial() == 1 && Passes.GetCurPassItem() != null;

    protected override void OnCreate() => Package.MessageSent += OnHandleEventMessage;

    protected override void OnDestroy() => Package.MessageSent -= OnHandleEventMessage;

    public override void Init(object? arg) => StartCoroutine(Guarded(Begin()));

    // If loading fails, shows the error. Otherwise the logo would stay on the screen for ever.
    static IEnumerator Guarded(IEnumerator steps)
    {
        bool more = false;
        while (StartFailure.Try(() => more = steps.MoveNext()) && more)
            yield return steps.Current;
    }

    IEnumerator Begin()
    {
        m_Animator = Get<Animator>()!;
        _slider = Node.FindDescendant("Slider")!.Get<Slider>()!;
        _tips = _slider.Node.Find("txt_tips")!.Get<Text>()!;
        _slider.Node.Active = m_Bg.Active = m_Bg1.Active = false;
        m_Animator.Play("LogoAnim");
        Node.After(NameAfter, Clock.Unpaused, () => m_Logo.Active = true);
        yield return null;
        yield return null; // shows the window before the loading starts
        var loading = IsNewPlayer ? Preloader.EnterStage(Passes.GetCurPassItem()!, []) : Preloader.EnterMenu();
        Windows.CacheUI(Wndid.MainPanel);
        Windows.LastingUI(Wndid.CommonPanel);
        Windows.LastingUI(Wndid.RewardEffectUi);
        yield return Wait.Until(() => m_CurTime > StillAfter);
        Models.WarmUpShaders();
        yield return Wait.Until(() => m_CurTime > m_LogoTime);

        (m_Logo.Active, m_Bg.Active) = (false, true);
        Windows.CacheUI(Wndid.WeaponPanel);
        Windows.CacheUI(Wndid.SkillUI);
        Windows.CacheUI(Wndid.CampsiteUI);
        m_Animator.Play("BgAnim1");
        yield return Wait.Seconds(m_ChangeFightTime);
        yield return loading;
        Preloader.FromLogo().LogFailure();

        SystemMgr.Current.AfterInit();
        m_Animator.Play("BgAnim2");
        if (GameRoot.LocalDebug)
            yield break;
        yield return Wait.Seconds(HandOverTime);
        EndAction();
    }

    protected override void OnUpdate()
    {
        m_CurTime += Time.Delta;
        _slider.Node.Active = m_CurTime > ProgressAfter && Models.PreparationProgress < 1;
        if (_slider.Node.Active)
            _slider.Value += MathF.Max(0, Models.PreparationProgress - _slider.Value) * MathF.Min(1, Time.Delta * ProgressPace);
    }

    /// <summary>Shows the progress of the package's download.</summary>
    void OnHandleEventMessage(LoadingMessage message)
    {
        const float megabyte = 1 << 20;
        if (message is LoadingMessage.StepChanged(var text))
            General.Log(_tips.Content = text);
        else if (message is LoadingMessage.DownloadProgress(var files, var done, var bytes, var bytesDone))
        {
            _slider.Value = files > 0 ? (float)done / files : 1;
            _tips.Content = FormattableString.Invariant($"{done}/{files} {bytesDone / megabyte:f1}MB/{bytes / megabyte:f1}MB");
        }
    }

    /// <summary>Closes this window and starts the first stage or the main menu.</summary>
    public void EndAction()
    {
        GameLogger.Log("LogoUI.EndAction");
        Enabled = false;
        Curtain.Cover(Picture);
        Windows.CloseUI(Wndid.LogoPanel);
        if (IsNewPlayer)
        {
            SystemMgr.Current.m_MiscMgr.FirstMain = 1; // the next start leads to the menu
            StageEntry.Enter(Passes.GetCurPassTypeId(), null, counts: true);
            return;
        }
        General.mg.gGameCtrl.LoadMainMap();
        Windows.CacheUI(Wndid.ShopPanel);
        Windows.Show(Wndid.RewardEffectUi);
        Windows.Show(Wndid.CommonPanel); // opens the menu
    }
}
