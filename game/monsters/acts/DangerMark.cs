namespace Vornic;

/// <summary>A round mark on the ground where something is about to come down. It fills up until the blow.</summary>
public sealed class DangerMark : Component
{
    const float Height = -.2f,
        FadeSeconds = .15f;

    /// <summary>Of the template as it is drawn.</summary>
    public float BaseRadius = 1.5f;
    public SpriteView Rim = null!,
        Filling = null!;
    AiBase? clock;
    float seconds = 1,
        age;

    public float Radius => BaseRadius * Node.WorldScale.X;

    /// <summary>Below 0 the blow has come.</summary>
    public float SecondsLeft => seconds - age;

    /// <summary>Lays the common mark. Whoever asks says when it goes.</summary>
    public static Node Show(Vector3 place, float size, float seconds, AiBase? clock)
    {
        var mark = ResManager.Instance.LoadGameObject(EffectConfig.HarmRangeEffect, General.bulletLayer);
        mark.Position = place with { Z = Height };
        mark.LocalScale = new(size, size, 1);
        mark.Get<DangerMark>()!.CountDown(seconds, clock);
        return mark;
    }

    /// <summary>The blow comes after so many seconds of an act's time, or of the game's without one.</summary>
    public void CountDown(float seconds, AiBase? clock)
    {
        (this.seconds, this.clock, age) = (seconds, clock, 0);
        Fill();
    }

    protected override void OnUpdate()
    {
        age += clock?.GetDtTime() ?? BaseScene.GetDtTime();
        Fill();
    }

    void Fill()
    {
        Filling.Node.LocalScale = new(MathF.Min(1, age / seconds));
        Rim.Alpha = Filling.Alpha = Math.Clamp(1 + SecondsLeft / FadeSeconds, 0, 1);
    }
}
