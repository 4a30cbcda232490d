/*
 * Turns the menu's hero with a drag and lets him greet on a tap. The pointer's events set the
 * state and the drive; OnUpdate then runs Spin while he is held or spinning, and TurnBack until
 * the angle is 0 again. The node needs a Button, and a MainUi above it whose MainRoleNode is the
 * hero.
 */
namespace Vornic;

/// <summary>A finger on the hero turns him about; let go, he spins on, slows down and turns back to the front. A tap makes him greet.</summary>
public sealed class HeroTouch : Component
{
    const float Friction = 180,
        AirFriction = .003f,
        MostDrive = 7200;

    enum State
    {
        Still,
        Held,
        Spinning,
        TurningBack,
    }

    MenuHero hero = null!;
    State state;
    float angle,
        speed,
        drive,
        from,
        back,
        backSeconds;
    double lastDrag;
    bool turned;

    protected override void OnCreate()
    {
        hero = Node.GetAbove<MainUi>()!.MainRoleNode;
        Node.Get<Button>()!
            .AddClick(() =>
            {
                // A click that ends a drag must not count as a tap. turned stays set until the
                // next touch begins.
                if (!turned)
                    hero.Greet();
            });
        var pointer = Node.Add<Pointer>();
        pointer.Down += _ =>
        {
            (state, turned, lastDrag) = (State.Held, false, Time.Total);
        };
        pointer.Up += _ => state = State.Spinning;
        pointer.Dragged += (_, by) => Drag(by.X / Screen.Width);
    }

    void Drag(float by)
    {
        float passed = (float)(Time.Total - lastDrag);
        if (passed <= 0 || by == 0)
            return;
        (turned, lastDrag) = (true, Time.Total);
        float push = .2f * drive + 10000 * MathF.Sign(by) * (by * by + .12f * MathF.Abs(by)) / passed;
        drive = MathF.CopySign(Friction + (MostDrive - Friction) * MathF.Min(MathF.Abs(push) / MostDrive, 1), push);
    }

    protected override void OnUpdate()
    {
        if (state == State.Still)
            return;
        if (state == State.TurningBack)
            TurnBack();
        else
            Spin();
        // Only the child is turned, as MainUi sets the position of hero.Node itself.
        hero.Node.Find("Hero")!.LocalAngles = new(0, 0, angle);
    }

    void Spin()
    {
        float dt = Time.Delta;
        // Keeps the angle between -180 and 180: 270 becomes -90, so he turns back the shorter way.
        angle = MathF.IEEERemainder(angle + speed * dt, 360);
        int way = MathF.Sign(speed);
        speed += (drive - way * (Friction + AirFriction * speed * speed)) * dt;
        // The drive fades within a few frames, such as 100, 20, 0, and then only friction is left.
        drive = MathF.Abs(drive * .2f) < 5 ? 0 : drive * .2f;
        if (speed != 0 && MathF.Sign(speed) != -way)
            return;
        speed = 0;
        if (state == State.Spinning)
            (state, from, back, backSeconds) = (State.TurningBack, angle, 0, MathF.Abs(angle) / 90 + .3f);
    }

    void TurnBack()
    {
        // Runs from 0 to 1. backSeconds is at least .3, even if he stops facing the front.
        back += Time.Delta / backSeconds;
        angle = from * (1 - Tween.Curve(Ease.InOutSine, MathF.Min(back, 1)));
        if (back >= 1)
            state = State.Still;
    }
}
