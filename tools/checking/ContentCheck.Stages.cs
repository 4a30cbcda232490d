/*
 * Reads the tables of stages, waves, monsters, chapters, side stories and drops, and records a
 * slip for each broken rule or dangling reference. Stages is the way in: it tests the columns of
 * all stages, then passes the normal and the hard ones to Line and the whole list to Waves,
 * BesideTheLines and Drops. Must tests a condition on rows, and Names looks up ids through a Kind.
 * Checks that follow a reference skip a missing target, since the lookup of that column already
 * reports it.
 */
using System.Text.RegularExpressions;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

// Checks stages, their waves and monsters, and what drops there.
public sealed partial class ContentCheck
{
    /// <summary>
    /// Ids that are asked for by number and not through a column: a wave and a monster that must
    /// exist, and the monster that the last challenge must contain.
    /// </summary>
    const int SpecialWave = 888888,
        SpecialMonster = 3004,
        DayBoss = 4001;

    /// <summary>
    /// Splits off the normal stages (passType 1) and the hard ones (5), because only these two form
    /// lines of consecutive ids with stricter rules.
    /// </summary>
    void Stages()
    {
        var stages = Table<Pass>().items;
        var normal = stages.Where(row => row.passType == 1).ToList();
        var hard = stages.Where(row => row.passType == 5).ToList();
        Must(
            stages,
            row => row.passType == 1 || row.passType == 3 || row.passType == 4 || row.passType == 5 || row.passType == 6 || row.passType == 9,
            "be 1, 3, 4, 5, 6 or 9; PassType explains them"
        );
        Names(stages, row => row.sceneID, new("chapter", id => Table<Scene>().Get(Parse.Int(id)) != null));
        // Compares the digits in the name of the picture with the chapter's number as text, so a
        // name with the digits 12 fits chapter 12 only.
        foreach (var row in stages.Where(row => Digits(row.mainUIbg) != $"{row.sceneID}"))
            Slip(row, "row.sceneID", $"mainUIbg has the picture of another chapter than {row.sceneID}");
        Names(stages, row => row.waveID, new("wave", id => Table<Data.Wave>().Get(Parse.Int(id)) != null));
        // A wave that is listed twice makes the distinct count smaller than the length: [5, 5]
        // gives 1 against 2.
        Must(stages, row => row.waveID.Length > 0 && row.waveID.Distinct().Count() == row.waveID.Length, "hold one wave or more, none of them twice");
        Must(stages, row => row.scene != "", "not be empty");
        Must(stages, row => row.collider != "", "not be empty");
        Must(stages, row => row.dtType is >= 1 and <= 4, "be a number from 1 to 4");
        // This is the loose rule for all kinds of stages. Normal and hard ones lose the choice of
        // 0 further down.
        Must(stages, row => row.nextID == 0 || row.nextID == row.id + 1, "be the id after its own, or 0");
        Must(stages, row => row.limitView is 0 or 1, "be 0 or 1");
        Must(stages, row => row.enableVIT is 0 or 1, "be 0 or 1");
        Must(stages, row => row.bossLevel is 0 or 1, "be 0 or 1");
        Names(stages, row => row.missionName, text);
        Must(stages, row => row.hpParam > 0, "be above 0");
        Must(stages, row => row.hpParam1 > 0, "be above 0");
        Must(stages, row => row.hpParam2 > 0, "be above 0");
        Must(stages, row => row.goldParam > 0, "be above 0");
        // dropID and dropRate are read side by side, so each drop needs the factor at the same
        // index.
        Must(stages, row => row.dropID.Length == row.dropRate.Length, "hold as many drops as dropRate has factors");
        Names(stages, row => row.dropID, drop);
        Must(stages, row => row.chipParam.Length == 0 || IsOnePair(row.chipParam), "be empty or hold a drop and how many times it comes");
        // Only the first number is a drop. Take(1) keeps the count behind it from being looked up
        // as one, and gives nothing for an empty list.
        Names(stages, row => row.chipParam.Take(1), drop);
        Must(stages, row => row.sourceParam.Length == 0 || IsOnePair(row.sourceParam), "be empty or hold a drop and how many times it comes");
        Names(stages, row => row.sourceParam.Take(1), drop);
        // An empty list passes, as 0 is even. Firsts then picks the materials out of the pairs for
        // the lookup.
        Must(stages, row => row.sourceParam1.Length % 2 == 0, "hold pairs of a material and an amount");
        Names(stages, row => Firsts(row.sourceParam1), item);
        Must(stages, row => row.stepUpFallParam.Length % 2 == 0, "hold pairs of a chip and a chance");
        Names(stages, row => Firsts(row.stepUpFallParam), item);
        // Holds for the last stage of a line as well: its nextID names the following id even if no
        // such stage exists yet.
        Must(normal.Concat(hard), row => row.nextID == row.id + 1, "be the id after its own");
        // These two ids come from constants in ConfirmCampFightUI and not from a table, so a
        // missing stage has no row to blame and the slip names the id itself.
        foreach (int defence in new[] { ConfirmCampFightUI.FirstDefence, ConfirmCampFightUI.FullDefence })
            if (!stage.Knows($"{defence}"))
                Slip("Pass", defence, "id", "the camp is defended in this stage");
        // The first ids are fixed: normal stages count from 100001 and hard ones from 500001. The
        // lookup of mainPassId in BesideTheLines relies on the first of these bases.
        Line(normal, 100001);
        Line(hard, 500001);
        Waves(stages);
        BesideTheLines(stages);
        Drops(stages);
    }

