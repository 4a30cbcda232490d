using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Gives a new profile what the curve expects of a player at one place, and the medals for one revival.</summary>
static class Outfit
{
    static SystemMgr Profile => SystemMgr.Current;

    /// <summary>The player's real equipment as a text, for comparing it with the curve.</summary>
    public static string Carried
    {
        get
        {
            var weapons = Profile.m_WeaponMgr;
            string Arm(string? name) => $"{name?.Replace("weapon_", "")} {weapons.GetWeaponLevel(name!)}";
            string[] arms = [Shopper.Gun.name, weapons.GetCurSubWeapon() ?? "", weapons.GetCurPet() ?? ""];
            return $"{(weapons.GetQualityLv(Shopper.Gun) > 0 ? "super " : "")}{string.Join(", ", arms.Where(name => name != "").Select(Arm))}, "
                + $"hero {Profile.m_AttrMgr.GetLevel()}, skills {Profile.m_SkillMgr.GetTimes()}, buffs {string.Concat(Profile.m_NpcMgr.CampBuffMap.Values.Select(buff => buff.level))}";
        }
    }

    /// <summary>Saves a profile with the equipment of one place on the curve in a data folder.</summary>
    public static void Save(string folder, Curve curve) => NewGame.Run(seed: 1, folder, () => Give(curve));

    /// <summary>Saves the profile of a player who has always taken three times the gold, and put it into the newest gun. His level rations the skills.</summary>
    public static void SaveRich(string folder, Curve curve) =>
        NewGame.Run(
            seed: 1,
            folder,
            () =>
            {
                Give(curve);
                CarryRichGun(curve);
            }
        );

    /// <summary>Exchanges the gun of a place on the curve for the one that a player has there who has always taken three times the gold.</summary>
    public static void CarryRichGun(Curve curve)
    {
        Shopper.EmptySlots();
        Carry(Shopper.Owned(ItemTypeConstVal.BASE_MAIN_WEAPON).Last().name, curve.WithTripleGold);
        Shopper.Inlay();
    }

    /// <summary>Saves the profile of a player who also plays beside the normal line: with a tended camp and a choice of weapons.</summary>
    /// <param name="taste">Five numbers in a row choose each of the five newest guns. Second weapons and pets also alternate.</param>
    public static void SaveVeteran(string folder, Curve curve, int taste) =>
        NewGame.Run(
            seed: 1,
            folder,
            () =>
            {
                Give(curve);
                Choose(curve, taste);
                TakeFromCamp(curve);
                // The defences and the last challenge take their strength from the stage that the map shows.
                if (curve.Place > Curve.Stages)
                {
                    Profile.m_PassMgr.SetCurHardPassId(TemplateHelper.m_MaxHardId - Curve.LastPlace + curve.Place);
                    Profile.m_PassMgr.MainPassType = (int)PassType.HardPass;
                }
            }
        );

    static void Choose(Curve curve, int taste)
    {
        const int newest = 5;
        Shopper.EmptySlots();
        foreach (int kind in (int[])[ItemTypeConstVal.BASE_MAIN_WEAPON, ItemTypeConstVal.SUB_WEAPON, ItemTypeConstVal.PET])
            if (Shopper.Owned(kind).TakeLast(newest).ToList() is { Count: > 0 } arms)
                Carry(arms[taste % arms.Count].name, curve);
        foreach (var (_, spare) in Shopper.Inlays(Shopper.Gun.name))
            Profile.m_WeaponMgr.SetWeaponStep(spare.name, Math.Max(spare.qualevel, curve.InlaidStep));
        Shopper.Inlay();
    }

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
        if (curve.Place > Curve.Stages)
            TakeFromCamp(curve);
        DevCommands.Grant(SpecialItemIdConstVal.MDT, FightResultManager.REVIVE_ITEMCOUNT);
        if (!companions)
            return;
        Shopper.OpenWhatIsWon();
        Shopper.Inlay();
    }

    /// <summary>Equips a gun, second weapon or pet, at the level that the curve gives it.</summary>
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
        TrialCamp.People(curve.CampLevel);
        Learn(curve.Buffs, curve.BuffLevel);
        Profile.m_WeaponMgr.m_Data.weaponMap[Shopper.Gun.name].qualityLv = curve.IsSuper ? 1 : 0;
    }

    /// <summary>Learns the first buffs of those that can be bought.</summary>
    public static void Learn(int buffs, int level)
    {
        foreach (var buff in TemplateHelper.CampBuffConfig.items.Where(buff => buff.id != NpcMgr.CrowdBuff).Take(buffs))
            Profile.m_NpcMgr.CampBuffMap[buff.id].level = level;
        Profile.m_NpcMgr.SaveData();
    }

    // A player draws upgrades at random. Here the skills take turns.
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
