/*
 * Each frame, while the objective runs, Goal chooses a generator and OnLateUpdate turns the arrow
 * towards it, 4.2 units from the hero. Without a goal the arrow fades out where it was last.
 * IsEaten notices bites by comparing health with the frame before.
 */
namespace Vornic.Content;

/// <summary>The arrow near the hero that points to a generator off screen: to one that is being eaten, and to the nearest while none is on screen.</summary>
public sealed class GeneratorArrow : Component
{
    const float Away = 4.2f,
        Height = 2.4f, // above tents and cars, which would hide it
        Shows = .3f,
        Remembers = 2;
    const string Picture = "Effect/to_generators";

    /// <summary>
    /// Each generator's health when last checked, and the seconds for which it still counts as
    /// being eaten.
    /// </summary>
    readonly Dictionary<BaseCrystal, (float Health, float Left)> bites = [];
    BaseTaskMode guarding = null!;
    CrystalCtrl generators = null!;
    SpriteView picture = null!;

    protected override void OnStart()
    {
        (guarding, generators) = (Node.GetAbove<BaseTaskMode>()!, Node.GetAbove<CrystalCtrl>()!);
        picture = Marks.Lay(new("arrow", Node), Picture, 1.6f, GadgetParts.Shock, alpha: 0).Get<SpriteView>()!;
    }

    protected override void OnLateUpdate()
    {
        var goal = guarding.GetCurTaskState() == BaseTaskMode.TaskState.Begin ? Goal() : null;
        picture.Alpha = Math.Clamp(picture.Alpha + (goal != null ? Time.Delta : -Time.Delta) / Shows, 0, 1);
        if (goal == null)
            return;
        var way = goal.Node.Position - Hero;
        picture.Node.Position = (Hero + Vector3.Normalize(way) * Away) with { Z = -Height };
        picture.Node.Angles = new(0, 0, EZMath.SignedAngleBetween(way, Vector3.UnitY));
    }

    static Vector3 Hero => General.mg.CurScene.GetMainPlayer()!.Position;

    /// <summary>
    /// With three standing and one off screen, only a bite on that one gives a goal. With all three
    /// off screen, the nearest bitten one wins, or else the nearest. An empty list gives null.
    /// </summary>
    BaseCrystal? Goal()
    {
        var standing = generators.m_BaseCrystals.FindAll(generator => !generator.GetICrystalDestroyed());
        var unseen = standing.FindAll(generator => Camera.Main?.IsInView(generator.Node.Position, margin: .02f) == false);
        // IsEaten has to run for all that stand, also those on screen, or their remembered health
        // would get old.
        var eaten = standing.FindAll(IsEaten).FindAll(unseen.Contains);
        var goals = eaten.Count > 0 || unseen.Count < standing.Count ? eaten : unseen;
        return goals.MinBy(generator => Vector3.Distance(generator.Node.Position, Hero));
    }

    /// <summary>
    /// Call it once a frame for each generator, as it also counts down. A drop from 100 to 95 sets
    /// two seconds; the first check finds no loss.
    /// </summary>
    bool IsEaten(BaseCrystal generator)
    {
        float health = generator.GetCurHp();
        var (before, left) = bites.GetValueOrDefault(generator, (health, 0));
        bites[generator] = (health, health < before ? Remembers : left - BaseScene.GetDtTime());
        return bites[generator].Left > 0;
    }

    [Sprite(Picture, 128, 128)]
    static void Draw(Brush b)
    {
        b.Ink(0xffffff).Polygon(6, 64, 4, 98, 46, 64, 34, 30, 46).Ring(64, 82, 34, 6);
        b.Polygon(2, 70, 54, 46, 86, 62, 86, 56, 110, 82, 78, 66, 78);
    }
}