    /// <summary>
    /// Tests each wave by itself, then how waves and stages fit together, and last the monsters
    /// that the waves name.
    /// </summary>
    void Waves(IReadOnlyList<PassItem> stages)
    {
        var waves = Table<Data.Wave>().items;
        var monster = new Kind("monster", tag => Table<Data.Monster>().Get(Parse.Int(tag)) != null);
        Names(waves, row => row.enemyID, monster);
        Must(waves, row => row.enemyID.Length > 0, "not be empty");
        // With three monsters in enemyID, enemyNum may hold one number or three. Two would leave a
        // monster without its number.
        Must(
            waves,
            row => row.enemyNum.Length == 1 || row.enemyNum.Length == row.enemyID.Length,
            "hold a number for each monster of enemyID, or one for a random mix of all"
        );
        Must(waves, row => row.trigMode is [>= 1 and <= 7, _, ..], "hold a kind of start from 1 to 7 and what it waits for, as in 1;0");
        Must(waves, row => row.warning is 0 or 1, "be 0 or 1");
        Must(waves, row => row.BornMode is 0 or 1, "be 0 or 1");
        Must(waves, row => row.nodeID.Length > 0, "not be empty");
        Must(waves, row => row.dtTime > 0, "be above 0");
        Must(waves, row => row.NumTime > 0, "be above 0");
        // Only for a start of kind 2 are the numbers after the kind ids of waves, so only those
        // are looked up.
        Names(waves.Where(row => row.trigMode is [2, ..]), row => row.trigMode.Skip(1), new("wave", id => Table<Data.Wave>().Get(Parse.Int(id)) != null));
        // A wave that waits for another can only start if the other is part of the same stage. In
        // a stage with waves 10 and 11, a trigMode of 2;12 on wave 11 is a slip. Ids without a
        // wave give null here and drop out.
        foreach (var pass in stages)
        foreach (var wave in pass.waveID.Select(Table<Data.Wave>().Get).Where(wave => wave?.trigMode is [2, _] mode && !pass.waveID.Contains(mode[1])))
            Slip(wave!, "row.trigMode", $"it waits for a wave that the stage {pass.id} doesn't have");
        // A wave may belong to one stage only. The uses are grouped by wave, the first stage keeps
        // it, and every further one gets a slip: for a wave in stages A, B and C these are B and
        // C. Distinct keeps a stage that lists a wave twice from counting as two.
        foreach (var shared in stages.SelectMany(pass => pass.waveID.Distinct(), (pass, wave) => (pass, wave)).GroupBy(use => use.wave, use => use.pass))
        foreach (var pass in shared.Skip(1))
            Slip(pass, "row.waveID", $"the wave {shared.Key} belongs to the stage {shared.First().id}");
        // SpecialWave is added by hand because it has to exist without being listed by a stage.
        // Without that it would be reported as unused.
        var called = stages.SelectMany(row => row.waveID).Append(SpecialWave).ToHashSet();
        foreach (var wave in waves.Where(wave => !called.Contains(wave.id)))
            Slip(wave, "row.id", "no row of Pass.csv has this wave in its waveID");
        // Says nothing if the wave is missing, as there is no row to test, so the next check
        // reports that case.
        Must(waves.Where(row => row.id == SpecialWave), row => row.nodeID is ["RNode"], "be RNode for this wave");
        if (Table<Data.Wave>().Get(SpecialWave) == null)
            Slip("Wave", SpecialWave, "id", "every stage asks for this wave");

        var monsters = Table<Data.Monster>().items;
        Must(monsters, row => row.type >= 1 && row.type <= 3, "be a number from 1 to 3");
        Must(monsters, row => row.baseHp > 0, "be above 0");
        Must(monsters, row => row.aniSpeed > 0, "be above 0");
        Must(monsters, row => row.hasHpSlider is 0 or 1, "be 0 or 1");
        Must(monsters, row => row.hasShowAct is 0 or 1, "be 0 or 1");
        Must(monsters, row => row.SourceDrop is >= 0 and <= 2, "be a number from 0 to 2");
        Names(monsters, row => row.dropId, drop);
        // Every monster needs its tag in the docs page, which is found relative to the folder of
        // the tables. Reading throws if the page isn't there.
        string page = File.ReadAllText(Path.Combine(SourceTables.Folder, "../../docs/monsters.md"));
        // The word boundaries make the tag stand alone, so a mention of 3004 doesn't count for a
        // monster 300.
        foreach (var row in monsters.Where(row => !Regex.IsMatch(page, $@"\b{row.tag}\b")))
            Slip(row, "row.tag", "docs/monsters.md needs a line for it");
        if (Table<Data.Monster>().Get(SpecialMonster) == null)
            Slip("Monster", SpecialMonster, "tag", "every fight asks for this monster");
        // Follows the last id in DAYFIGHT_PASS to its stage and looks for DayBoss in any of its
        // waves. If the setting is empty, isn't a number or names no stage, nothing is said here,
        // because NameLists tests the setting itself.
        if (
            Setting(ConfigKey.DAYFIGHT_PASS).LastOrDefault() is { } last
            && Parse.IsInt(last)
            && Table<Pass>().Get(Parse.Int(last)) is { } boss
            && !boss.waveID.Any(id => Table<Data.Wave>().Get(id)?.enemyID.Contains(DayBoss) == true)
        )
            Slip(boss, "row.waveID", $"the last challenge needs the monster {DayBoss}");
    }

