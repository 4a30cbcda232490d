/*
 * Checks how views find their parts in a tree of nodes and how templates and list cells are
 * copied. Build makes a window with a nested item view and is registered once as a template; the
 * tests copy it, and the copy's public fields are filled from nodes of matching names before
 * OnCreate runs. Each test has a Host of its own, while the registration is made once for all of
 * them and so has to outlast a host.
 */
namespace Vornic.Tests;

public sealed class ViewTests : IDisposable
{
    public sealed class Window : UIView
    {
        public Button Btn1 = null!;
        public Text Title = null!;
        public Node Level = null!;
        public ListCells<Item> item = null!;

        /// <summary>
        /// Without this mark a field that has no node is reported as a fault; with it, the field
        /// stays null.
        /// </summary>
        [Optional]
        public Image? Missing;
        public bool ReadyInCreate;

        /// <summary>
        /// Records whether the fields were already filled at this point, since a later look
        /// couldn't tell the order.
        /// </summary>
        protected internal override void OnCreate() => ReadyInCreate = Btn1 != null && Title != null && Level != null && item != null;
    }

    public sealed class Item : UIView
    {
        public Text Title = null!;
    }

    /// <summary>
    /// Fails in two ways in its test: Btn1 has no node at all, and Title has a node that carries an
    /// Image instead of a Text.
    /// </summary>
    public sealed class Faulty : UIView
    {
        public Button Btn1 = null!;
        public Text Title = null!;
    }

    readonly Host host = new(new() { Seed = 1 });

    public void Dispose() => host.Dispose();

    static Node Widget<T>(Node parent, string name)
        where T : Component, new()
    {
        var node = new Node(name, parent);
        node.Add<WidgetArea>();
        node.Add<T>();
        return node;
    }

    static Node Build()
    {
        var window = new Node("Window");
        window.Add<WidgetArea>();
        window.Add<Window>();
        var list = Widget<Image>(window, "list");
        // Holds a second Title below the window, so a search that went into nested views could
        // give the window the wrong one. The prefixes in m_Btn1 and i_Level must be ignored when
        // names are matched.
        var item = Widget<Item>(list, "item");
        Widget<Text>(item, "Title").Get<Text>()!.Content = "cell";
        item.Active = false;
        var group = Widget<Image>(window, "group");
        Widget<Button>(group, "m_Btn1");
        Widget<Text>(group, "Title").Get<Text>()!.Content = "window";
        Widget<Image>(group, "i_Level");
        return window;
    }

    static ViewTests() => Templates.Register("Test/View", Build);

    [Fact]
    public void FieldsTakeTheNodesOfTheirNamesButNotThoseOfNestedViews()
    {
        var window = Templates.Find("Test/View")!.Copy().Get<Window>()!;
        Assert.True(window.ReadyInCreate);
        Assert.Equal("window", window.Title.Content);
        Assert.Equal("cell", window.item.Template.Title.Content);
        // The button must belong to this copy and not to the template it was copied from.
        Assert.Same(window.Node, window.Btn1.Node.Root);
        Assert.Null(window.Missing);
    }

    [Fact]
    public void AFieldWithoutItsNodeIsAnErrorThatNamesBoth()
    {
        var faults = new List<string>();
        var node = Templates.Build(() =>
        {
            var n = new Node("Shop");
            n.Add<Faulty>();
            Widget<Image>(n, "Title");
            return n;
        });
        // With a list passed in, faults are collected in the order of the fields, so both are
        // found in one go.
        UIView.FillAllFields(node, faults);
        Assert.Collection(
            faults,
            f =>
            {
                Assert.Contains("Btn1", f);
                Assert.Contains("Shop", f);
            },
            f =>
            {
                Assert.Contains("Title", f);
                Assert.Contains("Text", f);
            }
        );
    }

    /// <summary>Otherwise a missing sound or picture would go unnoticed.</summary>
    [Fact, Faults]
    public void ATemplateThatAsksForWhatIsNotThereIsAtFault()
    {
        Templates.Register(
            "Test/Slips",
            () =>
            {
                var node = new Node();
                node.Add<Image>().Sprite = Sprites.Find("Test/no picture");
                Assert.Null(Sounds.Find("no sound"));
                Assert.Null(Templates.Find("Test/no template"));
                // An empty name asks for nothing, so it returns null without adding to the three
                // errors.
                Assert.Null(Sounds.Find(""));
                return node;
            }
        );
        Assert.Equal(
            ["there is no picture Test/no picture", "there is no sound no sound", "there is no template Test/no template"],
            Templates.ErrorsOf("Test/Slips")
        );
        // Asked outside the building of a template, the same missing sound must not be added to
        // that template's errors.
        Assert.Null(Sounds.Find("no sound"));
        Assert.Equal(3, Templates.ErrorsOf("Test/Slips").Count);
    }

    [Fact]
    public void CellsAreCopiedUsedAgainAndDroppedWhenGone()
    {
        var cells = Templates.Find("Test/View")!.Copy().Get<Window>()!.item;
        Item first = cells.GetInstance(),
            second = cells.GetInstance();
        var order = cells.Template.Node.Parent!.Children;
        // A new cell is put right behind the template, so the newest comes first.
        Assert.Equal([cells.Template.Node, second.Node, first.Node], order);
        Assert.NotSame(first.Title, second.Title);

        // Made active so that the check further down proves that a reused cell is handed out
        // inactive.
        first.Node.Active = second.Node.Active = true;
        Assert.True(cells.CacheInstance(first));
        // A cell already in the cache is refused; taken twice, it would later be handed out to two
        // users.
        Assert.False(cells.CacheInstance(first));
        Assert.True(cells.CacheInstance(second));
        Assert.False(cells.CacheInstance(null));
        // Destroyed while it lies in the cache, so it must be passed over: the next call returns
        // second, and the one after that makes a new cell.
        first.Node.Destroy();
        var again = cells.GetInstance();
        Assert.Same(second, again);
        Assert.False(again.Node.Active);
        Assert.NotSame(second, cells.GetInstance());
    }
}
