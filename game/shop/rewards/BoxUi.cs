namespace Vornic;

/// <summary>
/// The base of windows in which a box opens and its contents fly to the counters. The contents are granted before the animation, so closing the
/// window early loses nothing.
/// </summary>
public abstract class BoxUi : BaseUi
{
    const float ShakeSeconds = .6f;

    /// <summary>The buttons, which are hidden after a choice, and the effect of the opening box.</summary>
    public Node Choices = null!,
        Burst = null!;

    /// <summary>The rewards in the box, and how many icons fly for each.</summary>
    protected readonly List<(ItemDTO Item, double Pieces)> Rewards = [];

    /// <summary>Whether the box's reward has been granted. It is only granted once, whatever the player taps afterwards.</summary>
    protected bool Claimed { get; private set; }
    bool flown;

    protected abstract Image Closed { get; }
    protected abstract Image Opened { get; }
    protected virtual string Sound => AudioConfig.COIN_BOX;

    /// <summary>The height above the box at which the icons start, in world units.</summary>
    protected virtual float AboveBox => 1.5f;

    static void SetCounterLocked(int itemId, bool locked) => UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)?.UnLockById(itemId, !locked, false);

    /// <summary>Grants the box's reward and opens the box.</summary>
    protected void Claim(Func<bool> book)
    {
        if (Claimed)
            return;
        foreach (var (item, _) in Rewards)
            SetCounterLocked(item.itemId, true);
        Claimed = book();
        if (!this.IsAlive())
            UnlockCounters();
        else if (Claimed)
            OnOpen();
        else
            TouchClose();
    }

    /// <summary>Grants all rewards in the box.</summary>
    protected bool Grant()
    {
        foreach (var (item, _) in Rewards)
            GameItemFactory.GetInstance().AddItem(item);
        return true;
    }

    void OnOpen()
    {
        Choices.Active = false;
        BoxShake.Run(Closed.Node, Opened.Node, ShakeSeconds, CompleteOpen);
    }

    void CompleteOpen()
    {
        Burst.Active = flown = true;
        foreach (var (item, pieces) in Rewards)
            Events.ShowRewardGetEffect.Send(item.itemId, pieces, Closed.Node.Position + new Vector3(0, AboveBox, 0));
        AudioManager.Instance.PlayOneShot(Sound);
        CloseAfter(Config.Int(ConfigKey.OPEN_BOX_DELAY_SECOND));
    }

    // Lets the counters show their real values again if no icons will arrive.
    void UnlockCounters()
    {
        foreach (var (item, _) in Rewards)
            SetCounterLocked(item.itemId, false);
    }

    public override void Release()
    {
        if (!flown)
            UnlockCounters();
        base.Release();
    }
}
