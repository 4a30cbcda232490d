using SkiaSharp;

namespace Vornic.Content;

/// <summary>How a surface ends where another begins.</summary>
enum Verge
{
    Cut,

    /// <summary>A row of kerbstones.</summary>
    Border,

    /// <summary>A street's: round corners, a high kerb and a dirty gutter.</summary>
    Kerb,

    /// <summary>Loose stuff, which spills over.</summary>
    Ragged,
}

/// <summary>What a letter of a plan looks like.</summary>
/// <param name="Material">One of <see cref="Materials"/>, or a place's own.</param>
sealed record Surface(char Letter, Func<uint, SKShader> Material, uint Color, Verge Verge = Verge.Cut);
