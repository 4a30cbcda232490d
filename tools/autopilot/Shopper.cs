using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What the pilot does between two fights: takes rewards, buys what he can afford, and equips the best that he has.</summary>
static class Shopper
{
    /// <summary>Guns that place turrets when inserted into another. These are of little use to a player who keeps moving.</summary>
    static readonly string[] DropTurrets = [GameConstVal.WAK47, GameConstVal.WFireGun, GameConstVal.WLaserX, GameConstVal.WElecGun];

    static SystemMgr Profile => SystemMgr.Current;
    static WeaponMgr Weapons => Profile.m_WeaponMgr;

    // Asked by name. The same question by row would open a weapon as soon as its condition is met.
    public static bool Owns(ItemItem arm) => Weapons.GetWeaponOpenState(arm.name) != WeaponStateConstVal.NONE;

    public static IEnumerable<ItemItem> Owned(int kind) => TemplateHelper.ShowOrderGun[kind].Values.Where(Owns);

    /// <summary>Opens all weapons whose conditions are met, as looking into the arsenal does.</summary>
    public static void OpenWhatIsWon()
    {
        foreach (var arm in TemplateHelper.ShowOrderGun.Values.SelectMany(arms => arms.Values))
            Weapons.GetWeaponOpenState(arm);
    }

    public static void Spend(FightSeeder dealer)
    {
        TakeGifts();
        // He hears the camp's introduction, so that materials and survivors drop, but does nothing else there.
        while (Profile.m_CampGuidMgr.GetCurGuidStep() >= 0)
            Profile.m_CampGuidMgr.StepGuidEnd();
        BuyArms();
        OpenWhatIsWon();
        Choose();
        RaiseGunAndSkills(dealer);
        RaiseCompanions();
        Inlay();
    }

    /// <summary>Inserts the best of the other guns into the one that is carried.</summary>
    public static void Inlay()
    {
        string holder = Weapons.GetCurMainWeapon();
        foreach (var (slot, gun) in Inlays(holder))
            Weapons.InlaidWpn(slot, holder, gun.name);
    }

    public static List<(int Slot, ItemItem Gun)> Inlays(string holder) =>
        [
            .. Owned(ItemTypeConstVal.BASE_MAIN_WEAPON)
                .Where(gun => gun.name != holder)
                .OrderBy(gun => DropTurrets.Contains(gun.name))
                .ThenByDescending(GunRaise.Step)
                .Select((gun, i) => (Slot: WeaponMgr.FirstSlot + i, gun))
                .TakeWhile(inlay => inlay.Slot <= Weapons.GetWeaponStep(holder)),
        ];

    static void TakeGifts()
    {
        var quests = Profile.m_QuestMgr;
        while (quests.GetLevelDetailQuest() is { } gift && quests.ReceiveQuest(gift.id, 1, BehaviorTypeConstVal.OPT_LEVEL_DETAIL)) { }
        while (quests.GetShouldReceiveId4SevenDay() is > 0 and var day && quests.ReceiveQuest(day, 1, BehaviorTypeConstVal.OPT_SEVEN_DAY_LOGIN)) { }
    }

    /// <summary>The next gun that is for sale, if the player can afford it.</summary>
    public static ItemItem? GunToBuy =>
        TemplateHelper.ShowOrderGun[ItemTypeConstVal.BASE_MAIN_WEAPON].Values.FirstOrDefault(gun => GunRaise.UnlockPrice(gun) != null) is { } next
        && GunRaise.UnlockPrice(next)!.IsPayable()
            ? next
            : null;

    static void BuyArms()
    {
        if (GunToBuy is { } gun)
            GunRaise.Unlock(gun);
    }

    /// <summary>The player's weapon of this kind with the highest level, and among equals the newest.</summary>
    public static ItemItem? Best(int kind) => Owned(kind).OrderBy(arm => (Weapons.GetWeaponLevel(arm.name), Weapons.GetWeaponStep(arm))).LastOrDefault();

    public static void EmptySlots()
    {
        string holder = Weapons.GetCurMainWeapon();
        foreach (string slot in Weapons.GetInlaidWpn(holder).Keys.ToArray())
            Weapons.UnInlaidWpn(Parse.Int(slot), holder);
    }

    static void Choose()
    {
        EmptySlots();
        Weapons.SetCurMainWeapon(Best(ItemTypeConstVal.BASE_MAIN_WEAPON)!.name);
        if (Best(ItemTypeConstVal.SUB_WEAPON) is { } second)
            Tap(second, Weapons.SetCurSubWeapon);
        if (Best(ItemTypeConstVal.PET) is { } pet)
            Tap(pet, Weapons.SetCurPet);

        static void Tap(ItemItem arm, Func<string, bool> carry)
        {
            Weapons.MarkSeen(arm.name);
            carry(arm.name);
        }
    }

    public enum Raise
    {
        None,
        GunStep,
        GunLevel,
        Skill,
    }

    public static ItemItem Gun => TemplateHelper.GetItemDataByName(Weapons.GetCurMainWeapon())!;
    public static int GunLevel => Weapons.GetWeaponLevel(Gun.name);

    /// <summary>What the player raises next. A step is bought as soon as it can be paid. Otherwise gold goes to the cheaper upgrade.</summary>
    public static Raise NextRaise
    {
        get
        {
            if (GunRaise.StepPrice(Gun) is { IsPayable: true })
                return Raise.GunStep;
            bool skillsOpen = Profile.m_AttrMgr.GetLevel() >= Config.Int(ConfigKey.SKILL_UI_OPEN_LEVEL);
            var level = GunRaise.PriceTo(Gun, Weapons.GetWeaponLevel(Gun.name) + 1);
            var skill = skillsOpen && !SkillRaise.IsRationed ? Profile.m_SkillMgr.GetSkillUpdateItem() : null;
            var (raise, price) = skill != null && skill.num < (level?.num ?? double.MaxValue) ? (Raise.Skill, skill) : (Raise.GunLevel, level);
            return price?.IsPayable() == true ? raise : Raise.None;
        }
    }

    static void RaiseGunAndSkills(FightSeeder dealer)
    {
        while (
            NextRaise switch
            {
                Raise.GunStep => GunRaise.StepUp(Gun),
                Raise.GunLevel => GunRaise.LevelUp(Gun),
                Raise.Skill => DrawSkill(),
                _ => false,
            }
        ) { }

        bool DrawSkill()
        {
            dealer.BeforeSkillIsDrawn();
            return SkillRaise.BuyRandom() != null;
        }
    }

    /// <summary>The second weapon or the pet, whichever has the lower level, if the player can pay for its next one.</summary>
    public static ItemItem? GearToRaise =>
        new[] { Weapons.GetCurSubWeapon(), Weapons.GetCurPet() }.Where(name => !string.IsNullOrEmpty(name)).MinBy(name => Weapons.GetWeaponLevel(name!))
            is { } lowest
        && TemplateHelper.GetItemDataByName(lowest) is { } gear
        && GearRaise.Price(gear)?.IsPayable() == true
            ? gear
            : null;

    static void RaiseCompanions()
    {
        while (GearToRaise is { } gear && GearRaise.Buy(gear)) { }
    }
}
