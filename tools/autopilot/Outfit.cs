using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Gives a new profile what the curve expects of a player at some place, and the medals for one revival.</summary>
static class Outfit
{
    static SystemMgr Profile => SystemMgr.Current;

    /// <summary>Leaves such a profile in a data folder.</summary>
    public static void Save(string folder, Curve curve) => NewGame.Run(seed: 1, folder, () => Give(curve));

    public static void Give(Curve curve, bool companions = true)
    {
        DevCommands.SetStage(Config.Int(ConfigKey.INIT_PASS_ID) + Math.Min(curve.Place, Curve.Stages));
        while (Profile.m_QuestMgr.GetLevelDetailQuest() is { } gift)
            Profile.m_QuestMgr.MissQuestReceive(gift.id);
        double experience = TemplateHelper.HeroDataConfig.Get(curve.HeroLevel - 1)?.expRequire ?? 0;
        DevCommands.Grant(SpecialItemIdConstVal.EXP, Math.Max(0, experience - Profile.m_AttrMgr.GetExp()));
        Carry(Config.Text(ConfigKey.DEFAULT_WEAPON), curve);
        foreach (string name in new[] { curve.SecondWeapon, curve.Pet }.OfType<string>().Where(_ => companions))
            Carry(name, curve);
        Teach(curve.SkillUpgrades);
        TakeFromCamp(curve);
        DevCommands.Grant(SpecialItemIdConstVal.MDT, FightResultManager.REVIVE_ITEMCOUNT);
        if (!companions)
            return;
        Shopper.OpenWhatIsWon();
        Shopper.Inlay();
    }

    /// <summary>A gun, a second weapon or a pet, as far raised as the curve says.</summary>
    public static void Carry(string name, Curve curve)
    {
        var weapons = Profile.m_WeaponMgr;
        DevCommands.Unlock(name);
        int kind = TemplateHelper.GetItemDataByName(name)!.showtype;
        weapons.SetWeaponLevel(name, kind == ItemTypeConstVal.BASE_MAIN_WEAPON ? curve.GunLevel : curve.CompanionLevel);
        if (kind == ItemTypeConstVal.BASE_MAIN_WEAPON)
        {
            weapons.SetWeaponStep(name, curve.GunStep);
            weapons.SetCurMainWeapon(name);
        }
        else if (kind == ItemTypeConstVal.PET)
            weapons.SetCurPet(name);
        else
            weapons.SetCurSubWeapon(name);
    }

    public static void TakeFromCamp(Curve curve)
    {
        if (curve.BuffLevel == 0)
            return;
        TrialCamp.People(level: 3);
        foreach (var buff in Profile.m_NpcMgr.CampBuffMap.Where(buff => buff.Key != NpcMgr.CrowdBuff))
            buff.Value.level = curve.BuffLevel;
        Profile.m_NpcMgr.SaveData();
        Profile.m_WeaponMgr.m_Data.weaponMap[Shopper.Gun.name].qualityLv = curve.IsSuper ? 1 : 0;
    }

    // A player's upgrades are drawn by lot; here each skill has its turn.
    public static void Teach(int upgrades)
    {
        var skills = Profile.m_SkillMgr;
        var drawn = TemplateHelper.SkillData.items.Where(skill => skill.id != GameConstVal.SExHp).ToList();
        for (int i = skills.GetTimes(); i < upgrades; i++)
        {
            skills.SetTimes();
            skills.LevelUp(drawn[i % drawn.Count].id);
        }
        skills.AfterInit();
    }
}
