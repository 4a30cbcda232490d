namespace Vornic;

/// <summary>Darkens the fight except for circles around the hero and up to eight other nodes.</summary>
public class DarkEffect : Component
{
    const int MostItems = 9;

    /// <summary>The window's height for which radii are given in pixels.</summary>
    const float ReferenceHeight = 960;

    sealed class Item
    {
        public Node target = null!;
        public int radius;
    }

    public int _smoothLength = 20;
    public uint _darkColor;
    readonly List<Item> _items = [];
    Darkness? cover;

    /// <summary>Lights up a circle around a node. Returns false if there are too many.</summary>
    public bool AddFocus(Node target, int radius)
    {
        var item = _items.Find(i => !i.target.IsAlive());
        if (item == null)
        {
            if (_items.Count >= MostItems)
                return false;
            _items.Add(item = new());
        }
        (item.target, item.radius) = (target, radius);
        return true;
    }

    public bool LostFocus(Node target)
    {
        int at = _items.FindIndex(i => i.target.IsAlive() && i.target == target);
        if (at >= 0)
            _items.RemoveAt(at);
        return at >= 0;
    }

    protected override void OnEnable()
    {
        cover ??= Node.Get<Darkness>() ?? Node.Add<Darkness>();
        cover.Enabled = true;
    }

    protected override void OnDisable()
    {
        if (cover.IsAlive())
            cover.Enabled = false;
    }

    protected override void OnLateUpdate()
    {
        if (cover == null || Get<Camera>() is not { } camera)
            return;
        float scale = Screen.Height / ReferenceHeight;
        cover.Color = _darkColor;
        cover.Softness = scale * _smoothLength;
        cover.Holes.Clear();
        foreach (var item in _items)
            if (item.target.IsAlive())
                cover.Holes.Add(camera.WorldToScreen(item.target.Position) with { Z = scale * item.radius });
    }
}
