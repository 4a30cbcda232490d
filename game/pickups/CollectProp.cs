namespace Vornic;

/// <summary>Gives nothing itself: objectives count it.</summary>
public sealed class CollectProp : TimedProp
{
    protected override string LabelName => "";
    protected override bool CarrierTakesIt => true;
}
