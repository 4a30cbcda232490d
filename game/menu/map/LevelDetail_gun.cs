namespace Vornic;

/// <summary>A stage that gives a weapon. Until it is reached, the weapon is a shadow without a name.</summary>
public sealed class LevelDetail_gun : View
{
    public StageMark level = null!;
    public Image GunIcon = null!,
        GunBottom = null!,
        mask = null!;
    public StageCard card = null!;
    public Text GunName = null!;
    public Node EffectNode = null!;
    public Button Retry = null!;

    public void Show(PassItem stage, ItemItem weapon, int current)
    {
        bool won = stage.id < current;
        level.Show(stage, current);
        card.Show(stage, gives: true, current);
        mask.FillAmount = LevelDetail_progress.WayAt(stage.id, current);
        Retry.Node.Active = won;
        AssetHelper.SetSpriteByName(GunIcon, weapon.image_grow);
        AssetHelper.SetSpriteByName(GunBottom, Prize.Stand(weapon));
        GunName.Content = won ? TemplateHelper.GetTipsInCurLanguage(weapon.sourceLanguage) : "???";
        if (won)
        {
            GunName.SetColor(Prize.NameColor(weapon));
            Prize.Light(weapon, EffectNode);
            return;
        }
        GunIcon.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.BLACK_COLOR)));
        GunBottom.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.BLACK_1_COLOR)));
    }
}
