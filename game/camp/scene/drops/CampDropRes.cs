namespace Vornic;

/// <summary>The icon of one drop in the camp. It follows its place in the scene and is picked up by a finger that touches it or slides over it.</summary>
public sealed class CampDropRes : UIView
{
    /// <summary>Several new drops appear one by one within this many seconds.</summary>
    public const float LongestDelay = 3;

    const string ChipEffects = "Prefabs/Effect/prop/";
    const float VanishSeconds = 1.5f,
        OverPaving = .06f;

    public Sound? Clip;
    public Node IconBtn = null!;
    public Image Icon = null!;

    /// <summary>The scale of the chips' effects, which are made for the much closer camera of a fight.</summary>
    public float ChipSize = 1;

    ItemItem m_DropItem = null!;
    Action<CampDropRes> m_Picked = null!;
    Vector3 m_AdaptWorldPos;
    Node m_Scene = null!;
    Node? m_DropRes;

    /// <summary>Seconds until the drop's icon appears.</summary>
    float m_RandomTime;

    public int ItemId => m_DropItem.id;

    /// <param name="picked">Called when the drop is picked up. Has to book the drop and destroy the icon.</param>
    public static CampDropRes Create(CampsiteUI camp, int itemId, Vector3 place, float delay, Action<CampDropRes> picked)
    {
        var icon = ResManager.Instance.LoadGameObject(Wndid.CampDropRes, camp.GetRedHeartNodeTsf()).Get<CampDropRes>()!;
        icon.SetInfo(itemId, picked);
        icon.SetPos(camp.m_FightNode, place, delay);
        return icon;
    }

    void SetInfo(int itemId, Action<CampDropRes> picked)
    {
        m_DropItem = TemplateHelper.ItemData.Get(itemId) ?? throw new KeyNotFoundException($"There is no item {itemId} to lie in the camp.");
        m_Picked = picked;
        IconBtn.Active = false;
        IconBtn.Add<CampResClick>().RespondClick = RespondClick;
        AssetHelper.SetSpriteByName(Icon, m_DropItem.image_grow);
    }

    void SetPos(Node scene, Vector3 place, float delay) => (m_Scene, m_AdaptWorldPos, m_RandomTime) = (scene, place, delay);

    /// <summary>A random point around a center, more often close to it.</summary>
    public static Vector3 Around(Vector3 middle, float reach)
    {
        var (sin, cos) = MathF.SinCos(GameRandom.Cosmetic.Range(-MathF.PI, MathF.PI));
        return middle + new Vector3(cos, sin, 0) * GameRandom.Cosmetic.Range(-reach, reach);
    }

    /// <summary>The position of the drop's icon on the UI.</summary>
    public Vector3 GetResPos() => IconBtn.Position;

    protected override void OnLateUpdate()
    {
        if (!IconBtn.Active && (m_RandomTime -= Time.Delta) < 0)
            Appear();
        if (IconBtn.Active)
            Area.Offset = UiTools.WorldToRectPos(Node, m_AdaptWorldPos, Node.Parent!.Area);
    }

    // Chips are shown as an effect in the scene. Their icon stays invisible and only catches the touch.
    void Appear()
    {
        IconBtn.Active = true;
        if (!SpecialItemIdConstVal.CAMP_DROP_RES_UI.ContainsKey(ItemId))
            return;
        m_DropRes = ChipEffect("_chixu");
        Icon.Node.Active = false;
    }

    Node ChipEffect(string ending)
    {
        var holder = new Node("Chip", m_Scene) { Position = m_AdaptWorldPos with { Z = -OverPaving }, LocalScale = new(ChipSize) };
        ResManager.Instance.LoadGameObject(ChipEffects + m_DropItem.name + ending, holder);
        return holder;
    }

    public void RespondClick()
    {
        if (m_DropRes != null)
            ChipEffect("_xiaoshi").Destroy(VanishSeconds);
        AudioManager.Instance.PlayOneShot(Clip);
        m_Picked(this);
    }

    protected override void OnDestroy() => m_DropRes?.Destroy();
}
