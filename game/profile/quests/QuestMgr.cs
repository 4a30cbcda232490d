namespace Vornic.DataMgr;

/// <summary>Quests and their progress, grouped by kind. Some kinds are reset every day.</summary>
[AsksForTips(3036)]
public class QuestMgr : BaseDataMgr<Dictionary<string, QuestDTO>>
{
    const int NotReadyTip = 3036;

    public QuestMgr() => OnInit();

    public override void OnInit()
    {
        Init("quest");
        m_Data ??= [];
    }

    static List<QuestItem> Rows(int type) => TemplateHelper.QuestTypeMapData.GetValueOrDefault(type) ?? [];

    protected override void Mend(Dictionary<string, QuestDTO> record)
    {
        foreach (var group in record.Values)
            Mending.Day(ref group.lastMills);
    }

    public void AfterInit()
    {
        var daily = Config.Ints(ConfigKey.QUEST_TYPE_FRESH_DAY);
        double today = Calendar.Today;
        for (int type = 1; type <= daily.Length; type++)
        {
            if (!m_Data.TryGetValue($"{type}", out var group))
                m_Data[$"{type}"] = group = new(type) { lastMills = today };
            bool startsOver = daily[type - 1] >= 1 && Calendar.DaysSince(ref group.lastMills) > 0;
            if (startsOver)
                group.lastMills = today;
            foreach (var row in Rows(type))
            {
                if (!group.questItemDTOMap.TryGetValue($"{row.quest_id}", out var quest))
                    group.questItemDTOMap[$"{row.quest_id}"] = Begin(row);
                else if (startsOver)
                    (quest.cur, quest.state, quest.missed) = (0, QuestStateConstVal.UNFINISH, false);
            }
        }
        SaveData();
    }

    static QuestItemDTO Begin(QuestItem row)
    {
        double now = FilterFactory.m_Instance.GetDefault(row.condition);
        return new(row.quest_id, now) { state = now >= row.condition[^1] ? QuestStateConstVal.CAN_RECEIVE : QuestStateConstVal.UNFINISH };
    }

    public QuestDTO? GetQuestTypeDTO(int type) => m_Data.GetValueOrDefault($"{type}");

    public QuestItemDTO? GetQuestItemDTO(int questId) => TemplateHelper.QuestData.Get(questId) is { } row ? Find(row) : null;

    QuestItemDTO? Find(QuestItem row) => GetQuestTypeDTO(row.type)?.questItemDTOMap.GetValueOrDefault($"{row.quest_id}");

    bool IsReady(QuestItem row) => Find(row)?.state == QuestStateConstVal.CAN_RECEIVE;

    /// <summary>Updates all quests with a kind of condition whose value has changed.</summary>
    public void QuestChange(float conditionType, float param)
    {
        bool moved = false;
        foreach (var row in TemplateHelper.ConditionTypeQuestMapData.GetValueOrDefault((int)conditionType) ?? [])
            moved |= FilterFactory.m_Instance.FilterQuest(row.condition, [row.quest_id, param]);
        if (moved)
            SaveData();
    }

    // ---- rewards ----

    static ItemItem? AwardItem(QuestItem row) => TemplateHelper.ItemData.Get((int)MathF.Round(row.award[0]));

    static bool GivesWeapon(QuestItem row) => AwardItem(row) is { } item && ItemTypeConstVal.isWeapon(item.showtype);

    /// <summary>Claims the reward of a finished quest. The amount is multiplied by <paramref name="times"/>.</summary>
    public bool ReceiveQuest(int questId, int times, int behaviorType) => Receive(questId, times, behaviorType, null);

    /// <summary>Claims the reward of a finished quest, and shows it flying from a position to the counters.</summary>
    public bool ReceiveQuest(int questId, int times, int behaviorType, Vector3 position) => Receive(questId, times, behaviorType, position);

    bool Receive(int questId, int times, int behaviorType, Vector3? position)
    {
        if (TemplateHelper.QuestData.Get(questId) is not { } row || !IsReady(row) || AwardItem(row) is not { } item)
        {
            Events.ShowGameTipsByID.Send(NotReadyTip);
            return false;
        }
        ItemDTO award = new(item.id, row.award[1] * times, behaviorType) { paramStr1 = $"{questId}", paramStr2 = $"{times}" };
        Find(row)!.state = QuestStateConstVal.RECEIVED;
        if (position is { } place && !GivesWeapon(row))
            Events.ShowRewardGetEffect.Send(award.itemId, award.num, place);
        GameItemFactory.GetInstance().AddItem(award);
        SaveData();
        return true;
    }

    /// <summary>Marks a reward as received without granting it.</summary>
    public bool MissQuestReceive(int questId)
    {
        if (GetQuestItemDTO(questId) is not { state: QuestStateConstVal.CAN_RECEIVE } quest)
            return false;
        (quest.state, quest.missed) = (QuestStateConstVal.RECEIVED, true);
        SaveData();
        return true;
    }

    QuestItem? LoginWeapon => Rows(QuestConst.TYPE_LOGIN).Find(row => GivesWeapon(row) && IsReady(row));

    /// <summary>True if a weapon is waiting as a login reward.</summary>
    public bool HasLoginWeapon => LoginWeapon != null;

    /// <summary>Shows a weapon that is a login reward: first the window with the seven days, then the weapon. Returns whether there was one.</summary>
    public bool CheckLoginWeaponAward()
    {
        if (LoginWeapon is not { } quest)
            return false;
        var windows = UIManager.Instance;
        windows.Show(Wndid.SevenDayPanel);
        var week = windows.GetPanelCompent(Wndid.SevenDayPanel)!;
        General.mg.gGameCtrl.AddGlobalTouchMask(week);
        week.Node.After(
            .8f,
            Clock.Unpaused,
            () =>
            {
                General.mg.gGameCtrl.RemoveGlobalTouchMask(week);
                windows.Show(Wndid.NextDayWeaponUi, AwardItem(quest));
                windows.GetUICompent<NextDayWeapon>(Wndid.NextDayWeaponUi)?.ChangeInfo4SevenDay();
            }
        );
        return true;
    }

    /// <summary>The first login reward that can be claimed, or 0. Weapons before it in the list are claimed at once.</summary>
    public int GetShouldReceiveId4SevenDay() => FirstReady(QuestConst.TYPE_LOGIN, BehaviorTypeConstVal.OPT_SEVEN_DAY_LOGIN)?.quest_id ?? 0;

    /// <summary>The first reward of a stage that can be claimed, or null.</summary>
    public QuestItemDTO? GetLevelDetailQuest() => FirstReady(QuestConst.TYPE_LEVEL_DETAIL, BehaviorTypeConstVal.OPT_LEVEL_DETAIL) is { } row ? Find(row) : null;

    QuestItem? FirstReady(int type, int behaviorType)
    {
        foreach (var row in Rows(type))
        {
            if (!IsReady(row) || AwardItem(row) == null)
                continue;
            if (!GivesWeapon(row))
                return row;
            ReceiveQuest(row.quest_id, 1, behaviorType);
        }
        return null;
    }

    public QuestItemDTO? GetNextLevelDetailQuest() =>
        Rows(QuestConst.TYPE_LEVEL_DETAIL).Select(Find).FirstOrDefault(quest => quest?.state == QuestStateConstVal.UNFINISH);
}
