namespace Vornic;

/// <summary>A condition: the ranges with this id have to be activated this many times.</summary>
public readonly record struct ActiveInfo(int PropId, int count);

/// <summary>
/// A circle on the ground that can be activated once and then tells waves and other ranges. It can depend on other ranges having been activated.
/// </summary>
public abstract class BaseActiveRange : Component
{
    // Set by the template
    /// <summary>How many seconds the hero has to stand in the circle.</summary>
    public float ActiveTime = 2;
    public int m_PropId = -1;
    public bool m_CanActive;
    public ActiveInfo[] ActiveCondition = [];

    protected CircleCollider m_Collider2D = null!;
    protected bool m_Active;
    readonly Dictionary<int, int> m_ActiveCondition = [];

    [Kept]
    public bool InCameraView { get; private set; }

    public bool GetCanActive() => m_CanActive;

    [Kept]
    public bool GetActive() => m_Active;

    [Kept]
    public int GetPropId() => m_PropId;

    protected override void OnVisible() => InCameraView = true;

    protected override void OnHidden() => InCameraView = false;

    protected override void OnCreate()
    {
        foreach (var (propId, count) in ActiveCondition)
            if (!m_ActiveCondition.TryAdd(propId, count))
                GameLogger.LogError($"{Node} waits for the prop {propId} twice.");
        m_Collider2D = Get<CircleCollider>()!;
        m_CanActive |= ActiveCondition.Length == 0;
        m_Collider2D.Enabled = m_CanActive;
        if (!m_CanActive)
            Events.ActiveProp.Listen(PropActive);
    }

    protected override void OnDestroy() => Events.ActiveProp.Forget(PropActive);

    void PropActive(int propId)
    {
        if (m_ActiveCondition.ContainsKey(propId) && --m_ActiveCondition[propId] == 0)
            CheckCanActive();
    }

    void CheckCanActive()
    {
        if (m_ActiveCondition.Values.Any(left => left > 0))
            return;
        m_Collider2D.Enabled = m_CanActive = true;
        Events.ActiveProp.Forget(PropActive);
    }

    public void SetActiveTrue()
    {
        if (m_Active)
            return;
        m_Active = true;
        Events.ActiveProp.Send(m_PropId);
    }
}
