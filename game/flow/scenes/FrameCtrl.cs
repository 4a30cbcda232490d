namespace Vornic;

/// <summary>Drives a scene. The first frame after a change only starts its clock: the map's nodes come at its end.</summary>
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
