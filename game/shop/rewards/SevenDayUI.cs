/*
 * Finds today's row among the login quests, shows its week and grants rewards through the quest
 * manager. FreshWeek draws the page and runs again after a claim made while the window lives, so
 * the cells, the buttons and m_Cur follow the new quest states. The search for today also reports
 * untaken earlier days as missed, so even asking IsWaiting can change quest data.
 */
namespace Vornic;

/// <summary>
/// The daily login rewards, a week per page. The player takes today's reward by a button, or twice as much for an advertisement. Weapons are granted
/// by themselves. Rewards of missed days are lost.
/// </summary>
[AsksForTips(3037)]
[AsksForTips(3049, Places = 1)]
public sealed class SevenDayUI : BaseUi
{
    const int NothingTip = 3037,
        Week = 7;

    public Button m_Btn1 = null!,
        m_NormalBtn = null!,
        m_AdBtn = null!;
    public SevenDayUI_day m_day1 = null!,
        m_day2 = null!,
        m_day3 = null!,
        m_day4 = null!,
        m_day5 = null!,
        m_day6 = null!,
        m_day7 = null!;

    public Node m_later = null!;

    SevenDayUI_day m_Cur = null!;

    static QuestMgr Quests => SystemMgr.Current.m_QuestMgr;
    static List<QuestItem> Rows => TemplateHelper.QuestTypeMapData[QuestConst.TYPE_LOGIN];

    protected override void InitOnceInfo()
    {
        m_NormalBtn.AddClickListener(OnNormal);
        m_AdBtn.AddClickListener(WatchADs);
        m_Btn1.AddClickListener(TouchClose);
    }

    public override void Init(object? arg) => FreshWeek();

    /// <summary>The position of today's reward in the list. Marks untaken rewards of earlier days as missed.</summary>
    static int GetShowIndex()
    {
        var rows = Rows;
        for (int i = 0; i < rows.Count; i++)
        {
            var quest = Quests.GetQuestItemDTO(rows[i].quest_id);
            // Today is the first row whose progress equals its own condition value. A row without
            // a quest record is passed over.
            if (quest?.cur == rows[i].condition[1])
                return i;
            if (quest?.state == QuestStateConstVal.CAN_RECEIVE)
                Quests.MissQuestReceive(quest.id);
        }
        // If no row matches, the last one stands for today, so the last page is shown.
        return rows.Count - 1;
    }

    /// <summary>Whether today's reward waits for a tap.</summary>
    public static bool IsWaiting => StateOf(Rows[GetShowIndex()]) == QuestStateConstVal.CAN_RECEIVE;

    void FreshWeek()
    {
        // Integer division finds the page: position 9 gives first 7, so the cells show days 8 to
        // 14 and the third is today. The list must hold whole weeks, because seven rows are read
        // from there.
        int today = GetShowIndex(),
            first = today / Week * Week;
        SevenDayUI_day[] days = [m_day1, m_day2, m_day3, m_day4, m_day5, m_day6, m_day7];
        for (int i = 0; i < Week; i++)
        {
            var row = Rows[first + i];
            var item = TemplateHelper.ItemData.Get((int)row.award[0])!;
            // Weapons are granted before the cell is drawn, so that Show gets the quest's record
            // as it is after the grant.
            if (Prize.IsWeapon(item) && StateOf(row) == QuestStateConstVal.CAN_RECEIVE)
                Quests.ReceiveQuest(row.quest_id, 1, BehaviorTypeConstVal.OPT_SEVEN_DAY_LOGIN);
            days[i].Show(first + i + 1, item, row.award[1], Quests.GetQuestItemDTO(row.quest_id), first + i == today);
        }
        m_Cur = days[today - first];
        // The state is read after the loop, because a weapon due today may just have been granted
        // there.
        m_NormalBtn.IsClickable = m_AdBtn.IsClickable = StateOf(Rows[today]) == QuestStateConstVal.CAN_RECEIVE;
        m_later.Active = !m_NormalBtn.IsClickable && today + 1 < Rows.Count;
    }

    /// <summary>
    /// A row without a quest record counts as unfinished, so it can't be claimed.
    /// </summary>
    static int StateOf(QuestItem row) => Quests.GetQuestItemDTO(row.quest_id)?.state ?? QuestStateConstVal.UNFINISH;

    void OnNormal() => OnReceiveWeek(1);

    void WatchADs()
    {
        // Checked first, so that the player doesn't watch an advertisement for nothing.
        // OnReceiveWeek checks again, because the reward may be gone when it ends.
        if (Quests.GetShouldReceiveId4SevenDay() == 0)
            Events.ShowGameTipsByID.Send(NothingTip);
        else
            AdOffer.WatchFor(() => OnReceiveWeek(2));
    }

    void OnReceiveWeek(int times)
    {
        if (Quests.GetShouldReceiveId4SevenDay() is var quest && quest == 0)
        {
            Events.ShowGameTipsByID.Send(NothingTip);
            return;
        }
        // The window may be destroyed during the advertisement. The reward is still granted, but
        // without a start position and without touching the cells.
        if (!this.IsAlive())
        {
            Quests.ReceiveQuest(quest, times, BehaviorTypeConstVal.OPT_SEVEN_DAY_LOGIN);
            return;
        }
        Quests.ReceiveQuest(quest, times, BehaviorTypeConstVal.OPT_SEVEN_DAY_LOGIN, m_Cur.Node.Position);
        FreshWeek();
        m_Cur.Pop();
    }

    public override void TouchClose()
    {
        base.TouchClose();
        Events.UIFresh.Send();
    }
}

public sealed class SevenDayUI_day : UIView
{
    const int DayTip = 3049;

    public Text m_day = null!,
        m_Num = null!;
    public Image m_reward = null!,
        m_rewardGun = null!,
        m_quality = null!;
    public Node m_gunPlate = null!,
        m_effect = null!,
        m_getMask = null!,
        check = null!,
        m_current = null!;

    public void Show(int number, ItemItem item, double amount, QuestItemDTO? quest, bool today)
    {
        bool weapon = Prize.IsWeapon(item),
            over = quest?.state == QuestStateConstVal.RECEIVED;
        m_day.Content = TemplateHelper.GetTipsInCurLanguage(DayTip, number);
        m_rewardGun.Node.Active = m_quality.Node.Active = m_gunPlate.Active = weapon;
        m_reward.Node.Active = m_Num.Node.Active = !weapon;
        AssetHelper.SetSpriteByName(weapon ? m_rewardGun : m_reward, item.image_grow);
        m_Num.Content = UiTools.FormateMoneyUP(amount);
        if (weapon)
            AssetHelper.SetSpriteByName(m_quality, Prize.Stand(item));
        // Show runs again on the same cell after a claim, so old lights must go or they would pile
        // up.
        foreach (var light in m_effect.Children)
            light.Destroy();
        if (weapon && !over)
            Prize.Light(item, m_effect);
        m_getMask.Active = over;
        // This is also true without a quest record, so only a missed reward that isn't a weapon
        // loses the mark.
        check.Active = weapon || quest?.missed != true; // a weapon is the player's from its day on, whether he has opened this window or not
        m_current.Active = today;
    }

    public void Pop() => Tween.PunchScale(Node, .12f, .4f);
}
