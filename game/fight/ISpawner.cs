namespace Vornic;

/// <summary>A part of a stage that makes something appear during the fight. The <see cref="Preloader"/> has its models made ahead.</summary>
interface ISpawner
{
    /// <summary>The template of what appears.</summary>
    Node? Spawned { get; }
}
