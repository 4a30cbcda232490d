using Vornic.Data;

namespace Vornic.Content;

/// <summary>Parts that the camp's two workshops share.</summary>
static class WorkshopParts
{
    public const float Width = 1030,
        Height = 1560;
    const int SuperTip = 16020;
    const float RowWidth = 944;

    /// <summary>A workshop's window, with the survivor who runs it and the owned amounts of the materials that it takes.</summary>
    public static Node Workshop<T>(out Node frame, int title, string keeper, int remark, params int[] takes)
        where T : WorkshopUI, new()
    {
        var window = Kit.Window<T>();
        var canvas = Kit.Canvas(window, order: 40);
        Kit.Veil(canvas);
        frame = Kit.Frame(canvas, Width, Height, tip: title, close: "CloseBtn");
        CampParts.Remark(frame, keeper, remark, RowWidth, 170, "tip", "person1").PinTop(92);
        foreach (var (place, item) in takes.Index())
        {
            var purse = Kit.Money(frame, "purse", string.Format(ResPathDef.RESOURCE_PATH, item), "owned", 250)
                .PinTop(276, (place - (takes.Length - 1) / 2f) * 270);
            purse.Find("owned")!.Add<OwnedAmount>().Item = item;
        }
        return window;
    }

    /// <summary>One of two tabs, on the left or right side.</summary>
    public static void Tab(Node frame, string name, string lit, int words, int side, float top) =>
        Kit.Tab(frame, name, 462, 96, words).PinTop(top, side * 239).Find("on")!.Name = lit;

    /// <summary>A list that fills the frame below a height. Put the cells into the returned node.</summary>
    public static Node List<T>(Node frame, string name, int kind, float top, int whenEmpty = 0, Vector2 cell = default)
        where T : ArsenalList, new()
    {
        var node = Kit.Node(frame, name).FillParent(32, 42, 32, top);
        node.Add<T>(list => list.Kind = kind);
        if (whenEmpty != 0)
            Kit.Text(node, "m_Empty", 760, 200, 42, Kit.Pale, tip: whenEmpty, wraps: true);
        var cells = Kit.Scroll(node, "Viewport", 100, 100, cell, cell == default ? 0 : 3, 12);
        cells.Parent!.FillParent();
        return cells;
    }

    public static Node Row<T>(Node list, float height)
        where T : Component, new() => Kit.Cell<T>(list, "m_ItemUI", RowWidth, height, "Kit/Plate/Dark");

    /// <summary>Adds a weapon's name, level and attack to its row.</summary>
    public static void Facts(Node row, float left, float width, int attackTip)
    {
        Kit.Text(row, "WeaponNameTxt", width, 58, 38, align: TextAlignment.Left).PinTopLeft(left, 20);
        Kit.Text(row, "WeaponLvTxt", width, 44, 33, Kit.Pale, TextAlignment.Left).PinTopLeft(left, 78);
        Kit.Text(row, "Param1NameTxt", width, 42, 31, Kit.Pale, TextAlignment.Left, attackTip).PinTopLeft(left, 120);
        Kit.Text(row, "Param1Txt", width, 58, 48, Kit.Gold, TextAlignment.Left).PinTopLeft(left, 158);
    }

    /// <summary>The mark of a weapon that has been upgraded.</summary>
    public static Node RaiseIcon(Node row)
    {
        var place = Kit.Node(row, "RaiseIcon", 250, 110);
        Kit.Badge(place, "badge", Look.Gold, 240, 96, tip: SuperTip).LocalAngles = new(0, 0, 9);
        return place;
    }

    public static Node SuperCosts(Node parent, float width, float height)
    {
        var costs = Kit.Node(parent, "Costs", width, height);
        costs.Add<SuperCosts>();
        Kit.Amount(costs, "first", "CmNum1", "chip", width / 2, height, "CmIcon1").PinLeft(0);
        Kit.Amount(costs, "second", "CmNum2", "chip", width / 2, height, "CmIcon2").PinRight(0);
        return costs;
    }

    public static Node SecondStepCosts(Node parent, float width, float height)
    {
        var costs = Kit.Row(parent, "Cost", width, height, 0);
        costs.Get<Layout>()!.Alignment = .5f;
        costs.Add<SecondStepCosts>();
        for (int i = 1; i <= 3; i++)
            Kit.Amount(costs, "Cost" + i, "costNum" + i, "chip", width * (i < 3 ? .38f : .24f), height, "costIcon" + i);
        return costs;
    }

    /// <summary>For the popups' sample data: the cell that would open the popup, in a workshop that isn't shown.</summary>
    public static RowCell<TRow> CellOf<TRow>(string workshop, TRow row)
    {
        var window = ResManager.Instance.LoadGameObject(Wndid.gWndInfo[workshop].ResPath).Hide();
        var cell = window.GetBelow<RowCell<TRow>>(includeInactive: true)!;
        cell.Init(row);
        return cell;
    }

    /// <summary>For the sample data: gives the profile a camp and some of every material.</summary>
    public static ItemItem Owned(string weapon)
    {
        CampParts.FillCamp();
        foreach (string name in (string[])["weapon_mg", "weapon_rpg", "weapon_icecrossbow", "weapon_hgrenade", "weapon_boomerang", "weapon_mushroom", weapon])
            DevCommands.Unlock(name);
        return TemplateHelper.GetItemDataByName(weapon)!;
    }
}
