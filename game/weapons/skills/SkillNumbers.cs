namespace Vornic.Weapon;

/// <summary>
/// The numbers for the texts about a gun's three skills: the normal one by step, that of the super gun, and the one that it gives to a gun it is
/// built into.
/// </summary>
public sealed record SkillNumbers(Func<int, object[]> Normal, object[] Super, object[] Inlaid);
