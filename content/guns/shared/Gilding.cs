namespace Vornic.Content;

/// <summary>Gives a super gun shades of gold, from bronze for black to almost white.</summary>
static class Gilding
{
    const string Fight = "Prefabs/Weapon/weapon_",
        Super = "_s";

    [Registers]
    static void Register()
    {
        foreach (string path in Templates.Paths.Where(path => path.StartsWith(Fight, StringComparison.OrdinalIgnoreCase) && path.EndsWith(Super)))
        {
            // In a fight, a gun with moving parts has a separate model for its body.
            string gun = path[Fight.Length..^Super.Length];
            foreach (string shape in new[] { gun, gun + "_body" }.Where(Models.Exists))
                Models.RegisterRepainted(shape + GameConstVal.Golden, shape, Gild);
        }
    }

    static uint Gild(uint color) =>
        (((color >> 16) + (color >> 8 & 0xff) + (color & 0xff)) / 3) switch
        {
            < 0x30 => 0x8a4a10,
            < 0x50 => 0xd88c14,
            < 0x90 => 0xf0ac22,
            _ => 0xffdf8a,
        };
}
