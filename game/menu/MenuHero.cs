namespace Vornic;

/// <summary>The hero in the main menu, with his weapons and pet. The models of the skins are the child nodes of "Hero".</summary>
public sealed class MenuHero : Component
{
    const string Models = "Prefabs/Weapon/MainUI/";

    /// <summary>Where the hero's pet stands in the menu.</summary>
    public Node PetNode = null!;
    public DragRoleModel Turntable = null!;

    /// <summary>A place on the hero for a weapon or pet, and the model that is there now.</summary>
    sealed class Hold
    {
        public string Path = "";
        public Node? Parent,
            Thing;
    }

    readonly Hold m_ShowWeapon = new(),
        m_ShowSubWeapon = new(),
        m_ShowPet = new();
    Node? body;
    bool turned;

    // He greets when he is tapped, but not when he is turned.
    protected override void OnCreate()
    {
        Turntable.OnPointerDownEvent += _ => turned = false;
        Turntable.OnDragEvent += _ => turned = true;
        Turntable.OnPointerUpEvent += _ =>
        {
            if (!turned)
                Greet();
        };
    }

    /// <summary>Shows the skin, gun, second weapon and pet that the player has chosen.</summary>
    public void Dress()
    {
        foreach (var skin in TemplateHelper.ItemTypeMapData.GetValueOrDefault(ItemTypeConstVal.SKIN) ?? [])
        {
            if (Node.Find("Hero/" + skin.closeBoxImg) is not { } model)
                continue;
            model.Active = skin.id == SystemMgr.Current.m_MiscMgr.CurSkin;
            if (model.Active)
                body = model;
        }
        if (body == null)
            return;
        var (gun, second, pet) = Held;
        Take(m_ShowWeapon, body.FindDescendant("weapon_bip"), gun);
        Take(m_ShowSubWeapon, body.FindDescendant("Bip001 L Thigh"), second);
        Take(m_ShowPet, PetNode, pet);
        m_ShowPet.Thing?.GetBelow<Animator>()?.Play(GameConstVal.IdleUi);
    }

    /// <summary>The templates of the gun, second weapon and pet that the player has chosen.</summary>
    public static (string Gun, string Second, string Pet) Held
    {
        get
        {
            var weapons = SystemMgr.Current.m_WeaponMgr;
            return (
                ModelOf(weapons.GetCurMainWeapon(), GunRaise.IsGolden),
                ModelOf(weapons.GetCurSubWeapon(), GearRaise.IsRaised),
                ModelOf(weapons.GetCurPet(), GearRaise.IsRaised)
            );
        }
    }

    /// <summary>The template for showing a weapon or pet in the menu.</summary>
    public static string ModelOf(ItemItem item, bool raised) =>
        Models
        + item.showtype switch
        {
            ItemTypeConstVal.PET => "pet/" + item.name,
            ItemTypeConstVal.SUB_WEAPON => (raised ? "Sub/Super/" : "Sub/") + item.name,
            _ => item.name + (raised ? "_s" : ""),
        };

    static string ModelOf(string? name, Func<ItemItem, bool> isRaised) =>
        TemplateHelper.GetItemDataByName(name ?? "") is { } item ? ModelOf(item, isRaised(item)) : "";

    static void Take(Hold hold, Node? parent, string path)
    {
        if (hold.Path == path && hold.Parent == parent)
            return;
        hold.Thing?.Destroy();
        (hold.Path, hold.Parent, hold.Thing) = (path, parent, null);
        if (path == "" || parent == null)
            return;
        hold.Thing = ResManager.Instance.LoadGameObject(path, parent);
    }

    public void Greet() => Play("greet");

    public void Play(string clip) => body?.Get<Animator>()?.Play(clip, 0);
}
