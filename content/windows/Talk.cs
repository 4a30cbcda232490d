/*
 * Builds node trees for speech and guidance: a dialogue, a bubble, a toast, a pointing hand and a
 * hint, plus two bare windows. Each Template method makes a new tree, adds the class that runs it
 * and returns the root. The methods share no state and only lay things out, so the texts have no
 * words yet.
 */
namespace Vornic.Content;

/// <summary>Where somebody speaks: conversations, hints, the tutorial.</summary>
static class Talk
{
    [Template("Prefabs/UI/DialogueUI")]
    static Node Dialogue()
    {
        var window = Kit.Window<DialogueUI>();
        var show = Kit.Node(window, "ShowNode").Fill();
        // The veil gives up its touches and leaves them to BgBtn, which covers the same area.
        Kit.Veil(show, alpha: .45f).Get<Image>()!.TakesTouches = false;
        Kit.Hotspot(show, "BgBtn").Fill();
        Kit.Image(show, "person1", "", 600, 600).BottomLeft(-20, 530);
        Kit.Image(show, "person2", "", 600, 600).BottomRight(-20, 530).LocalScale = new(-1, 1, 1);
        // The portraits start 530 from the bottom and the box ends at 190 + 350 = 540, so adding
        // it after them hides their lowest 10 units.
        var box = Kit.Image(show, "box", "Kit/Plate/Cream", 1000, 350).Bottom(190);
        Kit.Text(box, "tip", 880, 250, 46, Kit.Brown, wraps: true).At(0, 6);
        Kit.Icon(box, "nextIcon", "next", 70).BottomRight(26, 22).Add<Nudge>();
        return window;
    }

    [Template("Prefabs/UI/EmptyPage")]
    static Node EmptyPage() => Kit.Window<EmptyPage>();

    [Template("Prefabs/UI/LoadingUI")]
    static Node LoadingUI() => Kit.Window<LoadingUI>();

    [Template("Prefabs/UI/Bubble")]
    static Node Bubble()
    {
        var window = Kit.Canvas(Kit.Window<Bubble>(), null);
        // Box and arrow hang on a node without size, so moving origin moves both. The box begins
        // at 150 - 90 = 60 and the arrow reaches 48 + 20 = 68, so no gap shows between them.
        var origin = Kit.Node(window, "origin", 0, 0);
        Kit.Text(Kit.Bubble(origin, "Content", 520, 180).At(0, 150), "desc", 460, 140, 34, Kit.Ink, wraps: true).At(0, 3);
        Kit.Image(origin, "Arrow", "Kit/BubbleArrow", 56, 40).At(0, 48);
        return window;
    }

    [Template("Prefabs/UI/GameTipsUi")]
    static Node Toast()
    {
        var toast = new Node("GameTipsUi");
        toast.Add<Area>().Size = new(900, 116);
        toast.At(0, 220);
        toast.Add<GameTipsUi>();
        toast.Add<Toast>();
        Kit.Image(toast, "plate", "Kit/Plate/Dark", 900, 116).Fill();
        Kit.Text(toast, "TipsText", 820, 88, 42, Kit.Cream).At(0, 4);
        return toast;
    }

    [Template("Prefabs/UI/NGhandUI")]
    static Node Hand()
    {
        var hand = Kit.Window<NGhandUI>();
        Kit.Veil(hand, alpha: .5f);
        Kit.Node(hand, "BtnNode").Fill();
        Kit.Icon(Kit.Node(hand, "AdaptNode", 0, 0), "hand", "hand", 150).At(62, -78).Add<Nudge>();
        return hand;
    }

    [Template("Prefabs/UI/NGPlotUI")]
    static Node Hint()
    {
        var hint = new Node("NGPlotUI");
        hint.Add<Area>().Size = new(880, 180);
        hint.Add<NGPlotUI>();
        Kit.Image(hint, "box", "Kit/Plate/Cream", 880, 180).Fill();
        Kit.Text(hint, "Plottxt", 800, 130, 42, Kit.Brown, wraps: true).At(0, 5);
        return hint;
    }
}
