namespace Vornic;

/// <summary>
/// A reel that creates copies of a cell and scrolls past them once: it accelerates, keeps its speed, and slows down to stop at the last one.
/// </summary>
public sealed class FightUi_Scroll : Component
{
    // The time of one frame. The reel counts frames, whatever their real duration.
    const float Step = .01667f;
    const float CruisesFrom = .4f,
        BrakesFrom = .8f,
        GentleBelow = .35f,
        Slowest = .05f;
    const int FirstCells = 3;

    public Node Cell = null!;
    public float m_Height = 200,
        m_AvrSpeed = 1000;
    public int CreateCount = 20;

    float m_CurTime,
        IncSpeed = 1;
    float? RectAdSpeed;
    int m_CurCreateCount;

    float m_TotalHeight => m_Height * (CreateCount - 1);
    float m_TotalTime => m_TotalHeight / m_AvrSpeed;

    protected override void OnStart()
    {
        for (int i = 0; i < FirstCells; i++)
            AddCell();
    }

    void AddCell()
    {
        if (m_CurCreateCount >= CreateCount)
            return;
        var cell = Cell.Copy(Node);
        cell.Active = true;
        cell.Area!.Offset = new(0, m_Height * m_CurCreateCount++);
    }

    protected override void OnUpdate()
    {
        m_CurTime += IncSpeed * Step;
        GameLogger.Log(IncSpeed);
        float part = MathF.Min(1, m_CurTime / m_TotalTime);
        Area.Offset = new(0, -part * m_TotalHeight);
        AddCell();
        if (part >= 1)
            Enabled = false;
        else if (part < CruisesFrom)
            IncSpeed += Step;
        else if (part > BrakesFrom)
        {
            RectAdSpeed ??= IncSpeed * IncSpeed / (2 * (1 - part) * m_TotalTime);
            IncSpeed = MathF.Max(Slowest, IncSpeed - RectAdSpeed.Value * (IncSpeed < GentleBelow ? .5f : 1) * Step);
        }
    }
}
