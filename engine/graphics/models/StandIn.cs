namespace Vornic.Engine;

/// <summary>Old models that are drawn in place of new ones until all of these are ready. Everything on the new ones' node then appears in one frame.</summary>
sealed class StandIn
{
    readonly Model[] oldModels;
    readonly List<Model> newModels;
    readonly List<Renderer> newRenderers;

    public StandIn(Node oldNode, Node newNode)
    {
        // The old node may be hidden already, but what was hidden on it before isn't part of the picture.
        oldModels = [.. oldNode.Components.OfType<Model>(), .. oldNode.Children.SelectMany(child => child.GetAll<Model>())];
        (newModels, newRenderers) = (newNode.GetAll<Model>(), newNode.GetAll<Renderer>(includeInactive: true));
        foreach (var renderer in newRenderers)
            renderer.StandIn = this;
    }

    /// <summary>Whether a new model is still being made. Once all are ready, the new renderers forget their stand-in.</summary>
    public bool IsNeeded
    {
        get
        {
            bool isReady = true;
            foreach (var model in newModels)
                isReady &= model.IsGone || model.Asset?.IsReady(model.IsDetailed) != false; // asks for each, so that all are made first
            if (isReady)
                foreach (var renderer in newRenderers)
                    renderer.StandIn = null;
            return !isReady;
        }
    }

    /// <summary>What is drawn in place of one of the new renderers: for the first model all old ones, for the others nothing.</summary>
    public IEnumerable<Renderer> RenderersInPlaceOf(Renderer renderer) => renderer == newModels[0] ? oldModels.Where(model => !model.IsGone) : [];
}
