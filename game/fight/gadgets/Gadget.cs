namespace Vornic;

/// <summary>Shared functions of the gadgets that are built into a map.</summary>
static class Gadget
{
    /// <summary>How many seconds after the map gadgets appear, because the fight has to be set up first. The time also runs during a pause.</summary>
    public const float AppearAfter = .1f;

    /// <summary>The damage of the gadgets in the current stage.</summary>
    public static GunsPass_dataItem Damages => General.mg.CurScene.GetGunPassDataItem()!;

    public static void WhenBuilt(Node node, Action action) => node.After(AppearAfter, Clock.Unpaused, action);

    /// <summary>Hides the models below a node until the fight is set up.</summary>
    public static void Appear(Node node)
    {
        var models = node.GetAll<Model>();
        models.ForEach(model => model.Enabled = false);
        WhenBuilt(node, () => models.ForEach(model => model.Enabled = true));
    }

    /// <summary>Adds a permanent effect below a node, and returns its particles so that they can be switched on and off.</summary>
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
