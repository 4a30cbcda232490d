namespace Vornic.Weapon;

/// <summary>What fills the places in the texts of a gun's three skills: the normal one at a quality, the super one, and the one that it lends to another gun.</summary>
public sealed record SkillNumbers(Func<int, object[]> Normal, object[] Super, object[] Inlaid);
