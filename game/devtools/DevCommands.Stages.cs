namespace Vornic;

public static partial class DevCommands
{
    const int GarbageDrop = 600001;
    const string Pickups = "Prefabs/Prop/";

    /// <summary>Makes a stage of the normal line the current one.</summary>
    public static bool SetStage(int passId)
    {
        if (TemplateHelper.PassData.Get(passId) is not { passType: (int)PassType.MainPass })
            return false;
        Profile.m_PassMgr.SetCurPassId(passId);
        Events.UIFresh.Send();
        return true;
    }

    /// <summary>Starts any stage at once, without taking energy.</summary>
    public static bool StartStage(int passId)
    {
        if (TemplateHelper.PassData.Get(passId) == null)
            return false;
        UIManager.Instance.ClossAllUI(false);
        General.mg.gGameCtrl.ChangeToFightScene(passId, 0);
        return true;
    }

    /// <summary>Makes all waves bring this monster until the program ends. 0 resets this.</summary>
    public static bool ForceMonster(int monsterId)
    {
        if (monsterId != 0 && TemplateHelper.MosterData.Get(monsterId) == null)
            return false;
        DebugMgr.GetInstance().MonsterId = monsterId;
        return true;
    }

    /// <summary>Restarts the side stories from the current stage on.</summary>
    public static void ResetBranches() => Profile.m_PassMgr.ResetBranckPass();

    /// <summary>Wins the current stage without a fight, and also a side story that is due. The gold is multiplied by the factor.</summary>
    public static void Settle(float factor = 1)
    {
        var passes = Profile.m_PassMgr;
        var stage = passes.GetPassItem();
        while (stage != null)
        {
            Items.AddItem(
                new ItemDTO(SpecialItemIdConstVal.GOLD, stage.goldParam * stage.coinNum * factor, BehaviorTypeConstVal.OPT_BALANCE) { param2 = factor }
            );
            GrantFinds(stage);
            Items.AddItem(new ItemDTO(SpecialItemIdConstVal.EXP, stage.levelEXP, BehaviorTypeConstVal.OPT_BALANCE));
            int branch = passes.GetBranchPassId();
            passes.GameSucess(stage.id, 0, 0);
            // After the last stage, a side story stays due while it is being won.
            stage = branch == stage.id ? null : passes.GetPassItemById(branch);
        }
    }

    /// <summary>Grants the survivors and materials that a fight in this stage would drop now.</summary>
    public static void GrantFinds(PassItem stage)
    {
        if (stage.sourceParam is [var dropId, var times])
            Draw(dropId, times);
        if (stage.garbageFallTimes == 0 || !Profile.m_PassMgr.CheckCanDropGarbage(stage))
            return;
        Draw(GarbageDrop, Pickup("Garbage_Prop")!.Get<GarbageProp>()!.m_DropTimes);
        Profile.m_PassMgr.DropGarbage(stage);
    }

    // This reads the template: a copy would need a running fight.
    static Node? Pickup(string name) => ResManager.Instance.LoadPrefab(Pickups + name);

    /// <summary>Grants the survivors and materials of a number of draws from a drop.</summary>
    public static void Draw(int dropId, int times)
    {
        if (TemplateHelper.DropData.Get(dropId) is not { } drop)
            return;
        for (int i = 0; i < times; i++)
        {
            int won = Chances.Draw(drop.rate);
            var pickup = won >= 0 ? Pickup(drop.prop[won]) : null;
            string? name = pickup?.Get<NpcProp>()?.GetItemName() ?? pickup?.Get<CampResProp>()?.GetItemName();
            if (name != null && TemplateHelper.GetItemDataByName(name) is { } item)
                Items.AddItem(new ItemDTO(item.id, 1, BehaviorTypeConstVal.OPT_BALANCE));
        }
    }

    /// <summary>Logs stages whose waves are missing or have wrong monsters.</summary>
    public static void CheckWaves()
    {
        foreach (var stage in TemplateHelper.PassData.items)
        foreach (int waveId in stage.waveID)
        foreach (string fault in WaveFaults(stage.id, waveId))
            Log.Error(fault);
        Log.Info("=============ok nor error===========");
    }

    static IEnumerable<string> WaveFaults(int passId, int waveId)
    {
        if (TemplateHelper.WaveData.Get(waveId) is not { } wave)
            return [$"PassData {passId} 的  waveData {waveId}不存在 "];
        int counts = wave.enemyNum.Length;
        if (counts == 0)
            return [$"waveData {waveId}配置错误 ememy count 未配置"];
        if (counts > 1 && counts != wave.enemyID.Length)
            return [$"waveData {waveId}配置错误 ememy count 不等于 ememyId count"];
        var unknown = wave.enemyID.Where(monster => counts > 1 && TemplateHelper.MosterData.Get(monster) == null);
        var faults = unknown.Select(monster => $"waveData {waveId}  EnemyId {monster} does not exist!");
        return wave.enemyNum.Sum() == 0 ? faults.Append($"waveData {waveId}  Enemy 数量为0  !") : faults;
    }
}
