namespace Vornic.Content;

/// <summary>Lights its child nodes one after the other, like the bulbs of a fairground stall. Faster while the roulette runs.</summary>
public sealed class Marquee : Component
{
    const float BulbsAWave = 4;

    float waves;

    protected override void OnUpdate()
    {
        waves += Time.Delta * (Node.GetAbove<SkillUI>()!.IsSpinning ? 3.5f : .6f);
        for (int i = 0; i < Node.Children.Count; i++)
            Node.Children[i].Get<Image>()!.Alpha = .62f + .38f * MathF.Sin((waves - i / BulbsAWave) * MathF.Tau);
    }
}
