/*
 * Connects the buttons, lists and sliders of the developer panel to DevCommands, and reports many
 * of the results as tips. InitOnceInfo fills the lists and adds the click handlers, section by
 * section; after that the code runs only from clicks and from the end of a dialogue. The handlers
 * read the lists back through their captions, so the text of an option is also the data that a
 * handler looks up or parses. The only state kept here between clicks is m_PlotIndex and whether
 * AdLog is shown.
 */
using System.Globalization;

namespace Vornic;

/// <summary>The developer panel. Its controls call the <see cref="DevCommands"/> and show their results.</summary>
public sealed class DebugUI : BaseUi
{
    /// <summary>
    /// Floats of this size lie 8388608 apart, so very large amounts are not exact to the unit.
    /// </summary>
    const float MostItems = 1e14f;
    const string WeaponAdded = "成功添加武器";

    public Button m_Btn1 = null!;
    public Dropdown m_ItemDropdown = null!;
    public InputSlider m_ItemNumSlider = null!;
    public Button m_ItemBtn = null!,
        m_ItemReduceBtn = null!,
        m_CoinBtn = null!,
        m_ItemWpn = null!,
        m_ItemPet = null!,
        m_ItemSubWpn = null!;
    public Button m_OnLineReward1 = null!,
        m_OnLineReward3 = null!,
        m_Skill = null!,
        m_FirstPurchase = null!;

    /// <summary>The list from which a monster for all waves is chosen.</summary>
    public Dropdown m_PassDropdown = null!;
    public Dropdown m_PassCarDropdown = null!,
        m_PassBreakOutDropdown = null!;
    public InputSlider m_PassNumSlider = null!;
    public Button m_MonsterBtn = null!,
        m_PassBtn = null!,
        m_PassCarBtn = null!,
        m_PassBreakOutBtn = null!,
        m_JS1 = null!,
        m_JS3 = null!,
        m_PassCheck = null!,
        m_MResetBranck = null!;

    public Button m_MCampStep1 = null!,
        m_MCampStep2 = null!,
        m_MCampStep3 = null!,
        m_MCampStep4 = null!,
        m_MCampStep5 = null!,
        m_MResetCampGuid = null!,
        m_CampAddOnLineTime = null!;

    public Dropdown m_DialogueDropdown = null!;
    public InputSlider m_VibeDurSlider = null!,
        m_VibeAmpSlider = null!;
    public Button m_DialogueBtn = null!,
        m_PlotBtn = null!,
        m_VibeBtn = null!,
        m_BtnAdLog = null!;
    public Node AdLog = null!;

    /// <summary>
    /// Position in the dialogue table of the next one that ShowPlot will show.
    /// </summary>
    int m_PlotIndex;

