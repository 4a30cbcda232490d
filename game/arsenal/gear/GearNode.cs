namespace Vornic;

/// <summary>The list of second weapons or pets. The one tapped last is shown above it.</summary>
public abstract class GearNode : RowList<ItemItem>
{
    public GearPlate m_Plate = null!;

    /// <summary>The name of the equipped second weapon or pet, or an empty text.</summary>
    public abstract string? Equipped { get; }

    public abstract void Equip(string name);

    protected override IEnumerable<ItemItem> Rows() => AllOfKind.Where(IsListed);

    public override void ShowItems()
    {
        base.ShowItems();
        var rows = Rows().ToList();
        var first =
            rows.Find(row => row.name == Equipped) ?? rows.Find(Weapons.HaveNewWeapon) ?? rows.Find(Weapons.GetWeaponOpenState) ?? rows.FirstOrDefault();
        m_Plate.Node.Active = first != null;
        if (first != null)
            m_Plate.Show(first);
    }

    public override void DisableItems()
    {
        if (Node.Active)
            AllOfKind.ForEach(seen => Weapons.MarkSeen(seen.name)); // also those that the player doesn't carry
        base.DisableItems();
    }
}

public sealed class SubWeaponNode : GearNode
{
    public override string? Equipped => Weapons.GetCurSubWeapon();

    public override void Equip(string name) => Weapons.SetCurSubWeapon(name);
}

public sealed class PetNode : GearNode
{
    public override string? Equipped => Weapons.GetCurPet();

    public override void Equip(string name) => Weapons.SetCurPet(name);
}
