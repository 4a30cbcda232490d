/*
 * Fills the main menu's strip of three stages, its chapter and its reward box, and picks the
 * buttons that start a fight. InitPassInfo does the whole strip and is run by UIFresh and on
 * PassTypeChange. Its last step, FreshEnterBtn, is also called alone when the energy changes or a
 * branch stage is put off. ShowOtherFights is run by Init instead. The stages are read from
 * PassMgr each time, and no copy is kept here.
 */
using System.Globalization;

namespace Vornic;

// The next stages and the buttons that start a fight.
public sealed partial class MainUi
{
    const float ThreeDigitsSize = 40;

    /// <summary>
    /// Config alone would mean this class's button of that name, so the static class needs its
    /// namespace.
    /// </summary>
    static Vector3 m_PassIconMaxScale => new(Vornic.Config.Floats(ConfigKey.PASS_ICON_MAX_SCALE));
    static Vector3 m_PassIconMinScale => new(Vornic.Config.Floats(ConfigKey.PASS_ICON_MIN_SCALE));

    /// <summary>Brings the strip of stages up to date.</summary>
    public void InitPassInfo()
    {
        int current = Passes.GetCurPassTypeId();
        // Decides which three stages the marks show. First is the stage of the first mark, and Lit
        // is the index of the mark to enlarge, so it must lie between 0 and 2.
        var strip = StageStrip.Of(current, Passes.GetMinPassId(), Passes.GetMaxPassId(), Passes.GetPassStep());
        StageMark[] marks = [pass1, pass2, pass3];
        for (int i = 0; i < marks.Length; i++)
        {
            marks[i].Show(Passes.GetPassItemById(strip.First + i), current);
            marks[i].Node.LocalScale = i == strip.Lit ? m_PassIconMaxScale : m_PassIconMinScale;
        }
        if (marks[strip.Lit] == pass2 && StageMark.Number(current) >= 100)
            pass2.num.FontSize = ThreeDigitsSize;
        (link1.FillAmount, link2.FillAmount) = (strip.Lit > 0 ? 1 : 0, strip.Lit > 1 ? 1 : 0);
        passProgress.FillAmount = strip.Part(current);
        levelBg.Node.Active = Passes.MainPassType == NormalLine;
        hardLevelBg.Node.Active = !levelBg.Node.Active;
        if (Passes.GetPassItem() is { } stage)
            ShowChapter(stage);
        ShowRewardBox(strip, current);
        FreshEnterBtn();
    }

    void ShowChapter(PassItem stage)
    {
        AssetHelper.SetSpriteByName(SceneImg, ChapterIcon(stage));
        if (TemplateHelper.SceneDate.Get(stage.sceneID) is { } scene)
            chapterName.Content = TemplateHelper.GetTipsInCurLanguage(ChapterTip, scene.sceneNum, TemplateHelper.GetTipsInCurLanguage(scene.sceneName));
    }

    /// <summary>The icon of a chapter. It has the number of the chapter's background picture.</summary>
    public static string ChapterIcon(PassItem stage) =>
        string.Format(ResPathDef.RESOURCE_LEVEL_DETAIL_ICON, string.Concat(stage.mainUIbg.Where(char.IsAsciiDigit)));

    // Shows the next reward for normal stages at its position in the chapter.
    void ShowRewardBox(in StageStrip strip, int current)
    {
        // condition[1] is relative to this id. If zero were 1000 and the conditions 5 and 10,
        // stage 1006 would get the quest for stage 1010. Find takes the first match, so the quests
        // have to be in ascending order.
        int zero = Vornic.Config.Int(ConfigKey.INIT_PASS_ID);
        var next =
            Passes.MainPassType != NormalLine
                ? null
                : TemplateHelper.QuestTypeMapData.GetValueOrDefault(QuestConst.TYPE_LEVEL_DETAIL)?.Find(quest => zero + (int)quest.condition[1] >= current);
        rewardBox.Active = next != null;
        if (next == null)
            return;
        // The offset is 0 at the middle of the bar. A part of .75 on a bar 400 wide gives 100.
        rewardBox.Area!.Offset = rewardBox.Area.Offset with { X = (strip.Part(zero + (int)next.condition[1]) - .5f) * passProgress.Area.ActualSize.X };
        AssetHelper.SetSpriteByName(boxIcon, next.awardIcon);
        if (Award(next) is { } item)
            (boxIcon.Area.Size, boxIcon.Area.Offset) = Prize.IsWeapon(item) ? (new Vector2(105), new Vector2(0, -51)) : (new(70), new(0, -53));
    }

    /// <summary>Shows the start button for the next stage: normal, hard or branch.</summary>
    public void FreshEnterBtn()
    {
        // A branch stage is only looked for on the normal line, so exactly one of the three start
        // buttons is shown.
        bool normal = Passes.MainPassType == NormalLine,
            branch = normal && Passes.GetBranchPassId() > 0;
        Btnstart.Node.Active = normal && !branch;
        Btnstartbranch.Node.Active = branch;
        BtnstartHard.Node.Active = !normal;
        (levelContent.Active, BranchLevel.Active) = (!branch, branch);
        if (branch)
            branchName.Content = TemplateHelper.GetTipsInCurLanguage(Passes.GetPassItemById(Passes.GetBranchPassId())!.missionName);
        foreach (var text in (Text[])[BtnstartCost, BtnstartHardCost, BtnstartbranchCost])
            StageEntry.ShowCost(text, branch ? ConfigKey.GAME_CONSUME_ITEMS : StageEntry.Cost);
    }

    // ---- fights ----

    /// <summary>Takes the price of the next stage and enters it.</summary>
    public void StartGame() =>
        StageEntry.Start(int.TryParse(InputFieldCmp.Content, NumberStyles.None, CultureInfo.InvariantCulture, out int typed) ? typed : 0);

    void EnterChallenge()
    {
        // Checked again on the tap, since the button was shown or hidden when the menu opened.
        if (Passes.GetLeftChallengeTimes() <= 0)
            return;
        int stage = Passes.GetNextChallengePassId();
        if (stage <= 0)
            Windows.Show(Wndid.FinishChanllegeUI);
        else
            StageEntry.EnterChallenge(stage);
    }

    // Shows only one of the two buttons: once the camp is unlocked the daily challenge comes first, before that the missions.
    void ShowOtherFights()
    {
        bool camp = Profile.m_CampNpcBhvrMgr.GetCampSystemOpen();
        int missions = Passes.FreshAndGetBranchPassCountByMainUi(),
            challenges = Passes.GetLeftChallengeTimes();
        if (missions <= 0 && camp)
            missions = Passes.FreshAndGetBranchPassCountByCamp();
        // With the camp open, 2 missions and 1 challenge show the challenge, and 2 missions
        // without a challenge show the mission. With the camp closed the missions win, and a
        // challenge is shown only if there are none.
        bool mission = missions > 0 && (!camp || challenges <= 0);
        BtnRandompass.Node.Active = mission;
        DayFightBtn.Node.Active = challenges > 0 && !mission;
        newNumBg.Active = camp;
        newNum.Content = $"{Passes.GetLeftEnterCarPassCount()}";
        ChallengeTimes.Content = $"{challenges}";
    }
}
