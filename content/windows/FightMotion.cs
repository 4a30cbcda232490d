/*
 * Moves parts of the fight's screen and its windows by components that change a node's scale,
 * alpha or place. Stamp, Ticking and CoinFlight start tweens when they are enabled, a text changes
 * or gold comes in; the others work their state out anew in OnUpdate. Passing and FirstSteps look
 * at BaseScene.TimeScale to tell whether the fight stands still. FirstSteps also needs a Group on
 * the stick's node, such as ShyStick adds, and overrides the alpha kept there.
 */
namespace Vornic.Content;

/// <summary>Comes down like a stamp, with its sound and sparks.</summary>
public sealed class Stamp : Component
{
    public string Sound = "", Sparks = "";
    public float Wait = .12f;

    protected override void OnEnable()
    {
        const float seconds = .2f;
        // OnEnable can run more than once, so a Group from an earlier time is used again. Alpha 0
        // hides the node until the wait is over and the tween takes hold.
        var group = Node.Get<Group>() ?? Node.Add<Group>();
        group.Alpha = 0;
        // Falls from scale 2.6 to 1 while alpha goes from 0 to 1. With the usual wait it lands .32
        // seconds after enabling, and the punch comes only then because both change the scale.
        Tween.Run(Node, seconds, t => (Node.LocalScale, group.Alpha) = (new(2.6f - 1.6f * t), t)).After(Wait).Easing(Ease.InQuad).Then(() =>
        {
            AudioManager.Instance.PlayOneShot(Sound);
            AudioManager.Instance.Vibrate();
            Tween.PunchScale(Node, -.09f, .35f);
            if (Sparks != "") UiTools.GetEffect(Sparks, Node);
        });
    }
}

/// <summary>Bits of paper that shoot up and flutter down.</summary>
public sealed class Confetti : Component
{
    const int Count = 60;
    const float Wait = .3f, Fall = 900;
    static readonly uint[] colors = [0xffd24a, 0xff5a4a, 0x6dbcfb, 0x8fe160, 0xcf90ff, 0xffffff];

    readonly List<(Node Bit, Vector2 Speed, float Turn)> bits = [];
    float age = -Wait;

    protected override void OnCreate()
    {
        for (int i = 0; i < Count; i++)
        {
            var bit = Kit.Image(Node, "bit", "Kit/Flat", Chance.Looks.Range(24f, 42f), Chance.Looks.Range(14f, 24f)).Hidden();
            bit.Get<Image>()!.Color = colors[i % colors.Length];
            bits.Add((bit, new(Chance.Looks.Range(-1300f, 1300f), Chance.Looks.Range(200f, 1900f)), Chance.Looks.Range(-400f, 400f)));
        }
    }

    protected override void OnUpdate()
    {
        age += Time.Delta;
        if (age < 0) return;
        foreach (var (bit, speed, turn) in bits)
        {
            // The air soon takes their speed; then they sink, swaying.
            float flown = (1 - MathF.Exp(-2.2f * age)) / 2.2f;
            bit.Active = true;
            // The value of flown nears 1 / 2.2, about .45, so the push dies out while the sinking
            // goes on at up to 378 a second. With an upward speed of 1900 the bit is at 768 - 225
            // = 543 after one second.
            bit.Area!.Place = speed * flown + new Vector2(24 * MathF.Sin(age * 4 + turn), -Fall * (age - flown) * .42f);
            bit.LocalAngles = new(0, 0, turn * age);
            bit.LocalScale = new(1, MathF.Cos(age * 7 + turn), 1);
        }
        if (age > 7) Node.Destroy();
    }
}

/// <summary>Comes and goes, as what wants to be seen.</summary>
public sealed class Beating : Component
{
    public float Least = .35f, Seconds = .8f;
    /// <summary>
    /// One full wave takes Seconds, which must not be zero, and alpha runs between Least and 1. The
    /// node needs a Graphic.
    /// </summary>
    protected override void OnUpdate() => Get<Graphic>()!.Alpha = Least + (1 - Least) * (.5f + .5f * MathF.Cos((float)Time.Total * MathF.Tau / Seconds));
}

/// <summary>Jumps a little whenever the text on its node changes.</summary>
public sealed class Ticking : Component
{
    string said = "";
    protected override void OnUpdate()
    {
        if (Get<Text>()!.Content is var now && now == said) return;
        said = now;
        Tween.StopAll(Node);
        Tween.Run(Node, .3f, t => Node.LocalScale = new(1.35f - .35f * t)).Easing(Ease.OutCubic);
    }
}

/// <summary>Slides in, stays for a while of the fight's time and goes. While the fight stands still it makes room.</summary>
public sealed class Passing : Component
{
    const float Coming = .18f, Going = .35f;
    public float Seconds = 3.4f;
    Group group = null!;
    float age, room = 1;

