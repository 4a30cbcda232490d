namespace Vornic;

/// <summary>A sight or a blast that puts itself away after a while of game time.</summary>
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
