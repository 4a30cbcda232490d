namespace Vornic;

/// <summary>
/// Something that makes other things appear during a fight, and knows them by their path. The <see cref="Preloader"/> has their models made ahead,
/// as it has those of templates to which a component refers by a field.
/// </summary>
interface ISpawner
{
    /// <summary>The paths of the templates that appear.</summary>
    IEnumerable<string> Spawned { get; }
}
