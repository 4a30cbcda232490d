namespace Vornic;

/// <summary>A pickup without contents. Objectives count it.</summary>
public sealed class CollectProp : TimedProp
{
    protected override string LabelName => "";
    public override bool CarrierTakesIt => true;
}
