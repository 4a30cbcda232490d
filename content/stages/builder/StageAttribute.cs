namespace Vornic.Content;

/// <summary>
/// Registers the <see cref="StageBuilder"/> that a static method returns. The stage's row in Pass.csv refers to it as "Prefabs/MapData/" and its id.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class StageAttribute(int id) : Attribute
{
    public int Id { get; } = id;

    [Registers]
    static void Register()
    {
        foreach (var (method, mark) in AttributedMethods.Find<StageAttribute>(typeof(StageAttribute).Assembly))
        {
            var build = method.CreateDelegate<Func<StageBuilder>>();
            Templates.Register($"Prefabs/MapData/{mark.Id}", () => build().Finish(), method);
            if (HardLine.Repeats(mark.Id))
                Templates.Register($"Prefabs/MapData/{mark.Id + HardLine.StageShift}", () => HardLine.Build(build), method);
        }
    }
}
