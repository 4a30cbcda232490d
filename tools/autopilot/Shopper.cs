using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What the pilot does between two fights: takes what is given, buys what he can pay, and carries the best that he has.</summary>
static class Shopper
{
    static SystemMgr Profile => SystemMgr.Current;
    static WeaponMgr Weapons => Profile.m_WeaponMgr;

    static IEnumerable<ItemItem> Owned(int kind) => TemplateHelper.ShowOrderGun[kind].Values.Where(Weapons.GetWeaponOpenState);

    public static void Spend()
    {
        TakeGifts();
        // He hears out the camp's steps, so that materials and survivors drop, but does nothing there.
        while (Profile.m_CampGuidMgr.GetCurGuidStep() >= 0)
            Profile.m_CampGuidMgr.StepGuidEnd();
        BuyArms();
        Choose();
        RaiseGunAndSkills();
        RaiseCompanions();
        Inlay();
    }

    /// <summary>The best of the other guns go into the slots of the one that is carried.</summary>
    public static void Inlay()
    {
        string holder = Weapons.GetCurMainWeapon();
        var others = Owned(ItemTypeConstVal.BASE_MAIN_WEAPON).Where(gun => gun.name != holder).OrderByDescending(GunRaise.Step).ToList();
        for (int slot = Curve.FirstSlot; slot <= Weapons.GetWeaponStep(holder) && slot - Curve.FirstSlot < others.Count; slot++)
            Weapons.InlaidWpn(slot, holder, others[slot - Curve.FirstSlot].name);
    }

    static void TakeGifts()
    {
        var quests = Profile.m_QuestMgr;
        while (quests.GetLevelDetailQuest() is { } gift && quests.ReceiveQuest(gift.id, 1, BehaviorTypeConstVal.OPT_LEVEL_DETAIL)) { }
        while (quests.GetShouldReceiveId4SevenDay() is > 0 and var day && quests.ReceiveQuest(day, 1, BehaviorTypeConstVal.OPT_SEVEN_DAY_LOGIN)) { }
    }

    // Diamonds go to the next gun that is for sale.
    static void BuyArms()
    {
        var next = TemplateHelper.ShowOrderGun[ItemTypeConstVal.BASE_MAIN_WEAPON].Values.FirstOrDefault(gun => GunRaise.UnlockPrice(gun) != null);
        if (next != null && GunRaise.UnlockPrice(next)!.IsPayable())
            GunRaise.Unlock(next);
    }

    // The farthest raised, and among equals the newest.
    static void Choose()
    {
        string before = Weapons.GetCurMainWeapon();
        foreach (string slot in Weapons.GetInlaidWpn(before).Keys.ToArray())
            Weapons.UnInlaidWpn(Parse.Int(slot), before);
        Weapons.SetCurMainWeapon(Best(ItemTypeConstVal.BASE_MAIN_WEAPON)!);
        if (Best(ItemTypeConstVal.SUB_WEAPON) is { } second)
            Weapons.SetCurSubWeapon(second);
        if (Best(ItemTypeConstVal.PET) is { } pet)
            Weapons.SetCurPet(pet);

        static string? Best(int kind) => Owned(kind).OrderBy(arm => (Weapons.GetWeaponLevel(arm.name), Weapons.GetWeaponStep(arm))).LastOrDefault()?.name;
    }

    // Gold goes to whichever is cheaper.
    static void RaiseGunAndSkills()
    {
        var gun = TemplateHelper.GetItemDataByName(Weapons.GetCurMainWeapon())!;
        bool skillsOpen = Profile.m_AttrMgr.GetLevel() >= Config.Int(ConfigKey.SKILL_UI_OPEN_LEVEL);
        while (true)
        {
            if (GunRaise.StepPrice(gun) is { IsPayable: true })
                GunRaise.StepUp(gun);
            var level = GunRaise.PriceTo(gun, Weapons.GetWeaponLevel(gun.name) + 1);
            var skill = skillsOpen && !SkillRaise.IsRationed ? Profile.m_SkillMgr.GetSkillUpdateItem() : null;
            bool bought =
                skill != null && skill.num < (level?.num ?? double.MaxValue)
                    ? skill.IsPayable() && SkillRaise.BuyRandom() != null
                    : level != null && level.IsPayable() && GunRaise.LevelUp(gun);
            if (!bought)
                return;
        }
    }

    static void RaiseCompanions()
    {
        var carried = new[] { Weapons.GetCurSubWeapon(), Weapons.GetCurPet() }.Where(name => !string.IsNullOrEmpty(name)).ToList();
        while (
            carried.MinBy(name => Weapons.GetWeaponLevel(name!)) is { } lowest
            && TemplateHelper.GetItemDataByName(lowest) is { } gear
            && GearRaise.Price(gear)?.IsPayable() == true
            && GearRaise.Buy(gear)
        ) { }
    }
}
