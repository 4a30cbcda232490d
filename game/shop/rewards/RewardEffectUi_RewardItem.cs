namespace Vornic;

/// <summary>An icon that flies to its counter.</summary>
public sealed class RewardEffectUi_RewardItem : UIView
{
    const float BurstSeconds = .3f,
        UnitsASecond = 5;

    /// <summary>How far the icon flies to the side, as a fraction of the distance.</summary>
    const float Swing = .22f;

    public Image Icon = null!;

    ItemItem m_Item = null!;
    RewardEffectUi? m_Parent;
    CommonUI m_CommonUi = null!;

    public void Init(ItemItem item, Vector3 scatterPos, Vector3 startPos, RewardEffectUi parent, CommonUI commonUi)
    {
        (m_Item, m_Parent, m_CommonUi) = (item, parent, commonUi);
        Node.Active = true;
        InitIcon(item);
        Node.Position = startPos;
        Tween.Run(Icon.Node, BurstSeconds, t => Icon.Node.LocalScale = new(.3f + .7f * t)).Easing(Ease.OutBack);
        InitLockPos(item.id, scatterPos);
    }

    void InitLockPos(int itemId, Vector3 scatterPos)
    {
        var target = m_CommonUi.GetIconById(itemId)!.Node;
        Tween.Move(Node, scatterPos, BurstSeconds).Easing(Ease.OutCubic).Then(() => Fly(target));
    }

    void InitIcon(ItemItem item)
    {
        Icon.Node.Active = true;
        Icon.Enabled = item.propEffect.Length == 0;
        if (Icon.Enabled)
            AssetHelper.SetSpriteByName(Icon, item.image_grow);
        else
            UiTools.GetEffect(item.propEffect, Icon.Node);
    }

    // The counter's position is read in every frame, because it changes when the menu replaces a fight.
    void Fly(Node target)
    {
        Vector3 from = Icon.Node.Position,
            way = target.Position - from;
        float swing = way.X > 0 ? Swing : -Swing;
        Tween
            .Run(
                Icon.Node,
                way.Length() / UnitsASecond,
                t =>
                {
                    if (target.IsAlive())
                        way = target.Position - from;
                    Icon.Node.Position = from + way * t + new Vector3(-way.Y, way.X, 0) * swing * MathF.Sin(t * MathF.PI);
                }
            )
            .Easing(Ease.InCubic)
            .Then(OnCompleteOne);
    }

    void OnCompleteOne()
    {
        Land(true);
        CoinChime.Ring();
        Node.Destroy();
    }

    void Land(bool seen)
    {
        if (m_Parent is not { } parent)
            return;
        m_Parent = null;
        bool last = parent.EndOne(m_Item.id);
        if (m_CommonUi.IsAlive())
            m_CommonUi.UnLockById(m_Item.id, last, seen);
    }

    // Reports the arrival however the flight ended, so that the counter doesn't wait for ever.
    protected override void OnDestroy() => Land(false);
}
