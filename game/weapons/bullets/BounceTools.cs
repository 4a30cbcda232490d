namespace Vornic;

/// <summary>On the picture of something thrown: it falls, bounces lower each time, and tells when it lies still.</summary>
public sealed class BounceTools : Component
{
    public float G = 9.8f;
    public int MaxBounceTimes = 8;
    float threshold,
        damp,
        speed,
        height,
        time,
        legSeconds;
    bool falls;
    Action? end;

    /// <param name="startSpeed">Downward at first.</param>
    /// <param name="damp">The part of its speed that each bounce leaves.</param>
    /// <param name="threadHold">Slower than this it stops.</param>
    public void SetBounceInfo(float startSpeed, float damp, float threadHold, float startZ, Action endCall)
    {
        (speed, this.damp, threshold, end, falls, time) = (startSpeed, damp, threadHold, endCall, true, 0);
        height = MathF.Abs(startZ);
        legSeconds = (MathF.Sqrt(speed * speed + 2 * G * height) - speed) / G;
        MaxBounceTimes--;
    }

    protected override void OnUpdate()
    {
        time += BaseScene.GetDtTime();
        if (time > legSeconds && !Bounce())
            return;
        float t = MathF.Min(time, legSeconds),
            now = falls ? height - t * speed - G * t * t / 2 : t * speed - G * t * t / 2;
        Node.LocalPosition = Node.LocalPosition with { Z = -MathF.Max(0, now) };
    }

    bool Bounce()
    {
        time -= legSeconds;
        speed = (falls ? G * legSeconds + speed : speed) * damp;
        legSeconds = 2 * speed / G;
        falls = false;
        if (speed >= threshold && MaxBounceTimes-- > 0)
            return true;
        Enabled = false;
        end?.Invoke();
        return false;
    }
}