    protected override void OnCreate() => group = Node.Add<Group>();

    protected override void OnUpdate()
    {
        float here = Tween.Curve(Ease.OutBack, MathF.Min(1, age / Coming));
        Node.LocalScale = new(.85f + .15f * here);
        // Runs on Time.Delta, not on the fight's time, so the fade goes on while the fight stands.
        // It takes .18 seconds down to 0 or back to 1, and caps the alpha below.
        room = Math.Clamp(room + Time.Delta / Coming * (BaseScene.TimeScale > 0 ? 1 : -1), 0, 1);
        group.Alpha = Math.Clamp(MathF.Min(age / Coming, (Seconds - age) / Going), 0, room);
        if ((age += BaseScene.GetDtTime()) >= Seconds) Node.Destroy();
    }
}

/// <summary>A stick that is hardly seen until a thumb is on it.</summary>
public sealed class ShyStick : Component
{
    const float Idle = .3f;
    Stick stick = null!;
    Group group = null!;

    protected override void OnCreate() => (stick, group) = (Get<Stick>()!, Node.Add<Group>(g => g.Alpha = Idle));
    /// <summary>
    /// Goes part of the way at each update, about a quarter at 60 a second; the cap at 1 keeps a
    /// long frame from overshooting.
    /// </summary>
    protected override void OnUpdate() => group.Alpha += ((stick.Touches > 0 ? 1 : Idle) - group.Alpha) * MathF.Min(1, Time.Delta * 14);
}

/// <summary>A hand that draws on the stick, until somebody who has never won a stage does so himself.</summary>
public sealed class FirstSteps : Component
{
    const float Pace = 2.6f, Swing = .8f;
    public Node Stick = null!, Hand = null!;
    bool done;

    static bool IsNewcomer => General.mg.CurScene.GetPassData()?.id == TemplateHelper.m_MinNormalId && General.mg.gSystemMgr.m_PassMgr.GetCurPassId() == TemplateHelper.m_MinNormalId;

    protected override void OnEnable() => done = false;

    protected override void OnUpdate()
    {
        var stick = Stick.Get<Stick>()!;
        // Once touched, the stick keeps the hand away until the component is enabled again.
        done |= stick.Touches > 0;
        Hand.Active = !done && BaseScene.TimeScale > 0 && IsNewcomer;
        if (!Hand.Active) return;
        Stick.Get<Group>()!.Alpha = 1;
        var (sin, cos) = MathF.SinCos((float)Time.Total * Pace);
        stick.Knob!.Area!.Place = new Vector2(cos, sin) * stick.Reach * Swing;
        Hand.Position = stick.Knob.Position;
    }
}

/// <summary>Coins fly from the hero to this counter whenever the fight's gold has grown.</summary>
public sealed class CoinFlight : Component
{
    const float Pause = .07f, Seconds = .5f;
    public Node Coin = null!, Goal = null!;
    readonly Queue<Node> idle = [];
    float since;

    protected override void OnCreate() => Events.FightGainGold.Listen(Fly);
    protected override void OnDestroy() => Events.FightGainGold.Forget(Fly);
    protected override void OnUpdate() => since += Time.Delta;

    void Fly(double gold)
    {
        // The amount plays no part: a gain within .07 seconds of the last coin, or without a hero,
        // just shows no coin.
        if (since < Pause || !this.IsAlive() || !Node.ActiveInScene || General.mg.CurScene.GetMainPlayer() is not { } hero) return;
        since = 0;
        // Landed coins wait in idle and fly again, so a copy is made only when none is waiting.
        var coin = idle.TryDequeue(out var kept) ? kept : Coin.Copy(Coin.Parent);
        coin.Area!.Place = UiTools.WorldToRectPos(coin, hero.Position, Coin.Parent!.Area);
        coin.Active = true;
        // The path bows sideways by up to a quarter of the height to cover, at most 100 for a
        // height of 400. The sine brings the bow back to 0 at both ends.
        Vector3 from = coin.Position, to = Goal.Position, aside = new((to.Y - from.Y) * Chance.Looks.Range(-.25f, .25f), 0, 0);
        Tween.Run(coin, Seconds, t => (coin.Position, coin.LocalScale) = (Vector3.Lerp(from, to, t) + aside * MathF.Sin(t * MathF.PI), new(.7f + .5f * MathF.Sin(t * MathF.PI)))).Easing(Ease.InQuad).Then(() =>
        {
            coin.Active = false;
            idle.Enqueue(coin);
            Tween.StopAll(Goal);
            Tween.Run(Goal, .2f, t => Goal.LocalScale = new(1.3f - .3f * t));
        });
    }
}
