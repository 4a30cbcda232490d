/*
 * Proves that the content check accepts the tables as they are and names a slip when there is one.
 * The slip tests go through Expect, which spoils one cell in a copy of the tables, runs the check
 * on the copy and looks for the expected message. Checks that also need the assets have a test of
 * their own, and the last test looks at a single template instead of the tables. All of them need
 * the game's content registered, which the constructor does.
 */
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>
/// The cases name rows of the real tables. Whoever removes or renumbers such a row, or changes a
/// text that a message depends on, has to choose another example here.
/// </summary>
public class ContentCheckTests
{
    /// <summary>
    /// xUnit makes a new instance for each case, so this runs many times in one process and
    /// registering again must do no harm.
    /// </summary>
    public ContentCheckTests() => Content.GameContent.Register();

    /// <summary>
    /// This is also the ground for the cases below: with no message from the unchanged tables,
    /// whatever they find comes from the changed cell.
    /// </summary>
    [Fact]
    public void TheTablesHoldNoSlip() => Assert.Empty(ContentCheck.Run(new(TemplateHelper.Folder), assets: false));

    /// <summary>Changes one cell, and expects this message from the check.</summary>
    [Theory]
    [InlineData("Item", "7001", "sourceLanguage", "99999", "Item.csv, row 7001, column sourceLanguage")]
    [InlineData("Item", "1101", "dtime", "0,2", "column dtime: \"0,2\" is no number")]
    [InlineData("Item", "1102", "showorder", "1", "Item.csv, row 1102, column showorder")]
    [InlineData("Item", "1102", "opencondition", "", "Item.csv, row 1102, column opencondition")]
    [InlineData("Pass", "100001", "waveID", "77", "Pass.csv, row 100001, column waveID")]
    [InlineData("Pass", "100001", "id", "100002", "Pass.csv")]
    [InlineData("Tips", "1004", "ja", "", "Tips.csv, row 1004, column ja: the text is missing")]
    [InlineData("Tips", "4188", "fr", "{0}:{1}", "Tips.csv, row 4188, column fr: it must contain the same")]
    [InlineData("Tips", "16043", "de", "Extras haben ihr eigenes Regal.", "Tips.csv, row 16043, column de: it says \"Extras\"")]
    [InlineData("Tips", "16043", "fr", "Elles ont leur propre étagère.", "Tips.csv, row 16043, column fr: gadget(s) is called gadget")]
    [InlineData("GeneralConfig", "InitPassId", "content", "many", "GeneralConfig.csv, row InitPassId, column content")]
    [InlineData("GeneralConfig", "NoShowRobots", "contents", "x", "GeneralConfig.csv, row NoShowRobots, column contents")]
    [InlineData("Drop", "200001", "prop", "CureProp", "Drop.csv, row 200001, column prop")]
    [InlineData("Monster", "1001", "SourceDrop", "0", "Pass.csv, row 600001, column sourceParam: none of its first monsters")]
    [InlineData("PassBranch", "9", "passId", "400008", "Pass.csv, row 400009, column id: no row of PassBranch.csv leads to it")]
    [InlineData("Item", "1119", "name", "weapon_new", "Guns_data.csv needs a column weapon_new")]
    [InlineData("Pass", "100001", "waveID", "101", "Wave.csv, row 102, column id: no row of Pass.csv has this wave")]
    [InlineData("CampStep", "3", "condition", "3;77", "CampStep.csv, row 3, column condition: 39 is the highest number")]
    [InlineData("CampTasks", "1205", "startCondition", "17;99", "CampTasks.csv, row 1205, column startCondition: the camp has no step 99")]
    [InlineData("CampBuff", "9", "id", "buff_new", "there is no value of BuffType called buff_new")]
    [InlineData(
        "Item",
        "1102",
        "weaponParams",
        "50",
        "Item.csv, row 1102, column weaponParams: it must hold three numbers from 0 to 100; tools/balance writes"
    )]
    [InlineData("Wave", "101", "enemyNum", "1;2;3;4;5", "Wave.csv, row 101, column enemyNum: it must hold a number for each monster of enemyID")]
    [InlineData("Wave", "101", "trigMode", "", "Wave.csv, row 101, column trigMode: it must hold a kind of start")]
    [InlineData("Pass", "400005", "sceneID", "4", "Pass.csv, row 400005, column sceneID: mainUIbg has the picture of another chapter than 4")]
    [InlineData("Pass", "100002", "waveID", "101", "Pass.csv, row 100002, column waveID: the wave 101 belongs to the stage 100001")]
    [InlineData("PassBranch", "9", "passId", "100008", "PassBranch.csv, row 9, column passId: there is no side story 100008")]
    [InlineData("Monster", "1001", "tag", "1999", "Monster.csv, row 1999, column tag: docs/monsters.md needs a line for it")]
    public void ASlipIsNamed(string table, string key, string column, string cell, string slip) => Expect(table, key, column, cell, slip, assets: false);

    /// <summary>
    /// Each change takes away what led to a prefab. With enemyID of wave 60031 set to 3001, for
    /// example, the message must contain "Prefabs/Monster/Enemy4001: no". The check reports such
    /// prefabs when assets is true.
    /// </summary>
    [Theory]
    [InlineData("Wave", "60031", "enemyID", "3001", "Prefabs/Monster/Enemy4001")]
    [InlineData("Drop", "300104", "prop", "MDTProp;CureProp;CureProp", "Prefabs/Prop/energyProp")]
    [InlineData("Item", "1111", "opencondition", "3;40", "Prefabs/Weapon/weapon_laserX_s")]
    [InlineData("CampShop", "27", "propId", "7001", "Prefabs/Pet/DeathWalker")]
    public void WhatNothingLeadsToIsNamed(string table, string key, string column, string cell, string thing) =>
        Expect(table, key, column, cell, $"{thing}: no", assets: true);

    /// <summary>A bullet's effect isn't part of the template's tree: each bullet gets a copy.</summary>
    [Fact]
    public void ASlipInWhatATemplateHoldsIsNamed()
    {
        Content.GameContent.Register();
        // The name has to be one that no real template uses, since the registration isn't undone
        // after the test.
        Templates.Register(
            "Test/Bullet",
            () =>
            {
                var bullet = new Node();
                // The effect is only assigned to the field and never added as a child, so a search
                // through the bullet's children alone would miss the misspelt model.
                bullet.Add<NormalBullet>(b => (b.BulletEffect = new Node("effect")).Add<Model>(m => m.ModelName = "misspelt"));
                return bullet;
            }
        );
        // Comparing the whole list also proves that the bullet has no other fault.
        Assert.Equal(["Test/Bullet: there is no model misspelt"], TemplateBuild.Of("Test/Bullet").Faults);
    }

    /// <summary>
    /// The slip is only a part of the message, and further messages are allowed, because one cell
    /// can upset several rules. The message may also name another table than the changed one:
    /// SourceDrop of monster 1001 is reported at row 600001 of Pass.csv.
    /// </summary>
    static void Expect(string table, string key, string column, string cell, string slip, bool assets)
    {
        // The change goes into a copy, so the real tables stay whole for the other tests.
        string folder = TrialTables.Copy();
        TrialTables.Change(folder, table, key, column, cell);
        Assert.Contains(ContentCheck.Run(new(folder), assets), found => found.Contains(slip));
        Directory.Delete(folder, recursive: true);
    }
}
