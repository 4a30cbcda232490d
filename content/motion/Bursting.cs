namespace Vornic.Content;

/// <summary>Emits sparks when it is shown.</summary>
public sealed class Bursting : Component
{
    public string Effect = "Prefabs/Effect/UI/weapon_unlock";

    protected override void OnEnable() => UiTools.GetEffect(Effect, Node);
}
