/*
 * Checks what a start does with saved records that are locked, damaged, spoiled or refused by the
 * disk. The constructor plays one run to an advanced profile, saves it, ends the host and puts an
 * ".old" copy beside each record. A test then changes files, mostly through Rewrite, and calls
 * Start, which opens a new run on the same folder. Outcomes are read from the menu, the failure
 * screen, the toasts and the files themselves. A host has to be disposed before files are compared
 * where the test must also catch what the end of a run writes.
 */
using System.Text.Json.Nodes;
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>Starts with files that are locked, incomplete or invalid, and in a folder that is in use or can't be written.</summary>
public class SaveTests : RunningGame
{
    const int Stage = 100004;
    const double Gold = 5001;

    static readonly string[] Records = ["weapon", "attr", "pass", "quest", "misc", "skill", "newbieGuide", "npc", "campGuid", "npcBehavior", "CampDrop"];
    public static TheoryData<string> EachRecord => new(Records);

    static SystemMgr Profile => SystemMgr.Current;
    static bool InMenu => Failure == null && UIManager.Instance.CheckPanelExit(Wndid.MainPanel);

    // An advanced player, so that every record has a file and a copy.
    public SaveTests()
    {
        Game.Start();
        Steps(2);
        Profile.AfterInit();
        DevCommands.SetStage(Stage);
        DevCommands.Grant(SpecialItemIdConstVal.GOLD, Gold);
        DevCommands.GrantTutorialSurvivors(1);
        Profile.m_CampGuidMgr.SetData(new() { curStep = CampNpcBehaviorMgr.DrstrangeGuidStep });
        Profile.m_NpcMgr.Fresh(true);
        Profile.m_NpcMgr.ShareOutDrops(3, rounds: 1);
        Profile.m_WeaponMgr.SetWeaponLevel(Profile.m_WeaponMgr.GetCurMainWeapon(), 3);
        // The call is dynamic because the managers are reached as plain objects. A public field of
        // SystemMgr that is null or has no SaveData() would therefore fail here at run time, not
        // when compiling.
        foreach (var field in typeof(SystemMgr).GetFields())
            ((dynamic)field.GetValue(Profile)!).SaveData();
        // The run ends before the copying, so each copy equals the record as that run finally left
        // it.
        host.Dispose();
        foreach (string record in Records)
            File.Copy(PathOf(record), PathOf(record) + ".old", true);
    }

    string PathOf(string record) => Path.Combine(folder, "gamedata", record);

    /// <summary>
    /// Maps each path to its text, so comparing two snapshots notices a changed file as well as one
    /// that was added or removed, such as a ".bad" file.
    /// </summary>
    Dictionary<string, string> OnDisk() => Directory.GetFiles(PathOf("")).ToDictionary(path => path, File.ReadAllText);

    void Start()
    {
        NewRun();
        StartPastLogo();
    }

    /// <summary>
    /// Unpacks a record to JSON, lets the caller change it and packs it again, so the file stays
    /// readable and only its content is odd. With copyToo the copy gets the same content, which
    /// leaves no better version to fall back on.
    /// </summary>
    void Rewrite(string record, Action<JsonNode> change, bool copyToo = true)
    {
        var json = JsonNode.Parse(SaveText.Unpack(record, File.ReadAllText(PathOf(record)))!)!;
        change(json);
        File.WriteAllText(PathOf(record), SaveText.Pack(record, json.ToJsonString()));
        if (copyToo)
            File.Copy(PathOf(record), PathOf(record) + ".old", true);
    }

    static void AssertNothingIsLost()
    {
        Assert.True(InMenu);
        // These are the values that the constructor gave the player. A new or partly reset profile
        // would differ in at least one of them.
        Assert.Equal((Gold, Stage, 3), (Profile.m_AttrMgr.GetGold(), Profile.m_PassMgr.GetCurPassId(), Profile.m_WeaponMgr.GetWeaponLevel("weapon_ak47")));
    }

    static string[] Toasts => [.. General.gameRoot.GetAll<GameTipsUi>().Select(toast => toast.TipsText.Content)];

    [Theory, MemberData(nameof(EachRecord)), Faults]
    public void ALockedRecordStopsTheStartAndIsNotWrittenOver(string record)
    {
        var before = OnDisk();
        using (File.Open(PathOf(record), FileMode.Open, FileAccess.Read, FileShare.None))
        {
            Start();
            Assert.Equal(PathOf(record), Failure!.Place.Content);
        }
        // The lock is released by now, so a late save would succeed and show up in the comparison
        // below. The same goes for saves during Dispose.
        Seconds(1);
        host.Dispose();
        Assert.Equal(before, OnDisk());
    }

