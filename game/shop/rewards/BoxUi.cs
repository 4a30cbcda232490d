namespace Vornic;

/// <summary>
/// A box that shakes, bursts open and lets what was in it fly to the counters. All of it is the player's before the box begins to shake,
/// so nothing is lost when the window goes too early.
/// </summary>
public abstract class BoxUi : BaseUi
{
    const float ShakeSeconds = .6f;

    /// <summary>The buttons, there until one is taken, and what bursts out of the box.</summary>
    public Node Choices = null!,
        Burst = null!;

    /// <summary>What the player is given, and how many pieces of it are seen to fly.</summary>
    protected readonly List<(ItemDTO Item, double Pieces)> Rewards = [];

    /// <summary>The reward is taken once, whatever button or advertisement comes after.</summary>
    protected bool Claimed { get; private set; }
    bool flown;

    protected abstract Image Closed { get; }
    protected abstract Image Opened { get; }
    protected virtual string Sound => AudioConfig.COIN_BOX;

    /// <summary>Where the pieces come from, in units of the world.</summary>
    protected virtual float AboveBox => 1.5f;

    static void Hold(int itemId, bool still) => UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)?.UnLockById(itemId, !still, false);

    /// <summary>Books the reward and opens the box.</summary>
    protected void Claim(Func<bool> book)
    {
        if (Claimed)
            return;
        foreach (var (item, _) in Rewards)
            Hold(item.itemId, true);
        Claimed = book();
        if (!this.IsAlive())
            Thaw();
        else if (Claimed)
            OnOpen();
        else
            TouchClose();
    }

    /// <summary>Grants all there is in it.</summary>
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
        Node.After(Config.Int(ConfigKey.OPEN_BOX_DELAY_SECOND), Clock.Unpaused, TouchClose);
    }

    // Counters that wait for pieces that will never fly go on.
    void Thaw()
    {
        foreach (var (item, _) in Rewards)
            Hold(item.itemId, false);
    }

    public override void Release()
    {
        if (!flown)
            Thaw();
        base.Release();
    }
}
