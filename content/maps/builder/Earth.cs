namespace Vornic.Content;

/// <summary>The surfaces of a place's ground, and the colours of its kerbs and markings.</summary>
/// <param name="Surfaces">The first covers all the ground. The others are painted on it in this order.</param>
sealed record Earth(uint Kerb, uint Paint, uint Yellow, params Surface[] Surfaces);
