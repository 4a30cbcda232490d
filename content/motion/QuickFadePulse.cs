namespace Vornic.Content;

/// <summary>Makes a picture flicker between faint and bright.</summary>
public sealed class QuickFadePulse : Component
{
    protected override void OnUpdate() => Get<SpriteView>()!.Alpha = .65f + .35f * MathF.Sin((float)Time.Total * 22);
}
