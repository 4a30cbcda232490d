namespace Vornic;

/// <summary>A pickup on the map of a fight.</summary>
public abstract class BaseProp : Component
{
    /// <summary>The speed at which the street moves towards the hero in a vehicle stage.</summary>
    public const float StreetSpeed = 12;

    public GameProp m_PropName;

    /// <summary>A factor on the damage of the gun, pet or vehicle in the pickup.</summary>
    public float DamageCoefficient = 1;

    /// <summary>Where the pickup lies once it has landed, if it was thrown.</summary>
    [NotCopied]
    public Vector3? Landing;

    protected Node? m_NameMesh;
    protected Vector3 m_Speed;
    bool m_HasBroadGain;

    protected static bool IsHeroOrCarrier(Collider other) => other.Tag is GameConstVal.DamageRangeTag or GameConstVal.CarrierTag;

    /// <summary>The hero to whom a collider belongs. On foot his node is above it, in a vehicle below.</summary>
    protected static Player? HeroOf(Collider other) => other.Node.GetAbove<Player>() ?? other.Node.GetBelow<Player>(includeInactive: true);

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

    public bool m_InCameraView => PlainView.Has(Node);

    protected WorldText? Label => (m_NameMesh ??= Node.Find(GameConstVal.TextMeshName))?.Get<WorldText>();

    /// <summary>Shows the item's name above the pickup in the player's language.</summary>
    public void AdapterName(string itemName)
    {
        if (Label is { } label && TemplateHelper.GetItemDataByName(itemName) is { } item)
            (label.FontLanguage, label.Text) = (AssetHelper.GetCurrentLanguageFont(), TemplateHelper.GetTipsInCurLanguage(item.sourceLanguage));
    }

    /// <summary>Reports that the pickup was taken. Only the first call counts.</summary>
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

    /// <summary>Reports that the hero has begun to open or collect the pickup.</summary>
    public void BroadCollectingProp() => Events.CollectingProp.Send(m_PropName, Node);

    /// <summary>Removes the pickup from the map.</summary>
    protected void Remove()
    {
        if (General.mg.CurScene.GetPropMgr() is { } props)
            props.RemoveProp(Node);
        else
            Node.Destroy();
    }
}
