namespace Vornic;

/// <summary>Shows an icon for every drop that lies at a place of the camp, and pays for activities that took place while the player was away.</summary>
public sealed class CampNpcBhvrRewardCheck : Component
{
    const float Scatter = 4;

    readonly Dictionary<CampResDTO, CampDropRes> m_PointDropRes = new(ReferenceEqualityComparer.Instance);
    CampsiteUI m_CampsiteUi = null!;
    NPCBhvrCtroller m_NPCBhvrCtroller = null!;
    Node m_Anchors = null!;
    bool m_NeedFresh;

    public void Init(CampsiteUI campsiteUI, Node fightNodeTsf)
    {
        m_CampsiteUi = campsiteUI;
        m_NPCBhvrCtroller = fightNodeTsf.Find("BhvNode")!.Get<NPCBhvrCtroller>()!;
        m_Anchors = fightNodeTsf.Find("HeartNode")!;
    }

    protected override void OnFocus(bool gained) => m_NeedFresh = gained;

    protected override void OnUpdate()
    {
        if (!m_NeedFresh)
            return;
        m_NeedFresh = false;
        FreshResReward();
    }

    /// <summary>Pays for all activities since each was last paid. Those on screen are left out, since they pay when they end.</summary>
    public void FreshResReward()
    {
        var (profile, acts) = (SystemMgr.Current, m_NPCBhvrCtroller);
        var life = profile.m_CampNpcBhvrMgr;
        bool fire = profile.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.BoneFireStep),
            paid = false;
        Settle(fire, acts.MNPCBhvrWarm);
        Settle(fire, acts.MNPCBhvrTaletelling);
        Settle(fire, acts.MNPCBhvrCDance);
        Settle(life.GetMovieActiveOpen(), acts.MNPCBhvrWatchMovie);
        Settle(life.GetSliderActiveOpen(), acts.MNPCBhvrPlaySlider);
        Settle(profile.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.CookStep), acts.MNPCBhvrCook);
        if (acts.MNPCBhvrWatchMovie.IsActInProgress())
            m_CampsiteUi.FreshMovieBuild();
        if (acts.MNPCBhvrPlaySlider.IsActInProgress())
            m_CampsiteUi.FreshSlderBuild();
        if (!paid)
            return;

        FreshCampDropRes(true);
        life.SaveData();
        profile.m_NpcMgr.SaveData();

        void Settle(bool open, NPCBhvrBase activity) => paid |= open && !activity.IsActInProgress() && activity.Settle(toNext: false);
    }

    /// <summary>Gives an icon to every drop that has none.</summary>
    /// <param name="newNeedDelay">Whether the icons appear one by one.</param>
    public void FreshCampDropRes(bool newNeedDelay)
    {
        m_CampsiteUi.m_RedHeartPickRecord.Flush(true); // what has been picked leaves the list
        foreach (var drop in SystemMgr.Current.m_CampDropMgr.GetCampRes())
        {
            if (m_PointDropRes.ContainsKey(drop))
                continue;
            var anchor = m_Anchors.Find($"{(CampDropPoint)drop.dropPoint}Node") ?? m_Anchors;
            Show(drop, CampDropRes.Around(anchor.Position, Scatter), newNeedDelay);
        }
    }

    /// <summary>Shows a new drop beside the survivor who made it.</summary>
    public void AddResByNpcPos(Vector3 place, CampResDTO drop) => Show(drop, place, true);

    void Show(CampResDTO drop, Vector3 place, bool delayed) =>
        m_PointDropRes[drop] = CampDropRes.Create(
            m_CampsiteUi,
            drop.itemId,
            place,
            delayed ? GameRandom.Cosmetic.Range(0, CampDropRes.LongestDelay) : 0,
            icon => PickCampRes(icon, drop)
        );

    void PickCampRes(CampDropRes icon, CampResDTO drop)
    {
        m_CampsiteUi.m_RedHeartPickRecord.AddDropResInfo(drop, icon.GetResPos());
        m_PointDropRes.Remove(drop);
        icon.Node.Destroy();
    }
}
