namespace Vornic.Content;

/// <summary>Beats quickly between faint and strong.</summary>
public sealed class QuickFadePulse : Component
{
    protected override void OnUpdate() => Get<SpriteView>()!.Alpha = .65f + .35f * MathF.Sin((float)Time.Total * 22);
}
