namespace Vornic;

/// <summary>
/// Shows rewards above all windows: icons fly from where the reward was given to its counter, which doesn't change until the last one has arrived.
/// This is only the animation: whoever sends <see cref="Events.ShowRewardGetEffect"/> grants the reward right after that.
/// </summary>
public sealed class RewardEffectUi : BaseUi
{
    public ListCells<RewardEffectUi_RewardItem> RewardItem = null!;

    /// <summary>The number of icons in flight, by item.</summary>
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
        LowerCounters();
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
                bar.UnLockById(itemId, true, false); // the sender may have stopped the counter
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

    /// <summary>Counts an icon that has arrived at its counter. Returns true if it was the last one of its item.</summary>
    public bool EndOne(int itemId)
    {
        int left = m_IdEffectCountDic[itemId] = Math.Max(0, m_IdEffectCountDic.GetValueOrDefault(itemId) - 1);
        if (!IsFlying)
            Node.After(LookSeconds, Clock.Unpaused, LowerCounters);
        return left == 0;
    }

    public bool IsFlying => m_IdEffectCountDic.Values.Any(left => left > 0);

    void LowerCounters()
    {
        if (!IsFlying)
            UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)?.Lift(false);
    }
}