    /// <summary>
    /// Taking a FormattableString lets the numbers be written the same way under every system
    /// culture. A plain string does not convert to it, which is why constants are passed as
    /// $"{WeaponAdded}".
    /// </summary>
    static void Tip(FormattableString words) => Events.ShowGameTipsByStr.Send(words.ToString(CultureInfo.InvariantCulture));

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        InitItems();
        InitStages();
        InitCamp();
        InitDevice();
    }

    // ---- items ----

    void InitItems()
    {
        // Offers just the items whose showtype has a strategy. The options are names, and AddItem
        // and ReduceItem search for the item by name again, so the names need to be unique.
        m_ItemDropdown.AddOptions(
            TemplateHelper.ItemData.items.Where(item => GameItemFactory.GetInstance().HasStrategy(item.showtype)).Select(item => item.name)
        );
        m_ItemNumSlider.slider.Max = MostItems;
        m_ItemBtn.AddClickListener(AddItem);
        m_ItemReduceBtn.AddClickListener(ReduceItem);
        m_CoinBtn.AddClickListener(DevCommands.MakeRich);
        m_ItemWpn.AddClickListener(() => UnlockAll(ItemTypeConstVal.BASE_MAIN_WEAPON));
        m_ItemPet.AddClickListener(() => UnlockAll(ItemTypeConstVal.PET));
        m_ItemSubWpn.AddClickListener(() => UnlockAll(ItemTypeConstVal.SUB_WEAPON));
        m_OnLineReward1.AddClickListener(() => DevCommands.GrantSupply(1));
        m_OnLineReward3.AddClickListener(() => DevCommands.GrantSupply(3));
        m_Skill.AddClickListener(() => DevCommands.RaiseRandomSkill());
        m_FirstPurchase.AddClickListener(DevCommands.MarkFirstPurchase);
    }

    /// <summary>
    /// Weapons are unlocked and ignore the amount; other items need a readable amount. If the
    /// unlock, the reading or the grant fails, no tip is sent from here.
    /// </summary>
    void AddItem()
    {
        string name = m_ItemDropdown.Caption;
        if (TemplateHelper.GetItemDataByName(name) is not { } item)
            Tip($"不支持添加\"{name}\"");
        else if (DevCommands.IsWeapon(item))
        {
            if (DevCommands.Unlock(name))
                Tip($"{WeaponAdded}");
        }
        else if (m_ItemNumSlider.Read() is { } amount && DevCommands.Grant(item.id, amount))
            Tip($"成功添加{amount}个\"{name}\"");
    }

    void ReduceItem()
    {
        string name = m_ItemDropdown.Caption;
        // The double negation matches both a name without an item and an item of showtype NPC, so
        // both are refused before the amount is read.
        if (TemplateHelper.GetItemDataByName(name) is not { showtype: not ItemTypeConstVal.NPC } item)
            Tip($"不支持扣除\"{name}\"");
        else if (m_ItemNumSlider.Read() is not { } amount)
            return;
        else if (DevCommands.Remove(item.id, amount))
            Tip($"成功扣除{amount}个\"{name}\"");
        else
            Tip($"\"{name}\"数量不足");
    }

    static void UnlockAll(int itemType)
    {
        // Sends one tip for each unlocked item: a result of 3 gives three tips, 0 gives none.
        for (int unlocked = DevCommands.UnlockAll(itemType); unlocked > 0; unlocked--)
            Tip($"{WeaponAdded}");
    }

    // ---- stages ----

    void InitStages()
    {
        // The lowest stage is one above INIT_PASS_ID: with 1000 there, the slider starts at 1001.
        // The limits are set before the value, so the current stage is placed in the final range.
        var stages = m_PassNumSlider.slider;
        (stages.Max, stages.Min) = (TemplateHelper.m_MaxNormalId, Config.Int(ConfigKey.INIT_PASS_ID) + 1);
        stages.Value = SystemMgr.Current.m_PassMgr.GetCurPassId();
        m_PassCarDropdown.AddOptions(StagesOf(PassType.CarPass));
        m_PassBreakOutDropdown.AddOptions(StagesOf(PassType.CampPass, PassType.BranckPass, PassType.HardPass, PassType.Challenge));

        // The first option, which is the template's, resets this.
        var monsters = TemplateHelper.MosterData.items.ToList();
        // ForceMonster parses the part before the first dot, so the tag has to stay in front.
        m_PassDropdown.AddOptions(monsters.Select(monster => $"{monster.tag}.{monster.name}"));
        // FindLastIndex gives -1 if no monster has the tag, which becomes option 0; the monster at
        // index 4 becomes option 5, behind the template's own.
        m_PassDropdown.Value = monsters.FindLastIndex(monster => monster.tag == DebugMgr.GetInstance().MonsterId) + 1;

        m_MonsterBtn.AddClickListener(ForceMonster);
        m_PassBtn.AddClickListener(SetStage);
        m_PassCarBtn.AddClickListener(() => StartStage(m_PassCarDropdown));
        m_PassBreakOutBtn.AddClickListener(() => StartStage(m_PassBreakOutDropdown));
        m_JS1.AddClickListener(() => DevCommands.Settle(1));
        m_JS3.AddClickListener(() => DevCommands.Settle(3));
        m_PassCheck.AddClickListener(DevCommands.CheckWaves);
        m_MResetBranck.AddClickListener(DevCommands.ResetBranches);
    }

    /// <summary>
    /// The options are bare ids because StartStage parses the whole caption as a number.
    /// </summary>
    static IEnumerable<string> StagesOf(params PassType[] kinds) =>
        TemplateHelper.PassData.items.Where(stage => kinds.Contains((PassType)stage.passType)).Select(stage => $"{stage.id}");

    /// <summary>
    /// A caption such as "12.name" gives 12. One without a leading number, such as a plain word in
    /// the first option, sends 0 and shows no tip.
    /// </summary>
    void ForceMonster()
    {
        string number = m_PassDropdown.Caption.Split('.')[0];
        if (!Parse.IsInt(number))
            DevCommands.ForceMonster(0);
        else if (DevCommands.ForceMonster(Parse.Int(number)))
            Tip($"成功设置所有关卡的怪都为{m_PassDropdown.Caption}");
    }

    /// <summary>
    /// The cast drops the fraction, so 12.9 sets stage 12, and the tip names the same number.
    /// </summary>
    void SetStage()
    {
        if (m_PassNumSlider.Read() is not { } number)
            return;
        if (DevCommands.SetStage((int)number))
            Tip($"成功设置当前关卡为{(int)number}");
        else
            Tip($"{InputSlider.OutOfRange}");
    }

    static void StartStage(Dropdown stages)
    {
        if (Parse.IsInt(stages.Caption))
            DevCommands.StartStage(Parse.Int(stages.Caption));
    }

    // ---- the camp ----

    void InitCamp()
    {
        Button[] steps = [m_MCampStep1, m_MCampStep2, m_MCampStep3, m_MCampStep4, m_MCampStep5];
        // Index counts from 0 and the steps from 1. Each round has its own index variable, so
        // every handler keeps the number of its button.
        foreach (var (index, button) in steps.Index())
            button.AddClickListener(() => DevCommands.GrantTutorialSurvivors(index + 1));
        m_MResetCampGuid.AddClickListener(DevCommands.ResetCampTutorial);
        m_CampAddOnLineTime.AddClickListener(() => DevCommands.AddCampTime());
    }

    // ---- dialogues and the device ----

    void InitDevice()
    {
        m_DialogueDropdown.AddOptions(TemplateHelper.DialogueConfig.items.Select(dialogue => $"{dialogue.id}"));
        // The empty action replaces a ShowPlot left from the plot button, so a single dialogue
        // does not lead on to others.
        m_DialogueBtn.AddClickListener(() => ShowDialogue(m_DialogueDropdown.Caption, () => { }));
        m_PlotBtn.AddClickListener(() =>
        {
            m_PlotIndex = 0;
            ShowPlot();
        });
        m_VibeBtn.AddClickListener(Vibrate);
        m_BtnAdLog.AddClickListener(ToggleAdLog);
        AdLog.Active = false;
    }

    /// <summary>
    /// The window is shown before its component is asked for. If there is no component, the action
    /// is not stored, and a running plot ends there.
    /// </summary>
    static void ShowDialogue(string id, Action then)
    {
        UIManager.Instance.Show(Wndid.DialogueUI, id);
        UIManager.Instance.GetUICompent<DialogueUI>(Wndid.DialogueUI)?.m_Action = then;
    }

    /// <summary>Shows all dialogues of Dialogue.csv, one after the other.</summary>
    public void ShowPlot()
    {
        // Past the last row this gives null, which ends the chain: with three dialogues, index 3
        // stops it.
        if (TemplateHelper.DialogueConfig.items.ElementAtOrDefault(m_PlotIndex) is not { } dialogue)
            return;
        // Moves on before the dialogue is shown, so that the callback finds the next one and not
        // the same again.
        m_PlotIndex++;
        ShowDialogue($"{dialogue.id}", ShowPlot);
    }

    void Vibrate()
    {
        // Seconds become milliseconds, so 0.25 gives 250. The amplitude has to lie within 0 to 255
        // to survive the cast to a byte.
        if (m_VibeDurSlider.Read() is { } seconds && m_VibeAmpSlider.Read() is { } amplitude)
            AudioManager.Instance.Vibrate((long)(seconds * 1000), (byte)amplitude);
    }

    void ToggleAdLog()
    {
        AdLog.Active = !AdLog.Active;
        // The log is read only at the moment of opening; later entries appear after closing and
        // opening it again.
        if (AdLog.Active)
            AdLog.GetBelow<Text>()!.Content = $"{General.adManager.LogBd}";
    }
}
