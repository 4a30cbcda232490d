/*
 * Stores what the player owns, with a strategy for each way of keeping it: a number among the
 * attributes, an entry in a map, a field of its own, or the open state of a weapon. Spending is
 * built on granting: ReduceItem asks CanReduce and then calls AddItem with the negated amount, so
 * AddItem has to cope with negative numbers. The strategies keep no amounts of their own but go to
 * the managers of SystemMgr.Current each time. Changes should come through GameItemFactory, which
 * adds the reports and the log.
 */
namespace Vornic;

/// <summary>Reads and changes the saved amount of one kind of item.</summary>
public abstract class BaseItemStrategy
{
    protected static SystemMgr Profile => SystemMgr.Current;

    public abstract double GetItem(int itemId);

    /// <summary>Adds an amount of the item, or subtracts a negative one.</summary>
    public abstract bool AddItem(ItemDTO itemDTO);

    /// <summary>
    /// A negative amount is refused because ReduceItem would negate it and so grant the item. Zero
    /// passes even if nothing is owned.
    /// </summary>
    public virtual bool CanReduce(ItemDTO itemDTO) => itemDTO.num >= 0 && GetItem(itemDTO.itemId) >= itemDTO.num;

    /// <summary>
    /// Hands AddItem a new DTO, so the caller's num stays as it was: spending 30 passes -30 on. If
    /// CanReduce says no, AddItem isn't called.
    /// </summary>
    public virtual bool ReduceItem(ItemDTO itemDTO) => CanReduce(itemDTO) && AddItem(new(itemDTO.itemId, -itemDTO.num, itemDTO.type));
}

/// <summary>An item that is saved as a number in <see cref="AttrDTO"/>.</summary>
public abstract class CurrencyItemStrategy(Event<double> changed) : BaseItemStrategy
{
    protected static BaseAttrMgr baseAttrMgr => Profile.m_AttrMgr;

    /// <summary>
    /// Only puts the new total in place; AddItem saves it and sends the event.
    /// </summary>
    protected abstract void Set(double amount);

    public override bool AddItem(ItemDTO itemDTO)
    {
        // This is the new total, not the difference, and listeners get it only after it has been
        // saved. Whether enough is owned was settled in CanReduce before a spend gets here.
        double now = GetItem(itemDTO.itemId) + itemDTO.num;
        Set(now);
        baseAttrMgr.SaveData();
        changed.Send(now);
        return true;
    }
}

public class GoldItemStrategy() : CurrencyItemStrategy(Events.GoldChanged)
{
    public override double GetItem(int itemId) => baseAttrMgr.GetGold();

    protected override void Set(double amount) => baseAttrMgr.SetGold(amount);
}

public class DiamondItemStrategy() : CurrencyItemStrategy(Events.DiamondChanged)
{
    public override double GetItem(int itemId) => baseAttrMgr.GetDiamond();

    protected override void Set(double amount) => baseAttrMgr.SetDiamond(amount);
}

public class MDTItemStrategy() : CurrencyItemStrategy(Events.MDTChanged)
{
    public override double GetItem(int itemId) => baseAttrMgr.GetMDT();

    protected override void Set(double amount) => baseAttrMgr.SetMDT(amount);
}

public class HeartItemStrategy() : CurrencyItemStrategy(Events.RedHeardChanged)
{
    public override double GetItem(int itemId) => baseAttrMgr.GetHeart();

    protected override void Set(double amount) => baseAttrMgr.SetHeart(amount);
}

public class EnergyItemStrategy() : CurrencyItemStrategy(Events.EnergyChanged)
{
    public override double GetItem(int itemId) => baseAttrMgr.GetEnergy();

    protected override void Set(double amount) => baseAttrMgr.SetEnergy(amount);

    // First adds the energy for the time that has passed. After spending, the time for the next point starts again.
    public override bool ReduceItem(ItemDTO itemDTO)
    {
        // Has to run before the base method, whose check reads the stored energy: with 4 stored
        // and 1 due, a spend of 5 passes only after this.
        baseAttrMgr.FreshEnergy();
        if (!base.ReduceItem(itemDTO))
            return false;
        // Looks at what is left after the spend. If the limit were 30, going from 35 to 32 would
        // leave the time alone, and going from 32 to 27 would restart it.
        if (GetItem(itemDTO.itemId) < Config.Int(ConfigKey.ENERGY_LIMIT))
            baseAttrMgr.SetLastEnergyTime(DateTimeUtil.Now);
        return true;
    }
}

public class ExpItemStrategy : BaseItemStrategy
{
    public override double GetItem(int itemId) => Profile.m_AttrMgr.GetExp();

    public override bool AddItem(ItemDTO itemDTO)
    {
        // The last row of the hero table sets the cap, so the table must not be empty and its rows
        // must rise. If that row says 1000, 950 and 100 more give 1000.
        double most = TemplateHelper.HeroDataConfig.items[^1].expRequire;
        Profile.m_AttrMgr.ResetLevel(Math.Min(GetItem(itemDTO.itemId) + itemDTO.num, most));
        return true;
    }
}

/// <summary>Items whose amounts are saved in a map by their ids.</summary>
public abstract class CountedItemStrategy : BaseItemStrategy
{
    protected abstract Dictionary<string, ItemDTO> Map { get; }
    protected abstract void Save();

