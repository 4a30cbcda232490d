namespace Vornic;

/// <summary>A box of the shop as it is opened, alone or as one of ten.</summary>
public sealed class OpenTenMixBoxUI_Box : View
{
    public const float RockSeconds = 1;

    /// <summary>Each has a hidden light for every level of rarity, named by its number.</summary>
    public Image box_close = null!,
        box_open = null!;

    public void ChangeBoxImage(int index)
    {
        AssetHelper.SetSpriteByName(box_close, string.Format(ResPathDef.BOX_CLOSE_PATH, index));
        AssetHelper.SetSpriteByName(box_open, string.Format(ResPathDef.BOX_OPEN_PATH, index));
    }

    public void SetBoxEffect(int level)
    {
        box_close.Node.Find($"{level}")?.Active = true;
        box_open.Node.Find($"{level}")?.Active = true;
    }

    /// <summary>It swells and rattles until it bursts open.</summary>
    public void Shake(Action opened) =>
        BoxShake.Run(
            box_close.Node,
            box_open.Node,
            RockSeconds,
            () =>
            {
                AudioManager.Instance.PlayOneShot(AudioConfig.NORMAL_BOX);
                opened();
            }
        );
}
