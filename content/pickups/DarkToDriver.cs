namespace Vornic.Content;

/// <summary>
/// Takes the light and the name from a pickup while the hero drives, unless he can take it from his vehicle. Otherwise he would drive over it again and again.
/// </summary>
public sealed class DarkToDriver : Component
{
    protected override void OnUpdate()
    {
        if (Node.GetAbove<TimedProp>() is not { CarrierTakesIt: false } pickup)
            return;
        bool lit = General.mg.CurScene.GetMainPlayerComp() is not { } hero || !hero.m_Carrier.HasCarrier();
        foreach (var light in (ReadOnlySpan<Node?>)[Node.Find("blinking/halo"), Node.Find("glitter"), pickup.Node.Find(GameConstVal.TextMeshName)])
            light?.Active = lit;
    }
}
