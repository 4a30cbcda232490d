using Vornic.Weapon;

namespace Vornic;

public enum ShopSkillType
{
    Heal = 1,
    Buff,
    Turret,
    Pet,
    Vehicle,
    Weapon,
}

/// <summary>The effects of what the shop in the fight sells.</summary>
public static class ShopSkills
{
    /// <summary>The duration of an offer's effect in seconds. For buffs it includes the skill that prolongs pickups.</summary>
    public static int SecondsOf(Shop_gaming_dataItem skill) =>
        (int)
            MathF.Round(
                skill.keepTime * (skill.SkillType == (int)ShopSkillType.Buff ? SystemMgr.Current.m_SkillMgr.CalSkillParam(GameConstVal.SExBuffTime) : 1)
            );

    /// <summary>Whether the player has come far enough for the shop.</summary>
    public static bool IsOpen => SystemMgr.Current.m_PassMgr.GetCurPassId() % 100000 >= Config.Int(ConfigKey.GAMING_SKILLOPENPASS);

    /// <summary>The template of what an offer brings, or "" if it only changes the hero.</summary>
    public static string PathOf(Shop_gaming_dataItem skill) =>
        (ShopSkillType)skill.SkillType switch
        {
            ShopSkillType.Turret => S_FireTurret.Folder + skill.skillId,
            ShopSkillType.Pet => FightPetMgr.PathOf(skill.skillId),
            ShopSkillType.Vehicle => CarrieMgr.PathOf(skill.skillId),
            ShopSkillType.Weapon => FightWeaponMgr.PathOf(SuperGunOf(skill)),
            _ => "",
        };

    /// <summary>The item whose picture is shown with an offer's countdown.</summary>
    public static string CountdownItemOf(Shop_gaming_dataItem skill) =>
        (ShopSkillType)skill.SkillType switch
        {
            ShopSkillType.Buff => BuffOf(skill) == BuffType.ShieldBuff ? nameof(GameProp.ShieldProp) : $"{BuffOf(skill)}Prop",
            ShopSkillType.Turret => GameConstVal.WSFireTurret,
            ShopSkillType.Vehicle => skill.skillIcon[(skill.skillIcon.LastIndexOf('/') + 1)..],
            _ => skill.skillId,
        };

    static string SuperGunOf(Shop_gaming_dataItem skill) => skill.skillId + FightWeaponMgr.Super;

    static BuffType BuffOf(Shop_gaming_dataItem skill) => Enum.Parse<BuffType>(skill.skillId, ignoreCase: true);

    public static void AddShopSkill(Shop_gaming_dataItem skill, Player hero)
    {
        float seconds = SecondsOf(skill);
        // At the wheel he has no gun in his hands and nothing hurts him, so the ride doesn't count.
        if ((ShopSkillType)skill.SkillType is ShopSkillType.Buff or ShopSkillType.Weapon)
            seconds += hero.m_Carrier.SecondsLeft;
        switch ((ShopSkillType)skill.SkillType)
        {
            case ShopSkillType.Heal:
                hero.m_PlayerData.AddHp(skill.incVal[0]);
                break;
            case ShopSkillType.Buff:
                var buff = BuffOf(skill);
                hero.m_BuffMgr.AddBuff(buff, seconds, skill.incVal[0], skill.incVal[1], skill.incVal[2]);
                ShowTime(CountdownItemOf(skill));
                if (buff is not (BuffType.MoveSpeed or BuffType.MoveSpeedX))
                    break;
                // The hero can't be hurt while he sprints.
                hero.m_PlayerData.SetProtectTimeWithEffect(seconds);
                return;
            case ShopSkillType.Turret:
                var turret = ResManager.Instance.LoadGameObject(PathOf(skill), General.bulletLayer);
                turret.Position = hero.Node.Position with { Z = 0 };
                turret.GetBelow<S_FireTurret>()!.StartBorn(skill.keepTime);
                break;
            case ShopSkillType.Pet:
                hero.ChangePet(skill.skillId, skill.keepTime, skill.incVal[0]);
                hero.m_PetMgr.IsBought = true;
                ShowTime("Pet");
                break;
            case ShopSkillType.Vehicle:
                hero.SetCarrier(ResManager.Instance.LoadGameObject(PathOf(skill)), skill.keepTime, skill.incVal[1], skill.incVal[0]);
                ShowTime("Carrier");
                break;
            case ShopSkillType.Weapon:
                LendSuperGun(skill, hero, seconds);
                ShowTime("Weapon");
                break;
        }
        Protect(hero);

        // Shows the duration in place of that of a similar pickup.
        void ShowTime(string slot) => Events.AddFightUICountItem.Send(slot, CountdownItemOf(skill), seconds);
    }

    /// <summary>Protects the hero for a moment after the shop has closed.</summary>
    public static void Protect(Player hero) => hero.m_PlayerData.ResetProtectTime(.1f);

    // Lends the hero the super version of a gun, with enough damage for the current stage whatever he owns.
    static void LendSuperGun(Shop_gaming_dataItem skill, Player hero, float seconds)
    {
        hero.ChangeWeapon(SuperGunOf(skill), seconds, skill.incVal[0]);
        hero.m_WeaponMgr.IsBought = true;
        var gun = hero.m_WeaponMgr.m_FirstGun;
        gun.SetQuality(MainGun.SuperQuality);
        double lacks = hero.m_WaveMgr.GetHpParam((int)Monster.MonsterType.Elites) / gun.GetBaseDamage() * skill.incVal[0];
        if (lacks > 1)
            gun.SetDamageCoefficient(lacks);
    }
}
