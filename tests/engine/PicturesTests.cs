/*
 * Checks what is seen: animation clips, particles, cameras, visibility, and the shapes and meshes
 * that models are made of. Tests that need time to pass make their own Host and advance it with
 * Steps at .05 seconds a frame, so progress can be worked out from the frame count. The clip set
 * and the particle effect are registered once, under the name "test", by the static constructor,
 * and Figure and the particle test refer to them by that name. The mesh and shape tests at the end
 * need no host.
 */
namespace Vornic.Tests;

public class PicturesTests
{
    /// <summary>
    /// The clips are as small as the tests allow. "grow" swings the right arm through a quarter
    /// turn and "lower" puts it back, and the track moves the node "gate" by the progress of "run",
    /// which makes both readable from node transforms.
    /// </summary>
    static readonly ClipSet clips = new ClipSet(Rig.TwoLegs)
        .Add("idle", 2, loops: true)
        .Add("hit", .5f, then: "idle")
        .Add("skill", 1, speedBy: "pace")
        .Add("grow", 1, (p, t) => p["ArmR"] = new(0, MathF.PI / 2 * t, 0))
        .Add("lower", 1, (p, _) => p["ArmR"] = default)
        .Add("run", 1, loops: true, layer: 1)
        .AddTrack("gate", (n, t) => n.LocalPosition = new(t, 0, 0));

    [ParticleEffect("test")]
    static ParticleEffect Puff => new() { BurstCount = 3, LifetimeRange = new(.4f) };

    static PicturesTests()
    {
        ClipSet.Register("test", () => clips);
        ParticleEffect.RegisterAll(typeof(PicturesTests).Assembly);
    }

    /// <summary>
    /// The child nodes carry the names that the clip set uses: "gate" is moved by a track, "HandR"
    /// rides on a bone of the rig.
    /// </summary>
    static Animator Figure()
    {
        var node = new Node("figure");
        _ = new Node("gate", node);
        _ = new Node("HandR", node);
        return node.Add<Animator>(a => a.ClipSetName = "test");
    }

    static void Steps(Host host, int count)
    {
        for (int i = 0; i < count; i++)
            host.Step(.05f);
    }

    [Fact]
    public void ClipsFollowTheirSpeedAndEachOther()
    {
        using var host = new Host();
        var a = Figure();
        Assert.Equal("idle", a.GetClipName());
        // An unknown name must be harmless.
        a.Play("no such clip");
        a.Play("hit");
        // Six frames are five advances, .25 of the .5 seconds. Five more reach the end, and "idle"
        // follows.
        Steps(host, 6); // the first frame shows the start
        Assert.Equal(.5f, a.GetProgress(), 3);
        Steps(host, 5);
        Assert.Equal("idle", a.GetClipName());

        // The parameter multiplies the speed, so -1 plays backwards: from 1, ten advances of .05
        // lead back to .5. At 0 the clip stands still there.
        a.SetParameter("pace", -1);
        a.Play("skill", fromProgress: 1);
        Steps(host, 11);
        Assert.Equal(.5f, a.GetProgress(), 3);
        a.SetParameter("pace", 0);
        Steps(host, 5);
        Assert.Equal(.5f, a.GetProgress(), 3);

        a.Play("run");
        // "run" is on layer 1 and leaves "skill" playing on layer 0.
        Assert.Equal(("skill", "run"), (a.GetClipName(0), a.GetClipName(1)));
        Steps(host, 6);
        Assert.Equal(.25f, a.Node.Find("gate")!.LocalPosition.X, 3);
    }

    [Fact]
    public void AnEffectThatIsOverPlaysAgain()
    {
        using var host = new Host();
        var puff = new Node("puff").Add<Particles>(p => p.EffectName = "test");
        // The particles live .4 seconds: after 6 frames, .3 seconds, they are still there, after
        // 12 they are gone. The second round proves that a finished effect can start again.
        for (int i = 0; i < 2; i++)
        {
            puff.Play();
            Steps(host, 6);
            Assert.True(puff.IsPlaying);
            Steps(host, 6);
            Assert.False(puff.IsPlaying);
        }
    }

