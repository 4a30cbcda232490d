namespace Vornic;

/// <summary>Values add up, at most to a limit.</summary>
public sealed class StackingBuff(float most = float.PositiveInfinity) : BaseBuff
{
    public override void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        AddVal(val, 0, 0);
        m_Val = MathF.Min(m_Val, most);
    }
}