    /// <summary>
    /// Makes a Kind that accepts only stages of one type. An unknown id gives null, which equals no
    /// type, so it is refused as well.
    /// </summary>
    Kind StageOf(PassType type, string what) => new(what, id => Table<Pass>().Get(Parse.Int(id))?.passType == (int)type);

    // Checks side stories, challenges and vehicle missions.
    void BesideTheLines(IReadOnlyList<PassItem> stages)
    {
        var chapters = Table<Scene>().items;
        Names(chapters, row => row.sceneName, text);
        Names(chapters, row => row.missionWaveID, StageOf(PassType.CarPass, "vehicle mission"));
        // missionWaveID and missionWaveRate are parallel lists, with the chance of each mission at
        // the same index.
        Must(chapters, row => row.missionWaveID.Length == row.missionWaveRate.Length, "hold as many missions as missionWaveRate has chances");
        // A chapter whose missionLimit is 0 needs neither an interval nor chances that add up.
        // Otherwise the chances must make 10000, for example 2500 and 7500.
        Must(chapters, row => row.missionInterval > 0 || row.missionLimit == 0, "be above 0 where missionLimit is");
        Must(chapters, row => row.missionWaveRate.Sum() == 10000 || row.missionLimit == 0, "make 10000 together");

        var branches = Table<PassBranch>().items;
        if (branches.Count == 0)
            Slip("PassBranch", 1, "num", "there must be one");
        // The rule for mainPassId below finds the row before through num - 1, so it depends on
        // numbers without gaps.
        CountsUp(Table<PassBranch>());
        Must(branches, row => row.isMust is 0 or 1, "be 0 or 1");
        Names(branches, row => row.passId, StageOf(PassType.BranckPass, "side story"));
        Names(branches, row => row.tipsId, text);
        Names(branches, row => row.mustGetPropId, item);
        // mainPassId holds the short number of a normal stage: 12 means the stage 100012.
        Names(branches, row => row.mainPassId, new("normal stage with the number", number => Table<Pass>().Get(100000 + Parse.Int(number)) != null));
        // The first row has none before it, so its number is compared with 0. After a row with 5
        // the next needs 6 or more.
        Must(branches, row => row.mainPassId > (Table<PassBranch>().Get(row.num - 1)?.mainPassId ?? 0), "be higher than in the row before");

        // Gathers every stage that something leads to: side stories from their branches,
        // challenges from the setting and vehicle missions from the chapters. The ids are kept as
        // text because the setting holds text.
        string[] offered =
        [
            .. branches.Select(row => $"{row.passId}"),
            .. Setting(ConfigKey.DAYFIGHT_PASS),
            .. chapters.SelectMany(row => row.missionWaveID).Select(id => $"{id}"),
        ];
        // The other direction of the lookups above: a stage of these three kinds that nothing
        // offers could not be reached. The message names the place where its entry is missing.
        foreach (
            var aside in stages.Where(row =>
                (PassType)row.passType is PassType.BranckPass or PassType.Challenge or PassType.CarPass && !offered.Contains($"{row.id}")
            )
        )
            Slip(
                aside,
                "row.id",
                (PassType)aside.passType switch
                {
                    PassType.BranckPass => "no row of PassBranch.csv leads to it",
                    PassType.Challenge => $"the setting {ConfigKey.DAYFIGHT_PASS} doesn't name it",
                    _ => "no chapter of Scene.csv has it as a missionWaveID",
                }
            );
    }

