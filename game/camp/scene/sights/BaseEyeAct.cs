namespace Vornic;

/// <summary>Moves the camp's camera to this node for a close-up, and back. The camera doesn't turn.</summary>
public abstract class BaseEyeAct : Component
{
    public float ActTime = 3;
    public Node CameraTsf = null!;

    Vector3 m_CamearPos,
        m_ActPos;
    Action? m_EndCallBack;

    /// <summary>The camera's direction: 1 on the way to the close-up, −1 on the way back.</summary>
    int m_Symbol;
    float m_CurTime;

    protected override void OnCreate() => (m_CamearPos, m_ActPos) = (CameraTsf.Position, Node.Position);

    public void StartAct(int symbol, Action action) => (m_Symbol, m_EndCallBack, m_CurTime) = (symbol, action, 0);

    /// <summary>Puts the camp's camera back at once.</summary>
    public virtual void Reset() => (m_Symbol, CameraTsf.Position) = (0, m_CamearPos);

    protected override void OnUpdate()
    {
        if (m_Symbol > 0)
            ToNode();
        else if (m_Symbol < 0)
            ToCamera();
    }

    /// <summary>Moves the camera to the close-up for one frame. Returns the progress, 0 to 1.</summary>
    protected virtual float ToNode() => Move(m_CamearPos, m_ActPos);

    protected virtual float ToCamera() => Move(m_ActPos, m_CamearPos);

    float Move(Vector3 from, Vector3 to)
    {
        float part = MathF.Min(1, (m_CurTime += Time.Delta) / ActTime);
        CameraTsf.Position = Vector3.Lerp(from, to, Tween.ApplyEase(Ease.InOutSine, part));
        if (part < 1)
            return part;
        m_Symbol = 0;
        m_EndCallBack?.Invoke();
        return part;
    }
}

public sealed class NormalEyeAct : BaseEyeAct;

/// <summary>Close-up of the cinema. The film can only be heard during it.</summary>
public sealed class MovieEyeAct : BaseEyeAct
{
    public float MaxAudio = .1f;
    public CampVidioTools MCampVidioTools = null!;

    protected override float ToNode() => Fade(base.ToNode(), rising: true);

    protected override float ToCamera() => Fade(base.ToCamera(), rising: false);

    public override void Reset()
    {
        base.Reset();
        MCampVidioTools.SetVolum(0);
    }

    float Fade(float part, bool rising)
    {
        MCampVidioTools.SetVolum((rising ? part : 1 - part) * MaxAudio);
        return part;
    }
}
