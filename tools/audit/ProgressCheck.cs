/*
 * Compares figures of the player's progress with those last seen and reports each that has become
 * smaller. It does so when Saves.Changes differs from the number remembered. OnStart leaves the
 * figures in place, so the first comparison after a start finds what was lost in between.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Checks that what the player has reached stays reached: levels, steps, stages and what he has unlocked.</summary>
sealed class ProgressCheck(Audit audit) : AuditCheck(audit)
{
    readonly Dictionary<string, double> reached = [];
    int changes;
    bool starts;

    public override void OnStart() => (changes, starts) = (-1, true);

    public override void OnFrame()
    {
        if (Saves.Changes == changes)
            return;
        changes = Saves.Changes;
        foreach (var (what, now) in Reached())
        {
            // A figure that is seen for the first time is compared with itself and passes.
            if (now < reached.GetValueOrDefault(what, now))
                Add($"{what} goes back{(starts ? " while the game is closed" : "")}", $"from {reached[what]} to {now}");
            // The smaller figure is kept too, so one loss is reported once.
            reached[what] = now;
        }
        starts = false;
    }

    static IEnumerable<(string What, double Now)> Reached()
    {
        var stages = Profile.m_PassMgr.m_Data;
        // The flag adds 1, so its loss shows as a step back even if the id stays.
        yield return ("the stage", stages.curPassId + (stages.passMaxPass ? 1 : 0));
        yield return ("the hard stage", stages.curHardPassId + (stages.passMaxHardPass ? 1 : 0));
        yield return ("the side story", stages.fBPIndex);
        yield return ("the hero's level", Profile.m_AttrMgr.GetLevel());
        yield return ("the experience", Profile.m_AttrMgr.GetExp());
        yield return ("the camp's story", Profile.m_CampGuidMgr.m_Data.curStep);
        yield return ("the rescue squad", Profile.m_MiscMgr.RescueLv);
        yield return ("the number of skills", Profile.m_SkillMgr.GetTimes());
        yield return ("the number of logins", Profile.m_MiscMgr.m_Data.sumLoginDay);
        // A step outweighs the levels below 1000: step 1 with level 30 gives 1030, step 2 with
        // level 1 gives 2001, which is no loss.
        foreach (var (name, skill) in Profile.m_SkillMgr.m_Data.itemMap)
            yield return ($"the skill {name}", skill.level + 1000 * skill.step);
        foreach (var (name, weapon) in Profile.m_WeaponMgr.m_Data.weaponMap)
        {
            yield return ($"the level of {name}", weapon.level);
            yield return ($"the step of {name}", weapon.step + 1000 * weapon.qualityLv);
            yield return ($"the ownership of {name}", weapon.state >= WeaponStateConstVal.EXIST ? 1 : 0);
        }
    }
}
