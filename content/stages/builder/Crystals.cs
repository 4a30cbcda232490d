/*
 * Builds a group below the objective with the controller, the arrow and one node for each
 * generator, which carries its health, a trigger, a solid body and two models.
 */
namespace Vornic.Content;

/// <summary>Places the generators that an objective guards.</summary>
static class Crystals
{
    /// <summary>
    /// The trigger reaches .6 beyond the solid body, so that whoever is stopped by the body is
    /// already inside it.
    /// </summary>
    const float Reach = 1.3f,
        BodyRadius = .7f;

    public static void Generators(this Site objective, float health, params (float X, float Y)[] places)
    {
        if (objective.Node.Get<KillMonstersGuardCrystalMode>() != null)
            objective.Node.Add<WaveCall>();
        var group = objective.Group("Crystals");
        group.Node.Add<CrystalCtrl>();
        // Has to be below the group, because the arrow looks for the controller and the objective
        // above itself.
        new Node("Arrow", group.Node).Add<GeneratorArrow>();
        foreach (var (x, y) in places)
        {
            var crystal = group.Group("Crystal", x, y).Node;
            crystal.Add<NormalCrystal>(c => c.MaxHp = health);
            crystal.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (Reach, true));
            new Node("HpNode", crystal) { LocalPosition = new(0, 0, -2.4f) };
            var looks = new Node("Collision", crystal);
            objective.Map.Block(looks, BodyRadius);
            Model("generator_broken", new Node("Broken", looks) { Active = false });
            Model("generator", new Node("Unbroken ", looks));
        }
    }

    static void Model(string shape, Node parent) => new Node("Model", parent) { LocalAngles = new(-90, 0, 0) }.Add<Model>(m => m.ModelName = shape);
}
