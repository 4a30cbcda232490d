namespace Vornic;

/// <summary>A buff whose values add up when it is added again.</summary>
public abstract class StackingBuff : BaseBuff
{
    public override void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        AddVal(val, 0, 0);
    }
}
