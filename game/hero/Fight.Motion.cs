namespace Vornic;

// The hero's movement and animation. His legs follow the direction in which he runs, his upper body the aim.
public sealed partial class Fight
{
    const int Legs = 1;
    const float StepLength = 1.2f;
    string m_UAnim = "",
        m_DAnim = "";
    float m_SinceStep;

    static float AngleOf(float x, float y) => EZMath.SignedAngleBetween(new(x, y, 0), Vector3.UnitY);

    public bool HasCarrier() => m_Carrier.HasCarrier();

    /// <summary>Sets the node that turns with the aim: the hero's body, or his vehicle.</summary>
    public void SetRotateNode(Node node) => m_RotateRoleNode = node;

    public void Move(float sx, float sy)
    {
        if (HasCarrier())
            m_Carrier.Move(sx, sy);
        else
        {
            var way = new Vector2(sx, sy);
            way = way.Length() > .00001f ? Vector2.Normalize(way) : default;
            m_Player.SetSpeed(way * m_Player.GetSpeed() * BaseScene.TimeScale);
            CalcCurAnim(sx, sy);
            PlaySteps(way.Length() * m_Player.GetSpeed());
        }
        MoveImp(sx, sy);
    }

    void PlaySteps(float speed)
    {
        if ((m_SinceStep += speed * BaseScene.GetDtTime()) < StepLength)
            return;
        m_SinceStep = 0;
        AudioManager.Instance.PlayOneShot(AudioConfig.Step);
    }

    /// <summary>Moves the hero and turns his legs. Without a target, he looks in the direction in which he runs.</summary>
    public void MoveImp(float sx, float sy)
    {
        if (m_LockGameEnemy != null || sx == 0 && sy == 0)
            return;
        CalcAngles(AngleOf(sx, sy), false);
        if (!HasCarrier())
            PlayUAnim(GameConstVal.Idle);
    }

    /// <summary>Moves the hero's car in a vehicle stage, where it only moves sideways.</summary>
    public void MoveCarMode(float sx, float sy)
    {
        m_Carrier.Move(sx, 0);
        CalcAngles(sx == 0 ? AngleOf(0, 1) : AngleOf(sx, 3 * MathF.Abs(sx)), false);
    }

    public void CalcAngles(float angleZ, bool foceFace)
    {
        float current = m_RotateRoleNode.LocalAngles.Z,
            diff = angleZ - current;
        if (diff > 180)
            diff -= 360;
        if (diff < -180)
            diff += 360;
        if (!foceFace)
            diff *= MathF.Min(1, BaseScene.GetDtTime() * TurnRate);
        m_RotateRoleNode.LocalAngles = new(0, 0, current + diff);
    }

    public void CalcCurAnim(float sx, float sy)
    {
        if (BaseScene.GetDtTime() <= 0)
            return;
        if (sx == 0 && sy == 0)
        {
            m_Player.angle = -1;
            PlayDAnim(GameConstVal.Idle);
            return;
        }
        m_Player.angle = AngleOf(sx, sy);
        float aside = m_Player.angle - m_RotateRoleNode.Angles.Z;
        if (aside < 0)
            aside += 360;
        var (clip, way) = aside switch
        {
            <= 45 => (GameConstVal.Run, 0),
            >= 315 => (GameConstVal.Run, 360),
            <= 135 => (GameConstVal.Run_left, 90),
            <= 215 => (GameConstVal.Run_back, 180),
            _ => (GameConstVal.Run_right, 270),
        };
        PlayDAnim(clip);
        m_Anim.LegYaw = aside - way;
    }

    // ---- animations ----

    public void PlayUAnim(string name)
    {
        if (name == "" || name == m_UAnim)
            return;
        PlayShotAnim(name);
    }

    public void PlayDAnim(string name)
    {
        if (name == "" || name == m_DAnim)
            return;
        m_Anim.Play(name, Legs);
        m_Anim.LegYaw = 0;
        m_DAnim = name;
    }

    public void PlayAnim(string upper, string lower)
    {
        PlayUAnim(upper);
        PlayDAnim(lower);
    }

    /// <summary>Plays the animation of a shot, which restarts with every shot.</summary>
    public void PlayShotAnim(string name)
    {
        if (name == "")
            return;
        m_Anim.Play(name);
        m_UAnim = name;
    }

    public void SetAnimSpeed(float speed) => m_Anim.Speed = speed;

    public void SetMoveAnimSpeed(float speed) => m_Anim.SetParameter(GameConstVal.SpeedSymbolStr, speed);

    /// <summary>Makes the next animation start again even if it is already playing.</summary>
    public void ClearAnimName() => m_UAnim = m_DAnim = "";
}
