/*
 * Tours the weapons in two rounds, with a fight on the same stage for each gun. The first round
 * tries the plain guns; then the second weapons are raised, and the second round tries each gun as
 * a super gun with the next one inlaid. Both rounds change the same player's equipment, so their
 * order matters. At the end the tour opens the pages about a gun, gear and skills.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Tries every gun (normal, super, and inlaid into another), every second weapon (normal and raised) and every pet in a fight.</summary>
sealed class ArmsTour(Visitor visitor)
{
    const int Range = 500031;

    /// <summary>Super guns are tried for longer, because an inlaid gun may bring a turret, and the first one takes a while to appear.</summary>
    const float PlainSeconds = 16,
        SuperSeconds = 32;
    static readonly Curve Top = Curve.OfHardStage(Curve.Stages);

    readonly ArsenalRound arsenal = new(visitor);
    readonly WorkshopRound workshops = new(visitor);

    static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;

    static List<ItemItem> All(int kind) => TemplateHelper.ItemTypeMapData[kind];

    public void Visit()
    {
        var (guns, seconds, pets) = (All(ItemTypeConstVal.BASE_MAIN_WEAPON), All(ItemTypeConstVal.SUB_WEAPON), All(ItemTypeConstVal.PET));
        // The index wraps around the other lists: with 3 second weapons, the gun at index 4 gets
        // the one at index 1. Each second weapon and pet gets a fight only if there are at least
        // as many guns.
        foreach (var (i, gun) in guns.Index())
        {
            Outfit.Carry(gun.name, new(Curve.Stages));
            Outfit.Carry(seconds[i % seconds.Count].name, Top);
            Outfit.Carry(pets[i % pets.Count].name, Top);
            Weapons.SetWeaponStep(gun.name, Weapons.CalStep(gun));
            Try(gun.name, PlainSeconds);
        }
        foreach (var second in seconds)
            visitor.Do(() => workshops.StepUp(second));
        foreach (var (i, gun) in guns.Index())
        {
            Outfit.Carry(gun.name, Top);
            Weapons.SetCurSubWeapon(seconds[i % seconds.Count].name);
            Weapons.SetCurPet(pets[i % pets.Count].name);
            visitor.Do(() => workshops.MakeSuper(gun));
            // The index wraps, so the last gun takes the first one. It is taken out after the
            // fight because the next pass carries that same gun as its main weapon.
            Weapons.InlaidWpn(WeaponMgr.FirstSlot, gun.name, guns[(i + 1) % guns.Count].name);
            Try($"{gun.name}-super", SuperSeconds);
            Weapons.UnInlaidWpn(WeaponMgr.FirstSlot, gun.name);
        }
        visitor.Do(() => ReadAbout(guns[0]));
        foreach (var gear in (ItemItem[])[seconds[0], pets[0]])
            visitor.Do(() => visitor.Open<GearMsgUI>(arsenal.Cell(gear).m_detail));
        visitor.Do(ReadAboutSkills);
        // Comes after ReadAbout, which leaves the player with another gun.
        arsenal.Equip();
    }

    // Again if he falls before everything has been seen.
    void Try(string subject, float seconds)
    {
        const int tries = 3;
        for (int i = 0; i < tries; i++)
        {
            visitor.Settle();
            DevCommands.StartStage(Range);
            // Battle is given the running fight, so the fight must exist before the next line
            // reads it.
            visitor.Await(() => Visitor.Fight != null, "the fight");
            if (new Battle(visitor, Visitor.Fight!).Sample(seconds, subject))
                break;
        }
        visitor.Settle();
    }

    // Finally inlays the gun that the player carries, which makes him carry another.
    void ReadAbout(ItemItem gun)
    {
        var details = visitor.Open<WeaponGunMsgUI>(arsenal.Choose(gun).m_detail);
        foreach (var button in (Button[])[details.m_Confirm, details.m_SkillList.m_IconBg1, details.m_SkillList.m_IconBg2])
        {
            visitor.Tap(button);
            visitor.LetPass(1);
        }
        // Single throws unless exactly one cell is marked as equipped.
        var carried = visitor
            .Open<WeaponAddGunList>(details.m_Gun1.Get<Button>()!)
            .Node.GetAll<WeaponAddGunList_MatItemUI>()
            .Single(cell => cell.m_Equip.Active);
        visitor.Change(visitor.Open<WeaponConfirmAddGunUI>(carried.m_MatItemBtn).m_Confirm, Weapons.GetCurMainWeapon);
    }

    void ReadAboutSkills()
    {
        var page = visitor.Turn<SkillUI>(CommonUI.SkillPage);
        foreach (var cell in page.Node.GetAll<SkillUI_item>())
        {
            visitor.Tap(cell.Get<Button>()!);
            visitor.Tap(page.m_BgBtn);
        }
    }
}
