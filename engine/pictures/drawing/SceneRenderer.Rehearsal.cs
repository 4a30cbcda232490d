/*
 * Queues small drawing jobs that make the driver translate each program before the game needs it.
 * Rehearse only fills the queue; a job, once taken out and run, puts one thing into the usual
 * lists and sends it through the same upload, shadow and drawing calls as a real scene.
 * IsRehearsing holds until the queue is empty.
 */
namespace Vornic.Engine;

// A driver translates a program when something is first drawn with it, which can take as long as ten pictures.
static unsafe partial class SceneRenderer
{
    static readonly Queue<Action> rehearsal = [];

    public static bool IsRehearsing => rehearsal.Count > 0;

    /// <summary>Each of the next pictures draws one kind of thing, unseen.</summary>
    public static void Rehearse()
    {
        var eye = new Eye(default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, false);
        Batch? figure = null;
        // Made by the first step that asks for it, then shared by the later ones.
        Batch Figure() => figure ??= new(Slab(), bends: true);
        // Adds its pose when the step runs, since a row's number holds only for the picture it was
        // added to.
        Instance Standing() => new() { More = new(0, 0, Poses.Add(null, Matrix4x4.Identity), 0) };

        Step(() => Use(slab!).Casters.Add(default));
        Step(() => Use(Figure()).Casters.Add(Standing()));
        Step(() => Use(slab!).Ghosts.Add(default));
        Step(() => Use(Figure()).Ghosts.Add(Standing()));
        Step(() => figureParts.Add((slab!, default)));
        Step(() => figureParts.Add((Figure(), Standing())));
        Step(() => floors.Add(new(Paintings.Load(0, 3, 3), IsWater: false, default)));
        Step(() => floors.Add(new(white, IsWater: true, default)));
        Step(() => QuadBatch.Add(Stamps.Texture, 0, default, Vector3.UnitX, Vector3.One, Vector3.UnitY, default, 0));
        Step(() => QuadBatch.Add(Atlas.Spare(), 0, default, Vector3.UnitX, Vector3.One, Vector3.UnitY, default, 0));
        Step(() => Atlas.Spare());

        void Step(Action put) =>
            rehearsal.Enqueue(() =>
            {
                put();
                Upload();
                // Asked when the step runs, so the depth programs are drawn with only while
                // Quality.Level is 0.
                if (Quality.Shadows)
                    DrawShadows(Matrix4x4.Identity);
                Widen();
                DrawAll(new(Matrix4x4.Identity, eye, null, -Vector3.UnitZ, Quality.Shadows, Matrix4x4.Identity));
                figureParts.Clear();
            });
    }
}