    [Fact]
    public void WhatIsNamedAfterABoneRidesOnIt()
    {
        using var host = new Host();
        var a = Figure();
        a.Play("grow", fromProgress: 1);
        Steps(host, 5);
        var hand = a.Node.Find("HandR")!;
        // The right arm has swung to the front, and the held object points the same way.
        Assert.True(hand.LocalPosition.Z > .45f && hand.LocalPosition.X < .25f, hand.LocalPosition.ToString());
        // More than .99 means within about 8 degrees of straight ahead.
        Assert.True(hand.Forward.Z > .99f, hand.Forward.ToString());
    }

    /// <summary>
    /// The hand's forward Z tells the pose: 1 with the arm swung to the front, 0 with it lowered. A
    /// value clearly between the two means that a fade is under way.
    /// </summary>
    [Fact]
    public void AFigureFadesOnlyFromAPoseThatWasSeen()
    {
        using var host = new Host();
        var a = Figure();
        a.Play("grow", fromProgress: 1);
        Assert.Equal(1, Swung(), 2); // has just appeared
        a.Play("lower");
        Assert.InRange(Swung(), .1f, .9f);
        Reappear();
        Assert.Equal(0, Swung(), 2); // nothing is left of the fade
        Steps(host, 5);
        Reappear();
        // Nothing has been shown since the figure came back, so the new clip appears at full
        // strength.
        a.Play("grow", fromProgress: 1);
        Assert.Equal(1, Swung(), 2);
        // "grow" starts from its beginning, where the arm is down. A value in between can
        // therefore come only from the raised pose last shown, not from "lower", which was never
        // seen.
        a.Play("lower"); // replaced in the same frame
        a.Play("grow");
        Assert.InRange(Swung(), .1f, .9f);
        Steps(host, 5);
        a.Play("lower");
        a.Play("lower"); // begins again in the same frame
        Assert.InRange(Swung(), .1f, .9f);

        // Switching the node off and on between frames is enough to make the figure forget what it
        // showed.
        void Reappear()
        {
            a.Node.Active = false;
            a.Node.Active = true;
        }

        float Swung()
        {
            Steps(host, 1);
            return a.Node.Find("HandR")!.Forward.Z;
        }
    }

    [Theory]
    [InlineData(false, 0, 0)]
    [InlineData(false, 3, -4)]
    [InlineData(true, 2, 1)]
    public void ScreenAndWorldAgree(bool flat, float x, float y)
    {
        using var host = new Host();
        // The camera looks straight at the origin. Up is -Z because the camera stands on the
        // negative side of the plane z = 0.
        var node = new Node("camera") { Position = new(0, -8, -10), Rotation = Rotations.LookAlong(new(0, 8, 10), -Vector3.UnitZ) };
        var camera = node.Add<Camera>(c =>
        {
            c.IsOrthographic = flat;
            c.Viewport = new(0, .1f, 1, .8f);
        });
        var screen = camera.WorldToScreen(new(x, y, 0));
        // The screen point keeps its depth, which is what leads back to the world point. The next
        // check does without it, which works because the point lies on the plane z = 0.
        Assert.Equal(0, Vector3.Distance(new(x, y, 0), camera.ScreenToWorld(screen)), 3);
        Assert.Equal(0, Vector3.Distance(new(x, y, 0), camera.ScreenToPlane(new(screen.X, screen.Y))), 3);
        // Up the street is up on the screen, and right is right.
        Assert.True(camera.WorldToScreen(new(x, y + 1, 0)).Y > screen.Y && camera.WorldToScreen(new(x + 1, y, 0)).X > screen.X);
        // The origin is on the camera's axis and the viewport takes the full width, so it appears
        // in the middle of a screen 1080 wide.
        Assert.Equal(540, camera.WorldToScreen(default).X, 1);
    }

    sealed class Watcher : Component
    {
        public string Heard = "";

        protected internal override void OnVisible() => Heard += "v";

        protected internal override void OnHidden() => Heard += "h";
    }

