namespace Vornic;

/// <summary>Something that lies on the map of a fight and can be taken.</summary>
public abstract class BaseProp : Component
{
    /// <summary>In the vehicle stage the street comes toward the hero.</summary>
    public const float StreetSpeed = 12;

    public GameProp m_PropName;

    /// <summary>Factor for the damage of what it lends.</summary>
    public float DamageCoefficient = 1;

    protected Node? m_NameMesh;
    protected Vector3 m_Speed;
    bool m_HasBroadGain;

    protected static bool IsHeroOrCarrier(Collider other) => other.Tag is GameConstVal.DamageRangeTag or GameConstVal.CarrierTag;

    /// <summary>On foot he is above what touches, on a vehicle below it.</summary>
    protected static Player? HeroOf(Collider other) => other.Node.GetAbove<Player>() ?? other.Node.GetBelow<Player>(hidden: true);

    protected override void OnCreate()
    {
        m_NameMesh = Node.Find(GameConstVal.TextMeshName);
        if (General.mg.CurScene.GetSceneType() == PassType.CarPass)
            m_Speed = new(0, -StreetSpeed, 0);
    }

    protected override void OnUpdate()
    {
        if (m_Speed != default)
            Node.Position += m_Speed * BaseScene.GetDtTime();
    }

    /// <summary>Well inside the picture: its glitter at the edge is not enough to find it by.</summary>
    public bool m_InCameraView => Camera.Main?.IsInView(Node.Position, margin: .12f) ?? false;

    protected WorldText? Label => (m_NameMesh ??= Node.Find(GameConstVal.TextMeshName))?.Get<WorldText>();

    /// <summary>Writes the item's name over it in the player's language.</summary>
    public void AdapterName(string itemName)
    {
        if (Label is { } label && TemplateHelper.GetItemDataByName(itemName) is { } item)
            label.Text = TemplateHelper.GetTipsInCurLanguage(item.sourceLanguage);
    }

    /// <summary>It was taken. Told once.</summary>
    public void BroadGainProp()
    {
        if (m_HasBroadGain)
            return;
        m_HasBroadGain = true;
        AudioManager.Instance.PlayOneShot(AudioConfig.GAIN_PROP);
        if (m_NameMesh != null)
            m_NameMesh.Active = false;
        Events.GainProp.Send(m_PropName, Node);
    }

    /// <summary>The hero has begun to work on it.</summary>
    public void BroadCollectingProp() => Events.CollectingProp.Send(m_PropName, Node);

    /// <summary>Takes it off the map.</summary>
    protected void Remove()
    {
        if (General.mg.CurScene.GetPropMgr() is { } props)
            props.RemoveProp(Node);
        else
            Node.Destroy();
    }
}
