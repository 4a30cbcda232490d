namespace Vornic.Content;

/// <summary>The arrow near the hero that points to the nearest generator while none is on screen.</summary>
public sealed class GeneratorArrow : Component
{
    const float Away = 3.2f,
        Height = 2.4f, // above tents and cars, which would hide it
        Shows = .3f;
    const string Picture = "Effect/to_generators";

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
        var hero = General.mg.CurScene.GetMainPlayer()!.Position;
        var standing = generators.m_BaseCrystals.FindAll(generator => !generator.GetICrystalDestroyed());
        bool lost =
            guarding.GetCurTaskState() == BaseTaskMode.TaskState.Begin
            && standing.Count > 0
            && !standing.Exists(generator => Camera.Main?.IsInView(generator.Node.Position, margin: .02f) != false);
        picture.Alpha = Math.Clamp(picture.Alpha + (lost ? Time.Delta : -Time.Delta) / Shows, 0, 1);
        if (!lost)
            return;
        var way = standing.MinBy(generator => Vector3.Distance(generator.Node.Position, hero))!.Node.Position - hero;
        picture.Node.Position = (hero + Vector3.Normalize(way) * Away) with { Z = -Height };
        picture.Node.Angles = new(0, 0, EZMath.SignedAngleBetween(way, Vector3.UnitY));
    }

    [Sprite(Picture, 128, 128)]
    static void Draw(Brush b)
    {
        b.Ink(0xffffff).Polygon(6, 64, 4, 98, 46, 64, 34, 30, 46).Ring(64, 82, 34, 6);
        b.Polygon(2, 70, 54, 46, 86, 62, 86, 56, 110, 82, 78, 66, 78);
    }
}
