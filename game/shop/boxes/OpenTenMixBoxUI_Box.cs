namespace Vornic;

/// <summary>A box of the shop that is being opened, alone or as one of ten.</summary>
public sealed class OpenTenMixBoxUI_Box : UIView
{
    public const float m_BoxRockTime = 1;

    /// <summary>The pictures of the closed and the open box. Each has a hidden light for every rarity, named by its number.</summary>
    public Image m_box_close = null!,
        m_box_open = null!;

    public void ChangeBoxImage(int index)
    {
        AssetHelper.SetSpriteByName(m_box_close, string.Format(ResPathDef.BOX_CLOSE_PATH, index));
        AssetHelper.SetSpriteByName(m_box_open, string.Format(ResPathDef.BOX_OPEN_PATH, index));
    }

    public void SetBoxEffect(int level)
    {
        m_box_close.Node.Find($"{level}")?.Active = true;
        m_box_open.Node.Find($"{level}")?.Active = true;
    }

    /// <summary>Shakes the box until it opens.</summary>
    public void Shake(Action opened) =>
        BoxShake.Run(
            m_box_close.Node,
            m_box_open.Node,
            m_BoxRockTime,
            () =>
            {
                AudioManager.Instance.PlayOneShot(AudioConfig.NORMAL_BOX);
                opened();
            }
        );
}
