namespace Vornic.Content;

/// <summary>What the ground of a place is made of, and the colours of its kerbs and markings.</summary>
/// <param name="Surfaces">The first lies everywhere, the others on it in their order.</param>
sealed record Earth(uint Kerb, uint Paint, uint Yellow, params Surface[] Surfaces);
