namespace Vornic;

/// <summary>The stand-in for an advertisement: a picture with a line, until the time is up. Closed before that it earns nothing.</summary>
public class AdCard : Component
{
    const float LastLook = .5f;

    public float Seconds = 5;

    /// <summary>One of them is shown.</summary>
    public Node[] Spots = [];
    public Image Bar = null!;
    public Text Left = null!;
    public Node Done = null!;
    public Button Picture = null!,
        Close = null!;

    readonly TaskCompletionSource<bool> watched = new();
    float time;

    /// <summary>Answers when the card goes, whatever takes it away.</summary>
    public Task<bool> Watched => watched.Task;

    protected override void OnCreate()
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this); // the back key has to wait as well
        Close.AddClick(() => Node.Destroy());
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
