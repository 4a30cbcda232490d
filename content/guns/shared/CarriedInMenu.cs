namespace Vornic.Content;

/// <summary>The guns as the menu's hero carries them: only to be looked at, and fine enough for it.</summary>
static class CarriedInMenu
{
    const string Fight = "Prefabs/Weapon/weapon_",
        Menu = "Prefabs/Weapon/MainUI/weapon_",
        Super = "_s";

    /// <summary>One for each gun of the fights, after those have been registered.</summary>
    [Registers]
    static void Register()
    {
        foreach (string path in Templates.Paths.Where(path => path.StartsWith(Fight, StringComparison.OrdinalIgnoreCase)).ToArray())
        {
            string name = path[Fight.Length..];
            bool super = name.EndsWith(Super);
            string shape = super ? name[..^Super.Length] : name;
            if (Models.Exists(shape))
                Templates.Add(Menu + name, () => Gun(shape, super));
        }
    }

    static Node Gun(string shape, bool super)
    {
        var gun = new Node();
        gun.Add<Model>(m =>
        {
            (m.Shape, m.Fine) = (shape, true);
            if (super)
                (m.Glow, m.Tint) = (.18f, 0xffe2a0);
        });
        return gun;
    }
}
