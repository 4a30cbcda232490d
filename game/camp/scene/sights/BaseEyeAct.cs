namespace Vornic;

/// <summary>Leads the camp's camera to this node and back. The camera keeps its turn.</summary>
public abstract class BaseEyeAct : Component
{
    public float ActTime = 3;
    public Node CameraTsf = null!;

    Vector3 m_CamearPos;
    Action? m_EndCallBack;

    /// <summary>1 on the way here, −1 on the way back.</summary>
    int m_Symbol;
    float m_CurTime;

    protected override void OnCreate() => m_CamearPos = CameraTsf.Position;

    public void StartAct(int symbol, Action action) => (m_Symbol, m_EndCallBack, m_CurTime) = (symbol, action, 0);

    /// <summary>Puts the camera back at once.</summary>
    public void Reset()
    {
        m_Symbol = 0;
        Approach(0);
    }

    protected override void OnUpdate()
    {
        if (m_Symbol == 0)
            return;
        float part = MathF.Min(1, (m_CurTime += Time.Delta) / ActTime);
        Approach(m_Symbol > 0 ? part : 1 - part);
        if (part < 1)
            return;
        m_Symbol = 0;
        m_EndCallBack?.Invoke();
    }

    /// <param name="near">0 where the camera rests, 1 here.</param>
    protected virtual void Approach(float near) => CameraTsf.Position = Vector3.Lerp(m_CamearPos, Node.Position, Tween.Curve(Ease.InOutSine, near));
}

public sealed class NormalEyeAct : BaseEyeAct;

/// <summary>The film is heard only from near.</summary>
public sealed class MovieEyeAct : BaseEyeAct
{
    public float MaxAudio = .1f;
    public CampVidioTools MCampVidioTools = null!;

    protected override void Approach(float near)
    {
        base.Approach(near);
        MCampVidioTools.SetVolum(near * MaxAudio);
    }
}
