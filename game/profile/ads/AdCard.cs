namespace Vornic;

/// <summary>The stand-in for an advertisement. Closed before its time is up it earns nothing.</summary>
public class AdCard : Component
{
    public float Seconds = 5;
    public Image Bar = null!;
    public Text Left = null!;
    public Node Gift = null!, Done = null!;
    public Button Close = null!;

    readonly TaskCompletionSource<bool> watched = new();
    float time;

    /// <summary>Answers when the card goes, whatever takes it away.</summary>
    public Task<bool> Watched => watched.Task;

    protected override void OnCreate()
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this);   // the back key has to wait as well
        Close.AddClick(() => Node.Destroy());
    }

    protected override void OnUpdate()
    {
        time = MathF.Min(time + Time.Delta, Seconds);
        Bar.FillAmount = time / Seconds;
        Left.Content = time < Seconds ? $"{MathF.Ceiling(Seconds - time)}" : "";
        Done.Active = time >= Seconds;
        Gift.LocalAngles = new(0, 0, 4 * MathF.Sin(time * 5));
    }

    protected override void OnDestroy() => watched.TrySetResult(time >= Seconds);
}
