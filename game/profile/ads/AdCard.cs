namespace Vornic;

/// <summary>The replacement for an advertisement: a picture with a text and a countdown. Closing it early earns nothing.</summary>
public class AdCard : UIView
{
    const float LastLook = .5f;

    public float Seconds = 5;

    /// <summary>The pictures of which a card shows a random one.</summary>
    public Node[] Spots = [];
    public Image Bar = null!;
    public Text Left = null!;
    public Node Done = null!;
    public Button Picture = null!,
        Close = null!;

    readonly TaskCompletionSource<bool> watched = new();
    float time;

    /// <summary>Completes when the card is destroyed. The result is whether the player has watched it to its end.</summary>
    public Task<bool> Watched => watched.Task;

    protected override void OnCreate()
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this); // also blocks the back key
        Close.AddClickListener(() => Node.Destroy());
        Spots[GameRandom.Cosmetic.Range(0, Spots.Length)].Active = true;
        Bar.FillAmount = 0;
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        Bar.FillAmount = time / Seconds;
        Left.Content = time < Seconds ? $"{MathF.Ceiling(Seconds - time)}" : "";
        if (time < Seconds)
            return;
        Done.Active = true;
        if (time >= Seconds + LastLook)
            Node.Destroy();
    }

    protected override void OnDestroy() => watched.TrySetResult(time >= Seconds);
}