    /// <summary>
    /// Checks the shape of the drops that aren't boxes, and that challenges can give their
    /// materials.
    /// </summary>
    void Drops(IReadOnlyList<PassItem> stages)
    {
        // A fight's drops must be pickups. For chips the row lists one pickup, followed by the possible amounts.
        var chips = stages.Where(row => row.chipParam.Length == 2).Select(row => row.chipParam[0]).ToHashSet();
        // Boxes are left out, as the rules below are about pickups.
        var drops = Table<Drop>().items.Where(row => !TemplateHelper.IsBox(row)).ToList();
        Must(drops.Where(row => !chips.Contains(row.id)), row => row.prop.Length == row.rate.Length, "hold as many pickups as rate has chances");
        // The pickup takes the first place in prop, so prop is one longer than rate. A prop of
        // pickup, 5, 10 goes with two chances, for the amounts 5 and 10.
        Must(
            drops.Where(row => chips.Contains(row.id)),
            row => row.prop.Length == row.rate.Length + 1 && row.prop.Skip(1).All(Parse.IsInt),
            "hold a pickup of chips, and an amount for each chance in rate"
        );
        // In challenges materials drop only from monsters. Waves that wait for the end of others may never come.
        foreach (var challenge in stages.Where(row => (PassType)row.passType == PassType.Challenge && row.sourceParam is [_, > 0]))
            if (
                !challenge
                    .waveID.Select(Table<Data.Wave>().Get)
                    .Where(wave => wave is { trigMode: not [2, ..] })
                    .SelectMany(wave => wave!.enemyID)
                    .Any(kind => Table<Data.Monster>().Get(kind)?.SourceDrop == 2)
            )
                Slip(challenge, "row.sourceParam", "none of its first monsters drops materials (Monster.csv, SourceDrop 2)");
        // These drops must exist whether or not a stage names them.
        Needs(Table<Drop>(), new[] { 100004, 100006, 600001, 600003 });
    }

    // The stage map shows three stages at a time, and chapters of at least two stages.
    void Line(List<PassItem> line, int first)
    {
        // Only the normal line must exist; the hard one may be empty. The return is needed in both
        // cases, because line[^1] below fails on an empty list.
        if (line.Count == 0)
        {
            if (first == 100001)
                Slip("Pass", first, "id", "the game begins with this stage");
            return;
        }
        // The rows are taken in the order of the table. With 100001, 100002 and 100004, the third
        // should be 100003, so the slip lands on 100004. The loop stops there, since every row
        // after a gap would be off as well.
        for (int i = 0; i < line.Count; i++)
            if (line[i].id != first + i)
            {
                Slip(line[i], "row.id", $"the line has a gap before it, {first + i} is missing");
                break;
            }
        // From one stage to the next the chapter stays or goes up by one. After chapter 2, both 4
        // and 1 are slips.
        foreach (var (before, row) in line.Zip(line.Skip(1)))
            if (row.sceneID != before.sceneID && row.sceneID != before.sceneID + 1)
                Slip(row, "row.sceneID", $"it is chapter {row.sceneID} after chapter {before.sceneID}");
        // Together the limits below mean at least four stages: two chapters with two stages each.
        var chapters = line.GroupBy(row => row.sceneID).ToList();
        if (line.Count < 3)
            Slip(line[^1], "row.id", "a line needs three stages or more");
        if (chapters.Count < 2)
            Slip(line[^1], "row.sceneID", "a line needs two chapters or more");
        foreach (var chapter in chapters.Where(chapter => chapter.Count() < 2))
            Slip(chapter.First(), "row.sceneID", "a chapter needs two stages or more");
    }
}
