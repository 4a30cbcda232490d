namespace Vornic;

/// <summary>
/// Updates a scene. In the first frame after a change it only starts the clock, because the map's nodes are created at the end of that frame.
/// </summary>
public class FrameCtrl(BaseScene scene)
{
    float m_WorldTime;

    public void Init() => scene.Init();

    [Kept]
    public BaseScene GetScene() => scene;

    [Kept]
    public float GetWroldTime() => m_WorldTime;

    public virtual void Update(float dt)
    {
        bool running = m_WorldTime > 0;
        m_WorldTime += dt;
        if (running)
            scene.Update(dt);
    }

    public virtual void OnDestroy() => scene.OnDestroy();
}
