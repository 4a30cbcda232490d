namespace Vornic;

/// <summary>
/// Over all windows: what the player is given bursts out of the place it came from and flies to its counter, which stands still
/// until the last piece has landed. It only shows: who sends <see cref="Events.ShowRewardGetEffect"/> grants the item right after.
/// </summary>
public sealed class RewardEffectUi : BaseUi
{
    public Cells<RewardEffectUi_RewardItem> RewardItem = null!;

    /// <summary>How many pieces of an item are on their way.</summary>
    readonly Dictionary<int, int> m_IdEffectCountDic = [];
    const float LookSeconds = .8f;
    float m_RewardEffectRadius;
    int m_RewardEffectNum;

    protected override void InitOnceInfo()
    {
        Events.ShowRewardGetEffect.Listen(ShowRewardEffect);
        Events.ShowRewardGetEffect.Keep();
    }

    public override void Init(object? arg)
    {
        m_RewardEffectRadius = Config.Float(ConfigKey.REWARD_EFFECT_RADIUS);
        m_RewardEffectNum = Config.Int(ConfigKey.REWARD_EFFECT_NUM);
    }

    public override void Release()
    {
        Events.ShowRewardGetEffect.Forget(ShowRewardEffect);
        m_IdEffectCountDic.Clear();
        Lower();
        base.Release();
    }

    void ShowRewardEffect(int itemId, double count, Vector3 startPos)
    {
        if (UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel) is not { } bar || bar.GetIconById(itemId) == null)
            return;
        int flying = m_IdEffectCountDic.GetValueOrDefault(itemId);
        int pieces =
            !Node.ActiveInScene ? 0
            : count < 0 || count > m_RewardEffectNum ? m_RewardEffectNum
            : (int)count;
        if (pieces == 0 || TemplateHelper.ItemData.Get(itemId) is not { } item)
        {
            if (flying == 0)
                bar.UnLockById(itemId, true, false); // the sender may have stopped it
            return;
        }
        m_IdEffectCountDic[itemId] = flying + pieces;
        bar.UnLockById(itemId, false, false);
        bar.Lift(true);
        for (int i = 0; i < pieces; i++)
        {
            float away = pieces == 1 ? 0 : GameRandom.Cosmetic.Range(.2f * m_RewardEffectRadius, m_RewardEffectRadius);
            var (up, right) = MathF.SinCos(GameRandom.Cosmetic.Range(0, 360) * MathF.PI / 180);
            RewardItem.GetInstance().Init(item, startPos + away * new Vector3(right, up, 0), startPos, this, bar);
        }
    }

    /// <summary>A piece has landed. True when no other of its kind is on the way.</summary>
    public bool EndOne(int itemId)
    {
        int left = m_IdEffectCountDic[itemId] = Math.Max(0, m_IdEffectCountDic.GetValueOrDefault(itemId) - 1);
        if (!IsFlying)
            Node.After(LookSeconds, Clock.Unpaused, Lower);
        return left == 0;
    }

    public bool IsFlying => m_IdEffectCountDic.Values.Any(left => left > 0);

    void Lower()
    {
        if (!IsFlying)
            UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)?.Lift(false);
    }
}
