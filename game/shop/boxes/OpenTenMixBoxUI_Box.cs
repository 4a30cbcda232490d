namespace Vornic;

/// <summary>A box of the shop as it is opened, alone or as one of ten.</summary>
public sealed class OpenTenMixBoxUI_Box : View
{
    public const float m_BoxRockTime = 1;

    /// <summary>Each has a hidden light for every level of rarity, named by its number.</summary>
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

    /// <summary>It swells and rattles until it bursts open.</summary>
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