    /// <summary>
    /// An item without an entry counts as 0, and reading it doesn't create one.
    /// </summary>
    public override double GetItem(int itemId) => Map.GetValueOrDefault($"{itemId}")?.num ?? 0;

    public override bool AddItem(ItemDTO itemDTO)
    {
        string key = $"{itemDTO.itemId}";
        if (!Map.TryGetValue(key, out var entry))
            Map[key] = entry = new(itemDTO.itemId, 0, 0);
        // Held runs before the assignment, so GetItem still returns the old amount inside it.
        // NpcItemStrategy relies on that.
        entry.num = Held(itemDTO, entry.num + itemDTO.num);
        Save();
        return true;
    }

    /// <summary>
    /// Lets a subclass cap the amount to be stored. It gets the requested change and the uncapped
    /// sum.
    /// </summary>
    protected virtual double Held(ItemDTO change, double sum) => sum;
}

public class ChipItemStrategy : CountedItemStrategy
{
    /// <summary>
    /// The chip kinds share this map, so only the item ids keep them apart.
    /// </summary>
    protected override Dictionary<string, ItemDTO> Map => Profile.m_WeaponMgr.m_Data.chipMap;

    protected override void Save()
    {
        Profile.m_WeaponMgr.SaveData();
        Events.UIFresh.Send();
    }
}

public class NpcAwardItemStrategy : CountedItemStrategy
{
    protected override Dictionary<string, ItemDTO> Map => Profile.m_NpcMgr.m_Data.npcAwardMap;

    protected override void Save()
    {
        Profile.m_NpcMgr.SaveData();
        Events.UIFresh.Send();
    }
}

public class NpcItemStrategy : CountedItemStrategy
{
    /// <summary>A limit that keeps the camp's total within the range of an int.</summary>
    public const double MostOfAKind = 1e6;

    protected override Dictionary<string, ItemDTO> Map => Profile.m_NpcMgr.m_Data.npcMap;

    protected override void Save()
    {
        Profile.m_NpcMgr.SaveData();
        Events.UIFresh.Send();
    }

    protected override double Held(ItemDTO change, double sum)
    {
        double held = Math.Min(sum, NpcMgr.HasPost(change.itemId) ? 1 : MostOfAKind);
        // Passes on what really changes after the cap, negative for a spend. For an item with a
        // post, 1 owned and 2 granted make a sum of 3, held at 1, so the count changes by 0.
        Profile.m_NpcMgr.AddNewNpcCount(held - GetItem(change.itemId));
        return held;
    }
}

/// <summary>Handles skins, which can only be owned once.</summary>
public class SkinItemStrategy : CountedItemStrategy
{
    protected override Dictionary<string, ItemDTO> Map => Profile.m_MiscMgr.SkinMap;

    protected override void Save() => Profile.m_MiscMgr.SaveData();

    /// <summary>
    /// A second copy makes 2 and is held at 1, while spending the only one gives 0 and stays 0.
    /// </summary>
    protected override double Held(ItemDTO change, double sum) => sum > 0 ? 1 : sum;
}

/// <summary>Handles the rescue squad, which can only be owned once.</summary>
public class RescueItemStrategy : BaseItemStrategy
{
    public override double GetItem(int itemId) => Profile.m_MiscMgr.Rescue;

    public override bool AddItem(ItemDTO itemDTO)
    {
        // The cast drops fractions, so 0.5 adds nothing. Owning 1 and being granted 3 leaves 1.
        Profile.m_MiscMgr.Rescue = Math.Min(Profile.m_MiscMgr.Rescue + (int)itemDTO.num, 1);
        return true;
    }
}

public class FireworksItemStrategy : BaseItemStrategy
{
    public override double GetItem(int itemId) => Profile.m_MiscMgr.Fireworks;

    public override bool AddItem(ItemDTO itemDTO)
    {
        // Whole pieces only, as the cast cuts 2.9 to 2. Unlike the rescue squad, the sum has no
        // cap here.
        Profile.m_MiscMgr.Fireworks += (int)itemDTO.num;
        return true;
    }
}

/// <summary>Handles guns, second weapons and pets. They are unlocked by their own conditions, and can't be granted or spent as items.</summary>
public class WeaponItemStrategy : BaseItemStrategy
{
    /// <summary>
    /// GameItemFactory throws for an unknown id before it picks a strategy, so the row is there
    /// when the call comes through it.
    /// </summary>
    public override double GetItem(int itemId) => Profile.m_WeaponMgr.GetWeaponOpenState(TemplateHelper.ItemData.Get(itemId)!) ? 1 : 0;

    /// <summary>
    /// Reports success without changing anything.
    /// </summary>
    public override bool AddItem(ItemDTO itemDTO) => true;

    /// <summary>
    /// Refuses even an amount of 0. ReduceItem therefore stops here and never reaches AddItem,
    /// whose true would pass for a spend.
    /// </summary>
    public override bool CanReduce(ItemDTO itemDTO) => false;
}

public class SubWeaponItemStrategy : WeaponItemStrategy;

public class PetItemStrategy : WeaponItemStrategy;
