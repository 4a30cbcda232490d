namespace Vornic;

/// <summary>A time limit for the whole stage, which runs beside the other objectives. The stage is lost when it ends.</summary>
public sealed class CountDownSimble : CountDownMode
{
    public override void BeginTask() => m_StartCountDown = true;

    protected override void OnUpdate()
    {
        if (m_StartCountDown && Scene.Ended)
        {
            m_StartCountDown = false; // the countdown would go on after a win
            ClearClock();
        }
        base.OnUpdate();
        if (m_StartCountDown && m_CountDownTime <= 0)
            Scene.GameLose();
    }

    public override void EndTask() { }
}
