using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Puts the running game's camp into a state, for tests, pictures and measurements. Call these from the main menu, before the camp opens.</summary>
public static class TrialCamp
{
    public const int LastStep = 14;
    const int BuildingChain = 11;

    static SystemMgr Profile => SystemMgr.Current;

    /// <summary>Grants everybody with a post, and other survivors of every kind until the camp has this level.</summary>
    public static void People(int level, int more = 2)
    {
        var survivors = TemplateHelper.ItemTypeMapData[ItemTypeConstVal.NPC].ToLookup(item => NpcMgr.HasPost(item.id));
        foreach (var item in survivors[true].Where(item => Profile.m_NpcMgr.GetNpc(item.id) == null))
            DevCommands.Grant(item.id);
        var neighbours = survivors[false].ToArray();
        for (int held = Profile.m_NpcMgr.GetTotalNum(false); held < TemplateHelper.NpcMax[2 * level - 2] + more; held++)
            DevCommands.Grant(neighbours[held * 5 % neighbours.Length].id);
        Profile.m_NpcMgr.CampShowLevel = level;
        foreach (var supply in new CampSupplies().Items)
            DevCommands.Grant(supply.ItemId, Math.Round(supply.Target * .8));
    }

    /// <summary>A camp of this level with its introduction finished and all its buildings, none of which wears out.</summary>
    public static void Grown(int level, int more = 2)
    {
        People(level, more);
        Profile.m_CampGuidMgr.m_Data.curStep = LastStep;
        var roster = Profile.m_NpcMgr;
        roster.CheckAchievement();
        var chain = roster.AchievementMap[$"{BuildingChain}"];
        (chain.npcQuestId, chain.state) = ((int)SpecialAchievement.ACHIEVEMENT_ROBORTARM, NpcState.Received);
        roster.Fresh(true);
        Profile.m_CampNpcBhvrMgr.CheckoutTime();
        var record = Profile.m_CampNpcBhvrMgr.m_Data;
        record.BonFireOkTime = record.MovieOkTime = record.SliderOkTime = record.CookOkTime = record.CampFightTime = 1e9;
    }

    /// <summary>Sets the camp's clock to the start of the next day or night. The time in between isn't paid.</summary>
    public static void SkipTo(bool night)
    {
        var life = Profile.m_CampNpcBhvrMgr;
        double now = life.GetCampCurTime(),
            day = CampNpcBehaviorMgr.OneDayTime;
        life.AddOnlineTime((Math.Ceiling(now / day + 1) * day + (night ? day / 2 : 0) + 1 - now) * 1000);
        life.ReCalcRewardTime(true);
        life.ReCalcMovieRewardTime(true);
        life.ReCalcSliderRewardTime(true);
        life.ReCalcCookRewardTime(true);
    }

    /// <summary>Marks every activity but one as just finished, so that only that one can start.</summary>
    public static void Only(CampDropPoint activity)
    {
        var life = Profile.m_CampNpcBhvrMgr;
        (CampDropPoint Point, Action Stamp)[] all =
        [
            (CampDropPoint.Warm, life.SaveWarmTime),
            (CampDropPoint.Taletelling, life.SaveTaleteTime),
            (CampDropPoint.Dance, life.SaveDanceTime),
            (CampDropPoint.Movie, life.SaveMovieTime),
            (CampDropPoint.Slider, life.SaveSliderTime),
            (CampDropPoint.Cook, life.SaveCookTime),
        ];
        foreach (var (_, stamp) in all.Where(one => one.Point != activity))
            stamp();
    }

    public static void Scatter(int drops)
    {
        for (int i = 0; i < drops; i++)
            Profile.m_CampDropMgr.Scatter(Profile.m_CampDropMgr.GetResDropItem(), 1, (int)CampDropPoint.Ad + i % (int)CampDropPoint.Cook);
    }

    /// <summary>The stage of the normal line that is due for a player when this defence first comes.</summary>
    public static int FirstMeets(int defence, Data.Tables tables)
    {
        int step = defence == ConfirmCampFightUI.FullDefence ? CampNpcBehaviorMgr.CookStep : CampNpcBehaviorMgr.CampFightStartStep;
        return (int)tables.Get<Data.CampStep>().items[step].condition[1] + 1;
    }

    /// <summary>The camp and pets of a player at one place of the normal line. All of them take part in a defence.</summary>
    public static void Muster(Curve curve)
    {
        People(
            level: curve.Chapter <= 4 ? 1
            : curve.Chapter <= 6 ? 2
            : 3
        );
        foreach (var (pet, after) in ((string, int)[])[(GameConstVal.WBeetle, 14), (GameConstVal.WManiac, 22), (GameConstVal.WRobot, 29)])
            if (curve.Place > after)
                Outfit.Carry(pet, curve);
    }

    public static void Turn(int page) => UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)!.OnCommonIndexChange(page);

    public static CampsiteUI Open()
    {
        Turn(CommonUI.CampPage);
        return CampsiteUI.Shown!;
    }

    /// <summary>The button for the close-up of an activity, which is shown while the activity runs.</summary>
    public static Button EyeOf(CampsiteUI camp, CampDropPoint activity) => camp.m_EyeNode.Find($"m_{activity}Eye")!.Get<Button>()!;
}
