namespace Vornic;

// Which buildings stand, and in what state. Nothing is kept here: every refresh asks the managers.
public sealed partial class CampsiteUI
{
    const string Site = "buildNode/binansuo/",
        Houses = Site + "LightMapNode/",
        Slide = Houses + "Bns_zawu02/huati";
    const int Levels = 3,
        WallStep = 2;
    const float UnlockSeconds = 3;

    static readonly Vector3 MovieSite = new(8.24f, 5.47f, 0),
        SliderSite = new(-6.68f, -27.73f, 0),
        RobotArmSite = new(6.78f, -19.72f, 0);

    static bool ShelterIsWhole => Life.GetCampBuildActiveSelf() > 0;

    /// <summary>The level of the camp's buildings; 0 before anything is built.</summary>
    static int BuiltLevel => Steps.GetStepFinished(CampNpcBehaviorMgr.ShelterStep) ? Roster.CalCampLevel() : 0;

    /// <param name="withEffect">Whether the shelter has just been built. The icon for badges stays hidden then, until the first badge is shown.</param>
    public void FreshBuild(bool withEffect)
    {
        int level = BuiltLevel;
        m_BadgeIcon.Active = level > 0 && !withEffect;
        m_AdIcon.Active = level > 0;
        FreshMainBuildState();
        for (int n = 1; n <= Levels; n++)
            InScene($"FightNode/Collider{n}").Active = n == level;
        if (withEffect)
            Sparkle(m_AdIconBtn.Node);
        SetRedHeartShow(level > 0);
    }

    public void FreshMainBuildState()
    {
        var (level, whole) = (BuiltLevel, ShelterIsWhole);
        InScene(Houses + "Lv0").Active = level == 0;
        for (int n = 1; n <= Levels; n++)
        {
            InScene($"{Houses}Lv{n}").Active = n == level && whole;
            InScene($"{Houses}Posun_Lv{n}").Active = n == level && !whole;
        }
    }

    public void FreshCakeBuild(bool forceShow)
    {
        bool shown = forceShow || Steps.GetStepFinished(CampNpcBehaviorMgr.CookStep);
        InScene(Site + "binansuo_i_kaoroujia01").Active = shown;
        for (int n = 1; n <= Levels; n++)
        {
            InScene($"{Houses}Lv{n}/Bns_fanmaiche0{n}").Active = shown;
            InScene($"{Houses}Posun_Lv{n}/Bns_fanmaiche0{n}_posun").Active = shown;
        }
    }

    public void FreshSlderBuild()
    {
        bool broken = Life.GetNeedRepairSlider();
        InScene(Slide).Active = Life.GetSliderActiveOpen();
        InScene(Slide + "/binansuo_i_huati01").Active = !broken;
        InScene(Slide + "/binansuo_i_huati02").Active = broken;
    }

    public void FreshMovieBuild() => InScene(Houses + "Bns_zawu02/MovieNode").Active = Life.GetMovieActiveOpen();

    public void FreshRobotArmBuild() => m_ExcavatorIcon.Active = InScene(Site + "bns_jixiebi02").Active = Life.GetRobortArmOpen();

    /// <summary>Updates the wall, the camp's name and the call for repairs.</summary>
    /// <param name="forceShow">Whether to show the wall's effect, as when it has just been built or repaired.</param>
    public void FreshCampLvState(bool forceShow)
    {
        FreshRepairman();
        bool built = forceShow || Steps.GetStepFinished(WallStep),
            whole = forceShow || ShelterIsWhole;
        m_NameBg.Node.Active = built;
        m_RepairBuildIcon.Active = !whole;
        InScene(Houses + "jianzhu_wanzheng").Active = built && whole;
        InScene(Houses + "jianzhu_fuxu").Active = !(built && whole);
        if (forceShow)
            Sparkle(m_NameEffectNode, EffectConfig.Ui_anniuchuxian_2);
    }

    public void FreshAllCampBuildState(bool forceShow)
    {
        FreshMainBuildState();
        FreshCampLvState(forceShow);
    }

    // ---- new buildings, each with an effect and a conversation ----

    public void BuildMovie(int plotId) => Unlock(MovieSite, FreshMovieBuild, plotId);

    public void BuildSlider(int plotId) => Unlock(SliderSite, FreshSlderBuild, plotId);

    public void BuildRobotArm(int plotId) =>
        Unlock(
            RobotArmSite,
            () =>
            {
                FreshRobotArmBuild();
                Sparkle(m_ExcavatorIconBtn.Node);
            },
            plotId
        );

    void Unlock(Vector3 site, Action show, int plotId)
    {
        PlayEffect(EffectConfig.Build_1, site);
        AudioManager.Instance.PlayOneShot(AudioConfig.CAMP_BUILD);
        BlockInput();
        Node.After(UnlockSeconds, Clock.Game, Reveal);

        void Reveal()
        {
            FreeInput();
            show();
            CampDialogue.Play(plotId);
        }
    }
}
