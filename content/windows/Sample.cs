namespace Vornic.Content;

/// <summary>A window to copy from: it shows how the parts go together, and how its class gets at them. No code of the game opens it.</summary>
static class Sample
{
    [Template("Prefabs/Sample/Rewards")]
    static Node Rewards()
    {
        var window = Kit.Window<SampleRewards>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 920, 1180, title: "Title", close: "BtnC");

        // A list: one hidden cell with a class of its own, copied by the window's code.
        var list = Kit.Scroll(frame, "List", 820, 640, cell: new(250, 300)).Parent!.Top(100).Find("Content")!;
        var cell = Kit.Cell<SampleRewards_item>(list, "item", 250, 300, "Kit/Rarity/1");
        Kit.Icon(cell, "icon", "box", 170).At(0, 34);
        Kit.Text(cell, "num", 210, 50, 40).Bottom(24);
        Kit.RedDot(cell, "isNew").Hidden();

        var bar = Kit.Bar(frame, "progress", Look.Orange, 600, 44).Bottom(330);
        Kit.Text(bar, "progressNum", 500, 40, 30);
        Kit.Text(frame, "hint", 760, 90, 34, Kit.Pale, wraps: true).Bottom(215);

        Kit.Price(Kit.Button(frame, "Btn1", Look.Green, 390, 140, label: "Btn1txt").BottomLeft(60, 60), "cost", "coin");
        Kit.Button(frame, "Btn2", Look.Blue, 390, 140, label: "Btn2txt", icon: "ad").BottomRight(60, 60);
        return window;
    }
}

public sealed class SampleRewards_item : View
{
    public Image icon = null!;
    public Text num = null!;
    public Node isNew = null!;
}

public sealed class SampleRewards : View
{
    public Text Title = null!, progressNum = null!, hint = null!, cost = null!, Btn1txt = null!, Btn2txt = null!;
    public Button BtnC = null!, Btn1 = null!, Btn2 = null!;
    public Image progress = null!;
    public Cells<SampleRewards_item> item = null!;

    protected override void OnCreate()
    {
        (Title.Content, hint.Content) = ("Daily rewards", "Come back tomorrow for a bigger box and more coins.");
        (Btn1txt.Content, Btn2txt.Content, cost.Content) = ("Open all", "Double it", "1 200");
        (progressNum.Content, progress.FillAmount) = ("13/20", 13 / 20f);
        BtnC.AddClick(() => Node.Destroy());
        string[] icons = ["coin", "gem", "chip", "key", "heart", "bolt", "gift", "crystal", "box"];
        for (int i = icons.Length; i > 0; i--)   // each comes before the one fetched earlier
        {
            var cell = item.GetInstance();
            cell.Node.Active = true;
            cell.Node.Get<Image>()!.Sprite = Sprites.Find("Kit/Rarity/" + i % 6);
            cell.icon.Sprite = Sprites.Find("Kit/Icon/" + icons[i - 1]);
            cell.num.Content = "×" + i * 10;
            cell.isNew.Active = i == 3;
        }
    }
}
