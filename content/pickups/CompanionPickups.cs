/*
 * Builds the pickups that give the hero a vehicle or a pet for a limited time. Parked assembles a
 * vehicle pickup by hand on Pickups.Root, while Waiting takes the standard timed pickup and
 * animates its model.
 */
namespace Vornic.Content;

/// <summary>The pickups of vehicles and pets.</summary>
static class CompanionPickups
{
    const string Folder = "Prefabs/Prop/";
    const uint Friend = 0x7fe8ff;
    const float RideSeconds = 12,
        PetSeconds = 20;

    [Template(Folder + "CarProp")]
    static Node ParkedCar() => Parked(GameProp.CarProp, Car.Path, Car.Shape, speed: 8.5f);

    [Template(Folder + "Car003Prop")]
    static Node ParkedTank() => Parked(GameProp.Car003Prop, Tank.Path, Tank.Shape, speed: 6);

    [Template(Folder + "ManiacProp")]
    static Node WaitingManiac() => Waiting(GameProp.ManiacProp, GameWeapon.Maniac);

    [Template(Folder + "RobotProp")]
    static Node WaitingRobot() => Waiting(GameProp.RobotProp, GameWeapon.Robot);

    /// <summary>The vehicle stays until the end of the stage.</summary>
    static Node Parked(GameProp kind, string vehicle, string shape, float speed)
    {
        // Pickups.Timed isn't used here, so the vehicle gets neither BlinksAtLast nor
        // DarkToDriver, and Appear, Disappear and KeepTime must be set below.
        var root = Pickups.Root(2, kind, out CarProp prop);
        (prop.MCarNode, prop.ItemName, prop.MoveSpeed, prop.EffectTime, prop.KeepTime) = (Templates.Find(vehicle)!, shape, speed, RideSeconds, float.MaxValue);
        // Lifts the name from the default height of 1.9, as the vehicle is taller than other
        // pickups.
        root.Find(GameConstVal.TextMeshName)!.LocalPosition = new(0, 0, -2.9f);
        prop.Appear = new("Appear", root);
        new Node("Model", prop.Appear) { LocalAngles = new(-90, 0, 0) }.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .12f));
        Marks.Lay(new("Halo", prop.Appear), "Effect/halo", 5.6f, Friend).Add<PopInAndPulse>();
        EffectParts.Burst(new("Glitter", prop.Appear) { LocalScale = new(2) }, "twinkle", Friend);
        // Built apart, then hung under the root and switched off, so that it doesn't play while
        // the vehicle waits.
        prop.Disappear = EffectParts.Single("take", size: 2, tint: Friend, height: .5f);
        (prop.Disappear.Parent, prop.Disappear.Active) = (root, false);
        return root;
    }

    static Node Waiting(GameProp kind, GameWeapon pet)
    {
        // The pet's enum name serves both as model name and as clip set name, so both must be
        // registered under it.
        var root = Pickups.Timed<PetProp>(kind, $"{pet}", Friend, p => (p.m_PetName, p.EffectTime) = (pet, PetSeconds), size: .5f);
        // The animator has to sit on the model's own node, which Timed has put somewhere below
        // Appear.
        root.Get<PetProp>()!.Appear.GetBelow<Model>()!.Node.Add<Animator>(a => a.ClipSetName = $"{pet}");
        return root;
    }
}
