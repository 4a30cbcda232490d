namespace Vornic.Content;

/// <summary>The models of guns that the hero carries in the menu. They don't fire, but are more detailed than in a fight.</summary>
static class CarriedInMenu
{
    const string Fight = "Prefabs/Weapon/weapon_",
        Menu = "Prefabs/Weapon/MainUI/weapon_",
        Second = "Prefabs/Weapon/MainUI/Sub/",
        Super = "_s",
        Raised = "_1";

    /// <summary>Registers a model for each gun, after the guns themselves have been registered.</summary>
    [Registers]
    static void Register()
    {
        foreach (string path in Templates.Paths.Where(path => path.StartsWith(Fight, StringComparison.OrdinalIgnoreCase)).ToArray())
        {
            string name = path[Fight.Length..];
            bool super = name.EndsWith(Super);
            string shape = super ? name[..^Super.Length] : name;
            if (Models.Exists(shape))
                Templates.Register(Menu + name, () => Gun(super ? shape + GameConstVal.Golden : shape));
            else if (Models.Exists("second_" + name))
                Templates.Register(
                    name.EndsWith(Raised) ? $"{Second}Super/weapon_{name[..^Raised.Length]}" : $"{Second}weapon_{name}",
                    () => OnBelt("second_" + name)
                );
        }
    }

    static Node OnBelt(string shape)
    {
        var (middle, radius) = Models.BoundingSphere(shape);
        var (belt, thing) = (new Node(), Gun(shape));
        (thing.Parent, thing.LocalScale) = (belt, new(.11f / radius)); // scale each to the size of a fist
        thing.LocalPosition = new Vector3(-.13f, -.05f, .05f) - middle * thing.LocalScale; // beside the thigh
        return belt;
    }

    static Node Gun(string shape)
    {
        var gun = new Node();
        gun.Add<Model>(m => (m.ModelName, m.AlwaysDetailed) = (shape, true));
        return gun;
    }
}
