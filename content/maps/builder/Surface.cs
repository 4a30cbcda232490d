using SkiaSharp;

namespace Vornic.Content;

/// <summary>The border between two surfaces.</summary>
enum Verge
{
    Cut,

    /// <summary>A row of kerbstones.</summary>
    Border,

    /// <summary>The border of a street, with round corners, a high kerb and dirt in the gutter.</summary>
    Kerb,

    /// <summary>An irregular border, for loose material.</summary>
    Ragged,
}

/// <summary>A surface for a letter of the plan.</summary>
/// <param name="Material">One of <see cref="Materials"/>, or a material of the place.</param>
sealed record Surface(char Letter, Func<uint, SKShader> Material, uint Color, Verge Verge = Verge.Cut);
