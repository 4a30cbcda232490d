/*
 * Builds the small nodes that float over the camp: task marks, rewards, speech and drops. Most
 * templates start with Root, which makes a node without size that follows a point, and then hang
 * Balloon, Purse or Speech on it. Offsets are measured from that point, with positive values going
 * up.
 */
namespace Vornic.Content;

/// <summary>The bubbles above the survivors' heads and the icons of drops. Their root nodes follow a point in the scene.</summary>
static class CampBubbles
{
    /// <summary>
    /// A bubble centred 56 up and 76 high ends 18 above the point, and its arrow, 13 lower, ends at
    /// 5.
    /// </summary>
    const float Small = 76,
        Lift = 56;

    /// <summary>
    /// Names the node after the component's type, which can differ from the template's id: the
    /// DialogUI template has a root called DialogNode.
    /// </summary>
    static Node Root<T>()
        where T : Component, new()
    {
        var root = new Node(typeof(T).Name);
        root.Add<WidgetArea>().Size = default;
        root.Add<FollowNode>();
        root.Add<T>();
        return root;
    }

    /// <summary>A small bubble that can be tapped.</summary>
    static Node Balloon(Node parent, string name, float width = Small, uint color = Kit.White)
    {
        var bubble = Kit.Bare(parent, name, "Kit/Bubble", width, Small).PinCenter(0, Lift);
        var arrow = Kit.Image(bubble, "arrow", "Kit/BubbleArrow", 34, 24).PinBottom(-13);
        // Bubble and arrow are separate images, so both need the tint to look like one shape.
        bubble.Get<Image>()!.Color = arrow.Get<Image>()!.Color = color;
        bubble.Add<Hopping>(hop => (hop.Fall, hop.Float) = (0, 3));
        return bubble;
    }

    /// <summary>An icon and an amount on gold.</summary>
    static Node Purse(Node parent, string name, string iconName, string icon, string amount)
    {
        // The icon fills 10 to 64 and the text 66 to 166 of the 176, so a longer amount needs a
        // wider bubble.
        var bubble = Balloon(parent, name, 176, 0xffe27a);
        Kit.Icon(bubble, iconName, icon, 54).PinLeft(10, 3);
        Kit.Text(bubble, amount, 100, 48, 34, Kit.Brown).PinRight(10, 3);
        return bubble;
    }

    /// <summary>A speech bubble with a line of text. Returns its root node.</summary>
    static Node Speech(Node parent, string name)
    {
        // The returned node is the box below the parent. Both callers ignore it and return their
        // own root.
        var box = Kit.Bubble(parent, name, 380, 108).PinCenter(0, 70);
        box.Add<Opening>();
        Kit.Text(box, "m_TaskText", 348, 84, 31, Kit.Ink, wraps: true).PinCenter(0, 3);
        var arrow = Kit.Image(box, "arrow", "Kit/BubbleArrow", 34, 24).PinBottom(-13);
        // Both components are given the arrow as well as the box they sit on, so the arrow has to
        // exist before they are added.
        box.Add<SlideOntoScreen>(keep => keep.Arrow = arrow);
        box.Add<AboveOtherSpeech>(rise => rise.Arrow = arrow);
        return box;
    }

    /// <summary>
    /// Two groups without size hold the two states, so a whole state can be switched at once. The
    /// three marks of the first lie on top of each other as alternatives.
    /// </summary>
    [Template(Wndid.TaskStateNode)]
    static Node Task()
    {
        var root = Root<TaskStateNode>();
        var mark = Balloon(Kit.Node(root, "m_TaskNode", 0, 0), "m_TaskStateBg");
        Kit.Icon(mark, "m_Received", "Camp/task", 52).PinCenter(0, 3);
        Kit.Icon(mark, "m_UnReceive", "star", 46).PinCenter(0, 3).LocalScale = new(1.2f);
        Kit.Icon(mark, "m_Complet", "check", 54).PinCenter(0, 3);
        var done = Kit.Node(root, "m_RewardNode", 0, 0);
        // Added before the balloon so that the rays lie behind it, at the same height.
        Kit.Rays(done, "rays", 190).PinCenter(0, Lift);
        Kit.Icon(Balloon(done, "m_RewardStateBg", color: 0xffe27a), "m_Reward", "gift", 56).PinCenter(0, 3);
        return root;
    }

    [Sprite("Camp/task")]
    static void Exclamation(Brush b) =>
        b.Outlined(6, b => b.Gradient(0xffc04a, 0xf0701c, 10, 118).Polygon(10, 46, 10, 82, 10, 74, 82, 54, 82).Dot(64, 106, 13));

    [Template(Wndid.WorkerRewardNode)]
    static Node Pay()
    {
        var root = Root<WorkerRewardNode>();
        Purse(root, "RewardStateBg", "reward", "medal", "Count");
        return root;
    }

    [Template(Wndid.GuardRewardNode)]
    static Node Gold()
    {
        var root = Root<GuardRewardNode>();
        Purse(root, "m_RewardStateBg", "m_Reward", "coin", "m_RewardCount");
        return root;
    }

    [Template(Wndid.DialogUI)]
    static Node Answer()
    {
        var root = Root<DialogNode>();
        Speech(root, "box");
        return root;
    }

    [Template(Wndid.CampNpcBhvrDialogNode)]
    static Node Remark()
    {
        var root = Root<CampNpcBhvrDialogNode>();
        Speech(root, "m_TaskBg");
        var face = Balloon(root, "m_FaceBg");
        // Balloon's image takes touches by default; the face is just for show, so it lets them
        // through.
        face.Get<Image>()!.TakesTouches = false;
        Kit.Icon(face, "m_FaceIcon", "UI/Icon/Camp/face_1", 60).PinCenter(0, 3);
        return root;
    }

    /// <summary>
    /// Builds its root by hand, without the FollowNode that Root would add.
    /// </summary>
    [Template(Wndid.CampDropRes)]
    static Node Drop()
    {
        var root = new Node("CampDropRes");
        root.Add<WidgetArea>().Size = default;
        // The touch area is 104 wide around an icon of 46, so a tap up to 29 beside the icon still
        // counts.
        var touch = Kit.Image(root, "IconBtn", "", 104, 104, touch: true).PinCenter(0, 22);
        Kit.Icon(touch, "Icon", "heartPink", 46).Add<Hopping>();
        root.Add<CampDropRes>(drop => (drop.Clip, drop.ChipSize) = (Sounds.Find("redHeart"), 1.7f));
        return root;
    }
}
