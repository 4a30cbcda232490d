namespace Vornic;

/// <summary>A round warning mark on the ground. It fills up until the attack hits.</summary>
public sealed class DangerMark : Component
{
    const float Height = -.2f,
        FadeSeconds = .15f;

    /// <summary>The radius of the template's sprite at scale 1.</summary>
    public float BaseRadius = 1.5f;
    public SpriteView Rim = null!,
        Filling = null!;
    AiBase? clock;
    float seconds = 1,
        age;

    public float Radius => BaseRadius * Node.WorldScale.X;

    /// <summary>The seconds until the marked attack hits; below 0 once it has.</summary>
    public float SecondsLeft => seconds - age;

    /// <summary>Shows the common warning mark. The caller decides when it is removed.</summary>
    public static Node Show(Vector3 place, float size, float seconds, AiBase? clock)
    {
        var mark = ResManager.Instance.LoadGameObject(EffectConfig.HarmRangeEffect, General.bulletLayer);
        mark.Position = place with { Z = Height };
        mark.LocalScale = new(size, size, 1);
        mark.Get<DangerMark>()!.CountDown(seconds, clock);
        return mark;
    }

    /// <summary>
    /// Sets the seconds until the attack hits. They are counted in an act's time, which stops while its monster is frozen, or in the game's time if
    /// there is no act.
    /// </summary>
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
