namespace Vornic.Content;

/// <summary>Lets the hero and the marks around him be seen through a boss who stands over him. In his entrance and in death the boss is solid.</summary>
public sealed class OpensOverHero : Component
{
    const float ChangePerSecond = 5;

    Monster boss = null!;
    List<Model> models = null!;
    float openness;

    protected override void OnCreate() => (boss, models) = (Get<Monster>()!, Node.Find("Skin")!.GetAll<Model>(includeInactive: true));

    protected override void OnEnable() => openness = 0;

    protected override void OnLateUpdate()
    {
        openness = Math.Clamp(openness + (boss.Fights() ? ChangePerSecond : -ChangePerSecond) * Time.Delta, 0, 1);
        foreach (var model in models)
            model.Openness = openness;
    }
}
