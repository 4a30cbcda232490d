using System.Globalization;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Checks that what the menu announces is available, and that its "new" marks disappear after the player has looked.</summary>
sealed class PromiseCheck(Audit audit) : AuditCheck(audit)
{
    /// <summary>A mark that is still shown at the end of this many days in a row counts as one that never disappears.</summary>
    const int MostEvenings = 5;

    /// <summary>How many vehicle missions wait in the camp, if they aren't used up for the day.</summary>
    const int OfferedMissions = 2;

    readonly Dictionary<string, int> evenings = [];
    bool loginGiftWaits,
        weekIsOpen,
        mapIsOpen;

    public override void OnFrame()
    {
        CheckLoginGift();
        CheckMap();
        if (
            CampsiteUI.Shown is { m_MaxNpcNum.Node.ActiveInScene: true } camp
            && double.TryParse(camp.m_CurNpcNum.Content, CultureInfo.InvariantCulture, out double people)
            && double.TryParse(camp.m_MaxNpcNum.Content, CultureInfo.InvariantCulture, out double most)
            && people > most
        )
            Add("the camp shows more people than it can hold", $"{people}/{most}");
    }

    void CheckLoginGift()
    {
        bool wasOpen = weekIsOpen;
        var week = Windows.GetOpenPanelCompent<SevenDayUI>(Wndid.SevenDayPanel);
        weekIsOpen = week != null;
        if (weekIsOpen && !wasOpen && loginGiftWaits && !GivesWeaponToday && week!.m_NormalBtn is { IsClickable: false })
            Add("the login gifts' button calls, and there is nothing to take");
        if (!weekIsOpen)
            loginGiftWaits = Windows.GetOpenPanelCompent<MainUi>(Wndid.MainPanel) is { SevenDayBg.Active: true };
    }

    // A weapon is granted when the window opens, without a button.
    static bool GivesWeaponToday =>
        TemplateHelper
            .QuestTypeMapData[QuestConst.TYPE_LOGIN]
            .Exists(day =>
                Profile.m_QuestMgr.GetQuestItemDTO(day.quest_id)?.cur == day.condition[1] && Prize.IsWeapon(TemplateHelper.ItemData.Get((int)day.award[0])!)
            );

    // The stages' gifts are given only on the normal line.
    void CheckMap()
    {
        bool wasOpen = mapIsOpen;
        var map = Windows.GetOpenPanelCompent<LevelDetail>(Wndid.LevelDetail);
        mapIsOpen = map != null;
        if (mapIsOpen && !wasOpen && Profile.m_PassMgr.MainPassType == (int)PassType.HardPass && map!.Node.GetBelow<LevelDetail_gun>() != null)
            Add("the hard line's map promises weapons");
    }

    public override void OnDayEnd()
    {
        if (Windows.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel) is not { } frame)
            return;
        frame.UIFresh();
        Count("the arsenal's sign for something new", frame.m_weapon.m_Newbg.Active);

        var stages = Profile.m_PassMgr;
        if (
            Profile.m_CampNpcBhvrMgr.GetCampSystemOpen()
            && stages.FreshAndGetBranchPassCountByCamp() < Math.Min(OfferedMissions, stages.GetLeftEnterCarPassCount())
        )
            Add("no more vehicle missions come");
        if (SkillRaise.IsRationed && SkillRaise.NextRation > BaseAttrMgr.LastLevel)
            Add("the skills wait for a level that the hero can't reach");
    }

    void Count(string mark, bool isShown)
    {
        evenings[mark] = isShown ? evenings.GetValueOrDefault(mark) + 1 : 0;
        if (evenings[mark] == MostEvenings)
            Add($"{mark} never goes out");
    }
}
