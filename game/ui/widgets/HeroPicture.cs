namespace Vornic;

/// <summary>
/// On an image that shows the hero: he wears what he wears now. There is a picture for each of his models, with the model's name at the
/// end, like "Fight/Victor/hero_homespun".
/// </summary>
public sealed class HeroPicture : Component
{
    const string Hero = "/hero";

    string picture = "";

    protected override void OnCreate() => picture = Get<Image>()!.Sprite!.Name;

    protected override void OnEnable()
    {
        Events.SkinChange.Listen(Dress);
        Dress();
    }

    protected override void OnDisable() => Events.SkinChange.Forget(Dress);

    void Dress() => AssetHelper.SetSpriteByName(Node, Worn(picture));

    /// <summary>The name of a picture with the clothes that the hero wears now, if it is one of him.</summary>
    public static string Worn(string picture) => picture.EndsWith(Hero) ? picture[..^(Hero.Length - 1)] + Model : picture;

    static string Model =>
        TemplateHelper.ItemData.Get(SystemMgr.Current.m_MiscMgr.CurSkin) is { } skin
        && Templates.Find(PlayerMgr.PathOf(skin))?.Find("ModelNode/hero")?.Get<Model>() is { } body
            ? body.ModelName
            : "hero";
}