    [Theory, MemberData(nameof(EachRecord))]
    public void ARecordThatIsCutShortGivesWayToItsCopy(string record)
    {
        // Without its last twenty characters the record can't be read whole, while the copy made
        // by the constructor is still intact.
        File.WriteAllText(PathOf(record), File.ReadAllText(PathOf(record))[..^20]);
        Start();
        AssertNothingIsLost();
    }

    [Fact]
    public void WhenTheCopyIsDamagedTooBothAreKeptAndThePlayerIsTold()
    {
        File.WriteAllText(PathOf("attr"), "cut");
        File.WriteAllText(PathOf("attr") + ".old", "short");
        Start();
        Saves.Flush();
        Steps(1);
        Assert.True(InMenu);
        Assert.Equal(["Part of your progress was damaged"], Toasts);
        // Both damaged versions are set aside under separate names, the record as ".bad" and the
        // copy as ".bad.old", so neither overwrites the other.
        Assert.Equal(("cut", "short"), (File.ReadAllText(PathOf("attr") + ".bad"), File.ReadAllText(PathOf("attr") + ".bad.old")));
        General.mg.ClearData(); // deleting all progress includes these files
        Assert.Empty(Directory.GetFiles(PathOf(""), "*.bad*"));
    }

    // The old woman opened the camp's gate in a side story that can't be played again.
    [Fact]
    public void TheCampOpensAgainAfterItsPeopleWereLost()
    {
        // The pass record stays readable and holds the progress, while both versions of the npc
        // record are lost. The camp must open from what remains, and all of its people then count
        // as new.
        Rewrite("pass", json => (json["fBPIndex"], json["curPassId"]) = (4, 100011));
        File.WriteAllText(PathOf("npc"), "cut");
        File.WriteAllText(PathOf("npc") + ".old", "short");
        Start();
        Assert.True(Profile.m_CampNpcBhvrMgr.GetCampSystemOpen());
        Assert.Equal(Profile.m_NpcMgr.GetTotalNum(true), Profile.m_NpcMgr.GetNewNpcAddCount());
    }

    [Theory, MemberData(nameof(EachRecord))]
    public void ImpossibleContentIsMended(string record)
    {
        string sound = File.ReadAllText(PathOf(record));
        // The first spoiler keeps plain values and turns lists and objects into null. The other
        // two keep the structure but replace the numbers and texts in it with huge, then with
        // negative ones.
        Func<JsonNode, JsonNode?>[] spoilers =
        [
            node => node is JsonValue ? node : null,
            node => Spoil(node, 1e18, 2_000_000_000, "gone"),
            node => Spoil(node, -1e18, -2_000_000_000, ""),
        ];
        foreach (var spoil in spoilers)
        {
            // Each round begins with the sound text again, because the run before it may have
            // saved a mended record.
            File.WriteAllText(PathOf(record), sound);
            Rewrite(
                record,
                json =>
                {
                    // ToList is needed because the loop assigns to the object that it goes
                    // through. DeepClone is needed because the first spoiler returns a node that
                    // still has a parent, and a JsonNode can't be given a second one.
                    foreach (var (name, member) in json.AsObject().ToList())
                        json[name] = member == null ? null : spoil(member)?.DeepClone();
                }
            );
            Start();
            Assert.True(InMenu || General.mg.CurScene is FightScene, Failure?.Cause.Content);
            // Loading alone proves little, so the run also visits each page of the menu and starts
            // the current stage, where the mended values are used.
            General.mg.gGameCtrl.ChangeToMainScene(false);
            for (int page = 0; page < CommonUI.Pages.Length; page++)
            {
                Events.CommonUIIndexChange.Send(page);
                Steps(5);
            }
            DevCommands.StartStage(Profile.m_PassMgr.GetCurPassId());
            Seconds(2);
            host.Dispose();
        }

        // Rebuilds a node with the same shape. With the second spoiler, [3, 1.5, "x", true]
        // becomes [2000000000, 1e18, "gone", true]: a number without a point gets the whole value,
        // which still fits an int. Lists must not contain null, because entries are passed on
        // unchecked.
        static JsonNode Spoil(JsonNode node, double number, int whole, string text) =>
            node switch
            {
                JsonObject members => new JsonObject(
                    members.Select(m => KeyValuePair.Create(m.Key, m.Value == null ? null : Spoil(m.Value, number, whole, text)))
                ),
                JsonArray list => new JsonArray([.. list.Select(entry => Spoil(entry!, number, whole, text))]),
                _ => node.ToJsonString() switch
                {
                    ['"', ..] => text,
                    "true" or "false" => node.DeepClone(),
                    var digits => digits.Contains('.') ? number : (JsonNode)whole,
                },
            };
    }

