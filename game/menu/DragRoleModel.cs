/*
 * Moves a model's angle with a small simulation of drive and friction. Drag turns the finger's
 * movement into a drive, which OnUpdate applies through Spin. Spin also runs while the model is
 * held, so a resting finger lets it slow down instead of stopping it at once. After Lift the spin
 * runs out, and TurnBack eases the angle to 0.
 */
namespace Vornic;

/// <summary>Turns a model by dragging on a widget. When released the model spins on, slows down and turns back to the front.</summary>
public sealed class DragRoleModel : Component
{
    const float k_f = .003f,
        k_friction = 180,
        k_max_acc = 7200;

    enum State
    {
        Still,
        Held,
        Spinning,
        TurningBack,
    }

    public Node m_MainNode = null!;

    /// <summary>Called with the touch's position.</summary>
    public event Action<Vector2>? OnPointerDownEvent,
        OnPointerUpEvent,
        OnDragEvent;

    /// <summary>Called with the frame's time while the model isn't at rest.</summary>
    public event Action<float>? OnUpdateEvent;

    State mState;
    float rotation,
        speed,
        mAcc,
        mDragEndRot,
        mDragEndTimer,
        mDragEndDur;
    double mPrevDrag;

    protected override void OnCreate()
    {
        var touches = Node.Add<TouchEvents>();
        touches.Pressed += Press;
        touches.Released += Lift;
        touches.Dragged += Drag;
    }

    void Press(Vector2 at)
    {
        (mState, mPrevDrag) = (State.Held, Time.Total);
        OnPointerDownEvent?.Invoke(at);
    }

    void Lift(Vector2 at)
    {
        mState = State.Spinning;
        OnPointerUpEvent?.Invoke(at);
    }

    void Drag(Vector2 at, Vector2 by)
    {
        float passed = (float)(Time.Total - mPrevDrag),
            across = by.X / Screen.Width;
        // Without time passed the division below would fail, and without sideways movement there
        // is no direction to push in.
        if (passed <= 0 || across == 0)
            return;
        // A faster drag drives harder. From mAcc 0, a drag over .05 of the width in .02 seconds
        // gives a push of 10000 * .0085 / .02 = 4250, and mAcc becomes 180 + 7020 * .59, about
        // 4324.
        float push = .2f * mAcc + 10000 * MathF.Sign(across) * (across * across + .12f * MathF.Abs(across)) / passed;
        mAcc = MathF.CopySign(k_friction + (k_max_acc - k_friction) * MathF.Min(MathF.Abs(push) / k_max_acc, 1), push);
        mPrevDrag = Time.Total;
        OnDragEvent?.Invoke(at);
    }

    protected override void OnUpdate()
    {
        if (mState == State.Still)
            return;
        if (mState == State.TurningBack)
            TurnBack();
        else
            Spin();
        OnUpdateEvent?.Invoke(Time.Delta);
        m_MainNode.LocalAngles = new(0, 0, rotation);
    }

    void Spin()
    {
        float dt = Time.Delta;
        rotation = MathF.IEEERemainder(rotation + speed * dt, 360);
        int way = MathF.Sign(speed);
        speed += (mAcc - way * (k_friction + k_f * speed * speed)) * dt;
        mAcc = MathF.Abs(mAcc * .2f) < 5 ? 0 : mAcc * .2f;
        // Friction must not reverse the spin. At speed 2 and a frame of .02 seconds it takes away
        // 3.6, and the change of sign ends the movement at 0.
        if (speed != 0 && MathF.Sign(speed) != -way)
            return;
        speed = 0;
        // The way back takes longer from further round: 2.3 seconds from 180 degrees, 1.3 from 90.
        if (mState == State.Spinning)
            (mState, mDragEndRot, mDragEndTimer, mDragEndDur) = (State.TurningBack, rotation, 0, MathF.Abs(rotation) / 90 + .3f);
    }

    void TurnBack()
    {
        mDragEndTimer += Time.Delta;
        rotation = mDragEndRot * (1 - Tween.ApplyEase(Ease.InOutSine, MathF.Min(mDragEndTimer / mDragEndDur, 1)));
        if (mDragEndTimer >= mDragEndDur)
            mState = State.Still;
    }
}