    [Fact]
    public void VisibilityIsToldOnceForAllThatIsBelow()
    {
        using var host = new Host();
        var camera = new Node("camera") { Position = new(0, 0, -10) }.Add<Camera>(c => c.LayerMask = 1 << 3);
        var thing = new Node("thing") { Layer = 3 };
        // The watcher sits on the parent, which has no picture itself; it hears about those of its
        // children.
        var watcher = thing.Add<Watcher>();
        var parts = new[]
        {
            new Node("a", thing) { Layer = 3 },
            new Node("b", thing) { Layer = 3 },
        };
        foreach (var part in parts)
            part.Add<SpriteView>();
        Steps(host, 2);
        Assert.Equal("v", watcher.Heard);
        // One of the two is still in view, so nothing is told.
        parts[0].Active = false;
        host.Step(.05f);
        Assert.Equal("v", watcher.Heard);
        // Layer 4 is not in the camera's mask, so the last visible part is gone.
        parts[1].Layer = 4;
        host.Step(.05f);
        Assert.Equal("vh", watcher.Heard);
        parts[1].Layer = 3;
        host.Step(.05f);
        thing.Position = new(100, 0, 0);
        host.Step(.05f);
        // Covers two changes: the return to layer 3 and the move out of view.
        Assert.Equal("vhvh", watcher.Heard);
        thing.Position = default;
        host.Step(.05f);
        camera.Enabled = false;
        host.Step(.05f);
        Assert.Equal("vhvhvh", watcher.Heard);
    }

    [Fact]
    public void ADamagedMeshFileReadsAsMissing()
    {
        var mesh = Mesh.From(new Sculpt().Ball(default, .5f), .1f);
        var file = mesh.ToBytes();
        Assert.Equal(mesh.Indices, Mesh.FromBytes(file)!.Indices);
        Assert.All(mesh.Vertices, v => Assert.Equal(.5f, v.Position.Length(), 2));
        // The cut takes a copyless view and leaves the array whole for the next check.
        Assert.Null(Mesh.FromBytes(file.AsSpan(0, file.Length - 9)));
        // One flipped bit leaves the length as it was, so the damage has to be noticed from the
        // content.
        file[40] ^= 1;
        Assert.Null(Mesh.FromBytes(file));
    }

    /// <summary>
    /// Each point is placed 1 away from the surface. The cone is .375 thick at its middle; the
    /// quarter turn about Y brings the box's half length 3 and the disc's half thickness .5 onto
    /// the x axis and the ring's radius onto z. In the last case the point is inside the hollow, 2
    /// - 1 from its wall.
    /// </summary>
    [Fact]
    public void DistancesAreMeasuredFromEachKindOfShape()
    {
        var turned = new Vector3(0, 90, 0);
        Assert.Equal(1, new Sculpt().Ball(default, .5f).Distance(new(0, 1.5f, 0)), 4);
        Assert.Equal(1, new Sculpt().Cone(default, new(2, 0, 0), .5f, .25f).Distance(new(1, -1.375f, 0)), 4);
        Assert.Equal(1, new Sculpt().Box(default, new(1, 2, 3), .1f, turned).Distance(new(4, 0, 0)), 4);
        Assert.Equal(1, new Sculpt().Disc(default, 2, .5f, .1f, turned).Distance(new(1.5f, 0, 0)), 4);
        Assert.Equal(1, new Sculpt().Ring(default, 2, .5f, turned).Distance(new(0, 0, 3.5f)), 4);
        Assert.Equal(1, new Sculpt().Ball(default, 3).BeginCut().Ball(default, 2).Distance(new(0, 1, 0)), 4);
    }

    [Fact]
    public void APartOfAModelHasTheSameSurface()
    {
        const float around = .2f,
            near = .02f;
        var dice = new Random(1);
        Vector3 Place() => new(dice.NextSingle(), dice.NextSingle(), dice.NextSingle());
        var whole = new Sculpt().Blend(.04f);
        // Every fourth pair of shapes is cut out instead of added, so both kinds occur near one
        // another.
        for (int i = 0; i < 40; i++)
            (i % 4 == 3 ? whole.BeginCut() : whole.EndCut()).Ball(Place(), new Vector3(.05f) + Place() * .1f).Box(Place(), Place() * .1f, .01f, Place() * 90);
        int compared = 0;
        for (int i = 0; i < 20_000; i++)
        {
            var (middle, offset) = (Place(), Place() * 2 - Vector3.One);
            // Stays within half of around from the middle on each axis, so the point is in the
            // region the copy is made for.
            var point = middle + offset * (around / 2);
            // Points farther than near from the surface are skipped: the copy has to agree close
            // to the surface, not everywhere.
            if (whole.Distance(point) is var distance && MathF.Abs(distance) > near)
                continue;
            Assert.Equal(distance, whole.CopyNear(middle, around).Distance(point), 4);
            compared++;
        }
        // Guards against a test that passes because hardly any point was compared.
        Assert.True(compared > 500);
    }
}