    [Fact]
    public void ASoundProfileNeedsNoMending()
    {
        Start();
        AssertNothingIsLost();
        // Mending sets the earlier record aside as ".bad", so the absence of such files shows that
        // nothing was mended.
        Assert.Empty(Directory.GetFiles(PathOf(""), "*.bad"));
    }

    [Fact]
    public void AGunThatIsGoneLeavesTheHandAndAllElseStays()
    {
        // The copy names the missing gun too, so the result must come from mending and not from
        // falling back.
        Rewrite("weapon", json => json["curMainWeapon"] = "weapon_gone");
        string asItWas = File.ReadAllText(PathOf("weapon"));
        Start();
        AssertNothingIsLost();
        Assert.Equal("weapon_ak47", Profile.m_WeaponMgr.GetCurMainWeapon());
        Assert.Equal(asItWas, File.ReadAllText(PathOf("weapon") + ".bad"));
    }

    [Fact]
    public void ACopyThatStillHasItsListGoesBeforeARecordThatLostIt()
    {
        // The record is still valid JSON, so parsing alone wouldn't reject it. Only the copy still
        // has the list.
        Rewrite("weapon", json => json["weaponMap"] = null, copyToo: false);
        Start();
        AssertNothingIsLost();
    }

    [Fact, Faults]
    public void ARecordOfAnotherFormStopsTheStartAndIsNotWrittenOver()
    {
        // This parses as JSON, but a text stands where a number belongs, in the copy as well. The
        // start must stop without setting files aside, which the equal snapshots prove.
        Rewrite("attr", json => json["gold"] = "much");
        var before = OnDisk();
        Start();
        Assert.Equal(PathOf("attr"), Failure!.Place.Content);
        host.Dispose();
        Assert.Equal(before, OnDisk());
    }

    [Fact, Faults]
    public void AFailureBehindTheLogoIsShownAndNothingOfItIsSaved()
    {
        NewRun(Noon.AddDays(1));
        Game.Start();
        Seconds(1);
        Saves.Flush();
        // Taken after the flush, so that what the new day legitimately changed is already
        // included. Whatever is written after the data is broken would make a difference.
        var before = OnDisk();
        Profile.m_PassMgr.m_Data = null!;
        Seconds(6);
        Assert.NotNull(Failure);
        host.Dispose();
        Assert.Equal(before, OnDisk());
    }

    [Fact, Faults]
    public void ASecondCopySaysSoAndEnds()
    {
        var before = OnDisk();
        // Holding the lock file open stands for another running program. It has to stay open until
        // the method ends, and opening it relies on the first run having created it.
        using var first = File.Open(Path.Combine(folder, "lock"), FileMode.Open, FileAccess.Read, FileShare.None);
        Start();
        Assert.Contains("already running", Failure!.Cause.Content);
        Seconds(7);
        Assert.True(Host.IsQuitting);
        host.Dispose();
        Assert.Equal(before, OnDisk());
    }

    [Fact]
    public void ARefusedWriteIsToldOnceAndMadeUpFor()
    {
        Start();
        Saves.Flush();
        // A directory with this name blocks the write of the attr record, and each of the three
        // rounds tries again. Only one toast may result, and the three coins must survive both the
        // reset in memory and the restart.
        var inTheWay = Directory.CreateDirectory(PathOf("attr") + ".new");
        for (int i = 0; i < 3; i++)
        {
            DevCommands.Grant(SpecialItemIdConstVal.GOLD, 1);
            Saves.Flush();
            Steps(2);
        }
        Assert.Single(Toasts, text => text.Contains("can't be saved"));
        Profile.ResetData(); // as after a long absence
        Assert.Equal(Gold + 3, Profile.m_AttrMgr.GetGold());
        inTheWay.Delete();
        Start();
        Assert.Equal(Gold + 3, Profile.m_AttrMgr.GetGold());
    }
}
