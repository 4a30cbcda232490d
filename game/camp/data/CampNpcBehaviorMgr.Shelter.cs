namespace Vornic.DataMgr;

// The shelter: attacks on it and its repair. The repair and fireworks make the survivors drop hearts.
public partial class CampNpcBehaviorMgr
{
    const int RepairRounds = 10,
        FireworkRounds = 15;
    static readonly Vector3 FireworkPlace = new(0, -16, 0);

    /// <summary>The state of the shelter: 1 intact, 0 ruined.</summary>
    public int GetCampBuildActiveSelf() => m_Data.CampBuildState;

    public void SetCampBuildActive(int state)
    {
        m_Data.CampBuildState = state;
        SaveData();
    }

    // ---- attacks ----

    /// <summary>Sets the earliest time of the next attack.</summary>
    public void CalcCampFightTime() => m_Data.CampFightTime = DaysAhead(ConfigKey.CAMP_PROTECTPASSTIME);

    public void CalcCampFightTimeAndSaveData()
    {
        CalcCampFightTime();
        SaveData();
    }

    /// <summary>Opens the window that announces an attack, if one is due. Returns whether it did.</summary>
    public bool ShowCampFightUI()
    {
        if (
            !Steps.GetStepFinished(DrstrangeGuidStep)
            || !General.mg.CheckCanOpenAutoUI()
            || Steps.GetCurGuidStep() >= 0
            || m_Data.CampFightTimes >= Config.Int(ConfigKey.CAMP_PROTECTDAYLIMITTIME)
            || GetCampCurTime() <= m_Data.CampFightTime
        )
            return false;
        m_Data.CampFightTimes++;
        SaveData();
        UIManager.Instance.Show(Wndid.ConfirmCampFightUI);
        return true;
    }

    // ---- repair ----

    public RepairPrice GetShelterRepairPrice() =>
        new(
            [
                .. Config
                    .Ints(ConfigKey.CAMP_REPAIRLEVEL + Survivors.CalCampLevel())
                    .Chunk(3)
                    .Select(triple => new RepairMaterial(triple[0], triple[1], triple[2])),
            ],
            SpecialItemIdConstVal.MDT
        );

    public bool RepairBuild()
    {
        if (!GetShelterRepairPrice().Pay(BehaviorTypeConstVal.OPT_CAMP_REPAIR_BUILD))
            return false;
        CalcCampFightTime();
        Survivors.ShareOutDrops((int)(Drops.GetResDropItem().bhvrDropTimes * Config.Int(ConfigKey.CAMP_BUILD_REPAIRFALL)), RepairRounds);
        SetCampBuildActive(1);
        return true;
    }

    // ---- fireworks ----

    /// <summary>Books the drops for fireworks. This happens with the purchase, so that closing the game before they are lit loses nothing.</summary>
    public void BuyCherrySucess() => Survivors.ShareOutDrops((int)(Drops.GetResDropItem().adDropTimesParam * DrawFireworkHearts() + .5), FireworkRounds);

    public void LightFireworks()
    {
        if (CampsiteUI.Shown is not { } camp)
            return;
        camp.PlayEffect(EffectConfig.Yingdiyanhua_1, FireworkPlace);
        camp.FreshNpcDropRes(3, 5);
        camp.PlayNPCheerAnim(5);
    }

    static int DrawFireworkHearts()
    {
        int[] pairs = Config.Ints(ConfigKey.CAMPFIREWORK_GETHEART);
        int roll = GameRandom.Range(0, 10001);
        for (int i = 0, sum = 0; i + 1 < pairs.Length; i += 2)
            if ((sum += pairs[i]) >= roll)
                return pairs[i + 1];
        return pairs[1];
    }
}
