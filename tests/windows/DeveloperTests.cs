/*
 * Tests the developer's tools, both through the debug panel and through direct calls to
 * DevCommands. OpenPanel goes through ToMenu, which also collects three kinds of tips as text, so
 * a test can compare exactly what the player was told. Choose and Tap work the panel with a
 * finger, so the panel must be open before them. Tests that need no panel call ToMenu and then the
 * commands themselves.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

public class DeveloperTests : RunningGame
{
    readonly List<string> tips = [];

    static SystemMgr Profile => SystemMgr.Current;
    static DebugUI Panel => UIManager.Instance.GetOpenPanelCompent<DebugUI>(Wndid.DebugPanel)!;
    static double Gold => Profile.m_AttrMgr.GetGold();

    public override void Dispose()
    {
        // Zero switches the forced monster off, so that it can't turn up in a later test.
        DevCommands.ForceMonster(0);
        base.Dispose();
    }

    void ToMenu(bool developer)
    {
        StartPastLogo(developer);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Seconds(1);
        // Listening starts once the menu is up, so tips from the start of the game are left out. A
        // tip with a parameter is noted as its id, a space and the parameter.
        Events.ShowGameTipsByStr.Listen(tips.Add);
        Events.ShowGameTipsByID.Listen(id => tips.Add($"{id}"));
        Events.ShowGameTipsByIDAndParam.Listen((id, param) => tips.Add($"{id} {param}"));
    }

    void OpenPanel()
    {
        ToMenu(developer: true);
        UIManager.Instance.Show(Wndid.DebugPanel);
        Seconds(1);
    }

    void Tap(Node widget)
    {
        // The finger goes down and up within one frame; the steps after it let the widget react
        // and lists settle.
        Input.PutFinger(0, Widgets.GetCenterOnScreen(widget));
        Input.LiftFinger(0);
        Steps(12);
    }

    void Choose(Dropdown dropdown, string option)
    {
        Tap(dropdown.Node);
        // Takes the first option whose label starts with the text, so a prefix such as "2003."
        // must be distinct enough. The list has to be scrolled before the tap, because the tap
        // goes to where the cell is on the screen.
        var cell = dropdown.List.Node.GetAll<DropdownList_option>().First(cell => cell.label.Content.StartsWith(option));
        dropdown.List.options.ScrollTo(cell.Node);
        Tap(cell.Node);
    }

    static string NameOf(int itemId) => TemplateHelper.ItemData.Get(itemId)!.name;

    /// <summary>
    /// Tries both ways to the panel, the button in the settings and the one in the main menu. The
    /// settings are closed in between so that they don't lie over the second button.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void OnlyADeveloperFindsTheWay(bool developer)
    {
        ToMenu(developer);
        UIManager.Instance.Show(Wndid.GameConfigPanel);
        Seconds(1);
        Tap(UIManager.Instance.GetUICompent<GameConfigUI>(Wndid.GameConfigPanel)!.BtnGm.Node);
        UIManager.Instance.CloseUI(Wndid.GameConfigPanel);
        Tap(UIManager.Instance.GetUICompent<MainUi>(Wndid.MainPanel)!.DebugBtn.Node);
        Assert.Equal(developer, UIManager.Instance.CheckPanelExit(Wndid.DebugPanel));
    }

    [Fact]
    public void ItemsComeAndGoByTheTypedAmount()
    {
        OpenPanel();
        string gold = NameOf(SpecialItemIdConstVal.GOLD);
        Choose(Panel.m_ItemDropdown, gold);
        Panel.m_ItemNumSlider.input.Content = "8";
        Tap(Panel.m_ItemBtn.Node);
        Panel.m_ItemNumSlider.input.Content = "5";
        Tap(Panel.m_ItemReduceBtn.Node);
        // Of 8 pieces 5 were taken, so 3 are left. A second 5 is more than that and must be
        // refused as a whole, not cut down to 3.
        Tap(Panel.m_ItemReduceBtn.Node);
        Choose(Panel.m_ItemDropdown, "Npc_boy");
        Tap(Panel.m_ItemReduceBtn.Node);
        Choose(Panel.m_ItemDropdown, "weapon_rpg");
        Tap(Panel.m_ItemBtn.Node);
        // The gun is owned by now, so the second tap adds no tip to the list below and its open
        // state stays 1.
        Tap(Panel.m_ItemBtn.Node);
        Assert.Equal([$"成功添加8个\"{gold}\"", $"成功扣除5个\"{gold}\"", $"\"{gold}\"数量不足", "不支持扣除\"Npc_boy\"", "成功添加武器"], tips);
        Assert.Equal((3, 1), (Gold, Profile.m_WeaponMgr.GetWeaponOpenState("weapon_rpg")));
    }

    [Fact]
    public void NonsenseGetsATipAndChangesNothing()
    {
        OpenPanel();
        Choose(Panel.m_ItemDropdown, NameOf(SpecialItemIdConstVal.GOLD));
        // Covers empty text, words, a non-number, a negative, a fraction and two numbers that are
        // too big, each in both fields. Every try must give just the one tip, and in the end gold
        // and stage are as they were.
        foreach (string nonsense in (string[])["", "abc", "NaN", "-3", "1.5", "1e30", "999999999999999999"])
        foreach (var (field, button) in new[] { (Panel.m_ItemNumSlider, Panel.m_ItemBtn), (Panel.m_PassNumSlider, Panel.m_PassBtn) })
        {
            field.input.Content = nonsense;
            tips.Clear();
            Tap(button.Node);
            Assert.Equal([InputSlider.OutOfRange], tips);
        }
        Assert.Equal((0, 100001), (Gold, Profile.m_PassMgr.GetCurPassId()));
    }

    [Theory, InlineData(1), InlineData(0)]
    public void TheDeviceShakesAsAskedUnlessThatIsOff(int vibe)
    {
        OpenPanel();
        AudioManager.Instance.vibe = vibe;
        List<(long, byte)> shakes = [];
        // A named function, so that the very same handler can be taken off the event again.
        void Shake(long milliseconds, byte amplitude) => shakes.Add((milliseconds, amplitude));
        (Panel.m_VibeDurSlider.input.Content, Panel.m_VibeAmpSlider.input.Content) = ("1.5", "40");
        Device.VibrationRequested += Shake;
        Tap(Panel.m_VibeBtn.Node);
        Device.VibrationRequested -= Shake;
        // The duration is typed in seconds, so 1.5 arrives as 1500 milliseconds, while the
        // amplitude of 40 is passed on as it is. With vibration off no request may arrive.
        Assert.Equal(vibe == 1 ? [(1500, 40)] : [], shakes);
    }

    [Fact]
    public void TheMostOfEverythingCanBeGrantedAndPlayedWith()
    {
        ToMenu(developer: true);
        // Huge amounts of every item must not break a menu page or a fight. Most of the steps
        // below have no assertion of their own: they pass if nothing throws.
        foreach (var item in TemplateHelper.ItemData.items)
            DevCommands.Grant(item.id, 1e14);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        for (int page = 0; page < CommonUI.Pages.Length; page++)
        {
            Events.CommonUIIndexChange.Send(page);
            Steps(5);
        }
        Assert.True(Profile.m_WeaponMgr.SetCurMainWeapon("weapon_rpg"));
        Assert.True(DevCommands.StartStage(100002));
        Seconds(3);
    }

    [Fact]
    public void AForcedMonsterFillsTheWavesUntilItIsSwitchedOff()
    {
        OpenPanel();
        Choose(Panel.m_PassDropdown, "2003.");
        Tap(Panel.m_MonsterBtn.Node);
        DevCommands.StartStage(100001);
        Seconds(5);
        // Comparing the distinct ids with a single one also fails when the waves are still empty.
        Assert.Equal(
            [2003],
            General.mg.CurScene.GetWaveMgr()!.m_Wave.Values.SelectMany(wave => wave.GetMonsters()).Select(monster => monster.m_MonsterId).Distinct()
        );
        General.mg.gGameCtrl.ChangeToMainScene(false);
        UIManager.Instance.Show(Wndid.DebugPanel);
        Seconds(1);
        // The panel was opened anew, so the caption shows that it reads the monster still in
        // force.
        Assert.StartsWith("2003.", Panel.m_PassDropdown.Caption);
        Choose(Panel.m_PassDropdown, "—");
        Tap(Panel.m_MonsterBtn.Node);
        Assert.Equal(0, DebugMgr.GetInstance().MonsterId);
    }

    [Fact]
    public void SettlingPaysAndWinsTheStageAndABranchThatIsDue()
    {
        ToMenu(developer: true);
        var passes = Profile.m_PassMgr;
        var branch = passes.GetBranchPassItem()!;
        // With this offset the branch's mainPassId comes to 1, which makes it due together with
        // the first stage.
        passes.m_Data.fBPOffset = 1 - branch.mainPassId;
        // Both stages are fetched before settling, because that moves the current one on from
        // 100001 to 100002.
        Data.PassItem[] both = [passes.GetPassItem()!, passes.GetPassItemById(branch.passId)!];
        DevCommands.Settle(3);
        Assert.True(Gold > 0);
        // The 3 given to Settle multiplies the gold of both stages, but not the experience checked
        // next.
        Assert.Equal(both.Sum(stage => (double)(stage.goldParam * stage.coinNum * 3)), Gold);
        Assert.Equal(both.Sum(stage => stage.levelEXP), Profile.m_AttrMgr.GetExp());
        Assert.Equal(100002, passes.GetCurPassId());
        Assert.True(passes.CheckBranchPassEnterd(branch.passId));
    }

    /// <summary>
    /// A null fault means that only the closing line is logged. In the third case one monster
    /// stands against two counts, and in the last the lengths agree but the count is zero.
    /// </summary>
    [Theory]
    [InlineData("1001;2003", "5;5", null)]
    [InlineData("1001", "", "配置错误 ememy count 未配置")]
    [InlineData("1001", "5;5", "配置错误 ememy count 不等于 ememyId count")]
    [InlineData("1001;77", "5;5", "  EnemyId 77 does not exist!")]
    [InlineData("1001", "0", "  Enemy 数量为0  !")]
    public void TheWaveCheckNamesWhatIsWrong(string monsters, string counts, string? fault)
    {
        ToMenu(developer: true);
        int wave = TemplateHelper.PassData.Get(100001)!.waveID[0];
        // Rewrites the first wave of stage 100001, so the fault expected below carries this wave's
        // number.
        ChangeTable("Wave", $"{wave}", ("enemyID", monsters), ("enemyNum", counts));
        List<string> lines = [];
        void Hear(string kind, string line) => lines.Add(line);
        Log.LineWritten += Hear;
        DevCommands.CheckWaves();
        Log.LineWritten -= Hear;
        // The last line is the summary and is checked separately. Repeats are dropped, as the same
        // fault may be logged more than once.
        Assert.Equal(fault == null ? [] : [$"waveData {wave}{fault}"], lines.SkipLast(1).Distinct());
        Assert.Contains("ok nor error", lines[^1]);
    }

    [Fact]
    public void RandomSkillsOpenInBlocksAndCostGold()
    {
        ToMenu(developer: true);
        int block = Config.Int(ConfigKey.LEVEL_SKILL_TIMES);
        // Grants just the experience for the first block of skills. The raise that follows
        // therefore fails for want of gold, not of level, and gives tip 3042.
        DevCommands.Grant(SpecialItemIdConstVal.EXP, TemplateHelper.HeroDataConfig.Get(block - 1)?.expRequire ?? 0);
        Assert.False(DevCommands.RaiseRandomSkill());
        DevCommands.Grant(SpecialItemIdConstVal.GOLD, 1e9);
        // Runs until a raise is refused. If a block were 5 skills, 5 raises would succeed and the
        // sixth would bring "3045 10", the level at which the next block opens.
        while (DevCommands.RaiseRandomSkill()) { }
        Assert.Equal(["3042", $"3045 {2 * block}"], tips);
        Assert.Equal(block, Profile.m_SkillMgr.m_Data.itemMap.Values.Sum(skill => skill.level));
        // Gold is left over, so it was the level that ended the loop.
        Assert.InRange(Gold, 1, 1e9 - 1);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void TheAssetTestComesOnlyWhenAskedFor(bool asked)
    {
        Game.Start(localDebug: asked);
        Seconds(6);
        // The pattern is also false when the component is missing, which is what the case without
        // the test expects. With the test on, the logo must still be there after six seconds.
        Assert.Equal(asked, General.gameRoot.GetBelow<AssetLoadTest>() is { Image1.Sprite: not null, Image2.Sprite: not null, Image3.Sprite: not null });
        Assert.Equal(asked, UIManager.Instance.CheckPanelExit(Wndid.LogoPanel));
    }
}
