namespace Vornic;

/// <summary>An effect or an explosion that goes back to its pool after some seconds of game time.</summary>
public sealed class Fleeting : Reused
{
    public float Seconds = 1;
    float age;

    /// <param name="template">Without this component it is copied.</param>
    public static Node Show(Node template) => Show(template, General.bulletLayer);

    protected override void OnEnable() => age = 0;

    protected override void OnUpdate()
    {
        age += BaseScene.GetDtTime();
        if (age >= Seconds)
            PutAway();
    }
}
