namespace Vornic.Engine;

public enum Ease
{
    Linear,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InSine,
    OutSine,
    InOutSine,
    OutBack,
    InBack,
    OutElastic,
    OutBounce,
}

/// <summary>Changes a value smoothly over frame time. If its node is destroyed, the tween ends without calling the actions of <see cref="Then"/>.</summary>
public sealed class Tween
{
    static readonly List<Tween> running = [];

    readonly Node node;
    readonly Action<float> setValue;
    readonly float seconds;
    float elapsed;
    Ease ease = Engine.Ease.OutQuad;
    Action? endActions;
    int loopCount = 1; // 0 for ever
    bool backAndForth;

    Tween(Node node, float seconds, Action<float> set)
    {
        this.node = node;
        this.seconds = seconds;
        this.setValue = set;
    }

    public bool Ended { get; private set; }

    /// <summary>Starts a tween that calls <paramref name="set"/> every frame with its progress, which goes from 0 to 1 and follows the easing.</summary>
    public static Tween Run(Node node, float seconds, Action<float> set)
    {
        var tween = new Tween(node, seconds, set);
        running.Add(tween);
        return tween;
    }

    public static Tween Move(Node node, Vector3 to, float seconds)
    {
        Vector3? from = null;
        return Run(node, seconds, t => node.Position = Vector3.Lerp(from ??= node.Position, to, t));
    }

    public static Tween Scale(Node node, Vector3 to, float seconds)
    {
        Vector3? from = null;
        return Run(node, seconds, t => node.LocalScale = Vector3.Lerp(from ??= node.LocalScale, to, t));
    }

    /// <summary>Swings the node's rotation to and fro, less and less, until it is back where it began. With an <paramref name="elasticity"/> below 1 it swings less far to the other side.</summary>
    public static Tween PunchRotation(Node node, Vector3 degrees, float seconds, int swings = 10, float elasticity = 1)
    {
        Vector3? from = null;
        return Run(
                node,
                seconds,
                t =>
                {
                    from ??= node.LocalAngles;
                    float swing = MathF.Sin(t * swings * MathF.PI) * (1 - t);
                    if (swing < 0)
                        swing *= elasticity;
                    node.LocalAngles = t >= 1 ? from.Value : from.Value + degrees * swing;
                }
            )
            .Easing(Engine.Ease.Linear);
    }

    /// <summary>Makes the node larger and smaller by turns, less and less, until it has its original size again.</summary>
    public static Tween PunchScale(Node node, float by, float seconds)
    {
        Vector3? from = null;
        return Run(
                node,
                seconds,
                t =>
                {
                    from ??= node.LocalScale;
                    node.LocalScale = from.Value * (1 + by * MathF.Sin(t * MathF.PI * 3) * (1 - t));
                }
            )
            .Easing(Engine.Ease.Linear);
    }

    public Tween Easing(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    public Tween Delay(float seconds)
    {
        elapsed = -seconds;
        return this;
    }

    /// <summary>Adds an action that is called when the tween has reached its end.</summary>
    public Tween Then(Action action)
    {
        endActions += action;
        return this;
    }

    /// <summary>Runs the tween this many times, or for ever with 0. With <paramref name="backAndForth"/> each time goes to the end and back to the start.</summary>
    public Tween Loop(int times = 0, bool backAndForth = false)
    {
        loopCount = times;
        this.backAndForth = backAndForth;
        return this;
    }

    /// <summary>Stops the tween where it is. With <paramref name="finish"/> it first jumps to its end and calls the actions of <see cref="Then"/>.</summary>
    public void Stop(bool finish = false)
    {
        if (Ended)
            return;
        Ended = true;
        if (!finish)
            return;
        setValue(backAndForth ? 0 : 1);
        endActions?.Invoke();
    }

    /// <summary>Stops all tweens of a node, each like <see cref="Stop"/>.</summary>
    public static void StopAll(Node node, bool finish = false)
    {
        int count = running.Count;
        for (int i = 0; i < count; i++)
            if (running[i].node == node)
                running[i].Stop(finish);
    }

    internal static void Advance(float delta)
    {
        int count = running.Count;
        for (int i = 0; i < count; i++)
            if (!running[i].Ended)
                ExceptionGuard.Call((running[i], delta), static x => x.Item1.Step(x.delta));
        running.RemoveAll(static t => t.Ended);
    }

    void Step(float delta)
    {
        if (!node.IsAlive())
        {
            Ended = true;
            return;
        }
        elapsed += delta;
        if (elapsed <= 0)
            return;
        float length = backAndForth ? seconds * 2 : seconds;
        float rounds = length > 0 ? elapsed / length : 1;
        bool over = loopCount > 0 && rounds >= loopCount - 1e-4f;
        float part = over ? 1 : rounds - MathF.Floor(rounds);
        setValue(ApplyEase(ease, backAndForth ? 1 - MathF.Abs(1 - 2 * part) : part));
        if (!over || Ended)
            return;
        Ended = true;
        if (node.IsAlive())
            endActions?.Invoke();
    }

    static Tween() => Host.Ended += running.Clear;

    /// <summary>Converts the linear progress of a tween, from 0 to 1, to its eased progress.</summary>
    public static float ApplyEase(Ease ease, float t) =>
        ease switch
        {
            Engine.Ease.InQuad => t * t,
            Engine.Ease.OutQuad => 1 - (1 - t) * (1 - t),
            Engine.Ease.InOutQuad => t < .5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
            Engine.Ease.InCubic => t * t * t,
            Engine.Ease.OutCubic => 1 - MathF.Pow(1 - t, 3),
            Engine.Ease.InOutCubic => t < .5f ? 4 * t * t * t : 1 - 4 * MathF.Pow(1 - t, 3),
            Engine.Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
            Engine.Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
            Engine.Ease.InOutSine => .5f - MathF.Cos(t * MathF.PI) / 2,
            Engine.Ease.OutBack => 1 + 2.70158f * MathF.Pow(t - 1, 3) + 1.70158f * MathF.Pow(t - 1, 2),
            Engine.Ease.InBack => 2.70158f * t * t * t - 1.70158f * t * t,
            Engine.Ease.OutElastic => t is 0 or 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - .75f) * MathF.Tau / 3) + 1,
            Engine.Ease.OutBounce => Bounce(t),
            _ => t,
        };

    static float Bounce(float t)
    {
        const float n = 7.5625f,
            d = 2.75f;
        if (t < 1 / d)
            return n * t * t;
        if (t < 2 / d)
            return n * (t -= 1.5f / d) * t + .75f;
        if (t < 2.5f / d)
            return n * (t -= 2.25f / d) * t + .9375f;
        return n * (t -= 2.625f / d) * t + .984375f;
    }
}
