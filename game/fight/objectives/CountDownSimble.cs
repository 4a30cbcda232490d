namespace Vornic;

/// <summary>The clock of the whole stage, beside the other objectives: at 0 the stage is lost.</summary>
public sealed class CountDownSimble : CountDownMode
{
    public override void BeginTask() => m_StartCountDown = true;

    protected override void OnUpdate()
    {
        if (m_StartCountDown && Scene.Ended)
        {
            m_StartCountDown = false; // it would go on threatening a winner
            ClearClock();
        }
        base.OnUpdate();
        if (m_StartCountDown && m_CountDownTime <= 0)
            Scene.GameLose();
    }

    public override void EndTask() { }
}
