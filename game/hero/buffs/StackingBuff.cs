namespace Vornic;

/// <summary>Added again, its values add up.</summary>
public abstract class StackingBuff : BaseBuff
{
    public override void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        AddVal(val, 0, 0);
    }
}
