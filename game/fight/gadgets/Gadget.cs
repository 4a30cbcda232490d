namespace Vornic;

/// <summary>What the things built into a map have in common.</summary>
static class Gadget
{
    /// <summary>They appear so long after the map, when the fight around them has been built; also where it begins with a pause.</summary>
    public const float AppearAfter = .1f;

    /// <summary>Their damage in the stage under way.</summary>
    public static GunsPass_dataItem Damages => General.mg.CurScene.GetGunPassDataItem()!;

    public static void WhenBuilt(Node node, Action action) => node.After(AppearAfter, Clock.Unpaused, action);

    /// <summary>Keeps the models below a node out of sight until the fight has been built.</summary>
    public static void Appear(Node node)
    {
        var models = node.GetAll<Model>();
        models.ForEach(model => model.Enabled = false);
        WhenBuilt(node, () => models.ForEach(model => model.Enabled = true));
    }

    /// <summary>Hangs a lasting effect below a node, and returns its particles to be switched.</summary>
    public static Particles AddEffect(string path, Node parent) =>
        ResManager.Instance.LoadGameObject(path, parent).Find(GameConstVal.ParticleName)!.Get<Particles>()!;

    public static void Switch(Particles? particles, bool on)
    {
        if (on)
            particles?.Play();
        else
            particles?.Stop();
    }
}
