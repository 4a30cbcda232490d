/*
 * Describes the life of nodes and their components: the order of callbacks, and what happens when
 * nodes are hidden, moved, copied or destroyed in the middle of a frame. A test component notes
 * each callback in a shared list and can run an action from within it. Tests advance the host
 * frame by frame and compare the notes, joined into one line, with the expected order. Coroutines,
 * tweens, scene changes, angles and frame times are checked on the same host.
 */
using System.Collections;

namespace Vornic.Tests;

public sealed class NodeTests : IDisposable
{
    readonly Host host = new(new() { Seed = 1 });
    /// <summary>
    /// Static because components are created by the engine and hold no reference to the test. The
    /// constructor clears it for each test.
    /// </summary>
    static readonly List<string> heard = [];

    public NodeTests() => heard.Clear();

    public void Dispose()
    {
        // Makes each test fail as well if the guard has taken in an exception, which would
        // otherwise pass unnoticed.
        Assert.Null(ExceptionGuard.LastException);
        host.Dispose();
    }

    public class Talker : Component
    {
        public string Says = "";
        public Node? Other;
        public List<Node> Friends = [];
        public HashSet<string> Known = [];
        public Action<Talker, string>? Do;
        public event Action? Listeners;
        string secret = "";

        void Hear(string what)
        {
            // Notes the callback before the action runs, so whatever the action sets off stands
            // after it. Says replaces the node's name where two components share a node.
            heard.Add((Says.Length > 0 ? Says : Node.Name) + "." + what);
            Do?.Invoke(this, what);
        }

        protected internal override void OnCreate() => Hear("create");

        protected internal override void OnEnable() => Hear("enable");

        protected internal override void OnStart() => Hear("start");

        protected internal override void OnUpdate() => Hear("update");

        protected internal override void OnLateUpdate() => Hear("late");

        protected internal override void OnDisable() => Hear("disable");

        protected internal override void OnDestroy() => Hear("destroy");

        /// <summary>
        /// Changes only private state and the event, which a copy must not take over; IsFresh tells
        /// whether it did.
        /// </summary>
        public void Whisper(string what)
        {
            secret = what;
            Listeners += () => { };
        }

        public bool IsFresh => secret == "" && Listeners == null;
    }

    /// <summary>
    /// Drops earlier notes, so the result holds only what this action caused.
    /// </summary>
    static string Heard(Action what)
    {
        heard.Clear();
        what();
        return string.Join(" ", heard);
    }

    string Frame(int count = 1) =>
        Heard(() =>
        {
            for (int i = 0; i < count; i++)
                host.Step(.02f);
        });

    [Fact]
    public void BirthGoesFromTheTopDownAndLaterPhasesWait()
    {
        var template = Templates.Build(() =>
        {
            var a = new Node("a");
            var b = new Node("b", a);
            var hidden = new Node("hidden", a) { Active = false };
            b.Add<Talker>();
            hidden.Add<Talker>();
            a.Add<Talker>();
            a.Add<Talker>(t =>
            {
                t.Says = "off";
                t.Enabled = false;
            });
            return a;
        });
        // Building a template must not call any component; callbacks begin with the copy.
        Assert.Empty(heard);
        Node copy = null!;
        // All are created before any is enabled. A component that is switched off is still
        // created, but one on a hidden node is not created until the node is shown.
        Assert.Equal("a.create off.create b.create a.enable b.enable", Heard(() => copy = template.Copy()));
        Assert.Equal("a.start b.start a.update b.update a.late b.late", Frame());
        Assert.Equal(
            "hidden.create hidden.enable off.enable",
            Heard(() =>
            {
                copy.Find("hidden")!.Active = true;
                copy.GetAll<Talker>()[1].Enabled = true;
            })
        );
        // Starting and updating follow the order in the tree, although hidden was enabled before
        // off.
        Assert.StartsWith("off.start hidden.start a.update off.update b.update hidden.update", Frame());
        Assert.Equal("a.disable off.disable b.disable hidden.disable", Heard(() => copy.Active = false));
        Assert.Equal("", Frame());
        Assert.Equal("a.enable off.enable b.enable hidden.enable", Heard(() => copy.Active = true));
    }

    [Fact]
    public void WhatIsAddedDuringAFrameStartsInTheNext()
    {
        new Node("a").Add<Talker>().Do = (t, what) =>
        {
            if (what == "update" && t.Node.Children.Count == 0)
                new Node("b", t.Node).Add<Talker>();
        };
        // A component added during an update is created and enabled on the spot, but even its late
        // update waits for the next frame.
        Assert.Equal("a.start a.update b.create b.enable a.late", Frame());
        Assert.Equal("b.start a.update b.update a.late b.late", Frame());
    }

    [Fact]
    public void TheDestroyedAreGoneAtOnceAndBuriedAtTheEndOfTheFrame()
    {
        var parent = new Node("parent");
        var a = new Node("a", parent);
        var b = new Node("b", a);
        var talker = b.Add<Talker>();
        Frame();
        talker.Do = (t, what) =>
        {
            if (what == "update")
            {
                a.Destroy();
                // Destroying a node ends its children and components at once, while their last
                // callbacks come after the frame's updates.
                Assert.False(t.IsAlive() || b.IsAlive());
            }
        };
        Assert.Equal("b.update b.disable b.destroy", Frame());
        Assert.Null(parent.Find("a"));
        Assert.Empty(parent.Children);
        Assert.Empty(parent.GetAll<Talker>(includeInactive: true));
        // The dead node still hands out its component, although the living parent no longer finds
        // it.
        Assert.Same(talker, b.Get<Talker>());

        new Node("late").Add<Talker>().Node.Destroy(.05f);
        // With steps of .02 the delay of .05 is over in the third frame, at .06, which still runs
        // in full. The last two frames are silent.
        Assert.Equal("late.start late.update late.late late.update late.late late.update late.late late.disable late.destroy", Frame(5));
    }

    /// <summary>
    /// What a does to b during its own update, before b has had its turn, and the callbacks that
    /// follow. A b that is hidden, switched off or destroyed loses its update in that same frame.
    /// </summary>
    public static TheoryData<string, Action<Talker, Talker>, string> Meddling =>
        new()
        {
            { "destroys the next", (a, b) => b.Node.Destroy(), "a.update b.disable b.destroy" },
            { "destroys it now", (a, b) => b.Node.DestroyNow(), "a.update b.disable b.destroy" },
            { "hides the next", (a, b) => b.Node.Active = false, "a.update b.disable" },
            { "switches the next off", (a, b) => b.Enabled = false, "a.update b.disable" },
            { "destroys itself", (a, b) => a.Destroy(), "a.update b.update a.disable a.destroy" },
            { "moves the next", (a, b) => b.Node.SetParent(a.Node), "a.update b.update" },
            {
                "saves a child",
                (a, b) =>
                {
                    b.Node.SetParent(a.Node);
                    a.Node.Destroy();
                    // Taken out again before the frame ends, b must not be buried with its former
                    // parent.
                    b.Node.SetParent(null);
                },
                "a.update b.update a.disable a.destroy"
            },
        };

    [Theory, MemberData(nameof(Meddling))]
    public void ACallbackMayDoAnythingToOthers(string _, Action<Talker, Talker> deed, string expected)
    {
        Talker a = new Node("a").Add<Talker>(),
            b = new Node("b").Add<Talker>();
        Frame();
        a.Do = (_, what) =>
        {
            if (what == "update")
            {
                // Cleared first, so the deed is done once even if it sets off further callbacks of
                // a.
                a.Do = null;
                deed(a, b);
            }
        };
        // Late updates are left out to keep the table to what the deed changes.
        Assert.Equal(expected, Frame().Replace(" a.late", "").Replace(" b.late", ""));
    }

    [Fact]
    public void ACopyTakesSettingsAndPointsIntoItself()
    {
        var outside = new Node("outside");
        var original = new Node("a")
        {
            Tag = "t",
            Layer = 3,
            LocalScale = new(2),
        };
        var b = new Node("b", original);
        // Mass is a setting and goes into the copy; Velocity is a passing state and starts afresh.
        original.Add<Body>(x => x.Mass = 7).Velocity = Vector2.One;
        original.Add<Talker>(t =>
        {
            t.Other = outside;
            t.Friends = [b, outside];
            t.Whisper("x");
        });
        var copy = original.Copy();
        var talker = copy.Get<Talker>()!;
        Assert.Equal(("t", 3, 2f, 7f), (copy.Tag, copy.Layer, copy.LocalScale.X, copy.Get<Body>()!.Mass));
        // References to nodes inside the copied tree point to their copies, and those to nodes
        // outside stay as they are.
        Assert.Equal([copy.Find("b")!, outside], talker.Friends);
        Assert.Same(outside, talker.Other);
        Assert.True(talker.IsFresh);
        Assert.NotSame(original.Get<Talker>()!.Known, talker.Known);
        Assert.Equal(default, copy.Get<Body>()!.Velocity);
        // The copy has a list of its own, so emptying it must leave the original's two entries.
        copy.Get<Talker>()!.Friends.Clear();
        Assert.Equal(2, original.Get<Talker>()!.Friends.Count);
    }

    [Fact]
    public void RoutinesEndWhenTheirNodeIsHiddenButNotWhenSwitchedOff()
    {
        var steps = new List<string>();
        IEnumerator Count(string name)
        {
            for (int i = 0; ; i++)
            {
                steps.Add(name + i);
                // The first round waits for a nested routine, later ones for .05 seconds.
                yield return i == 0 ? Inner(name) : Wait.Seconds(.05f);
            }
        }
        IEnumerator Inner(string name)
        {
            steps.Add(name + "in");
            yield return null;
        }
        Talker a = new Node("a").Add<Talker>(),
            b = new Node("b").Add<Talker>();
        a.StartCoroutine(Count("a"));
        b.StartCoroutine(Count("b"));
        // Starting runs a routine up to its first wait at once, including the nested one.
        Assert.Equal(["a0", "ain", "b0", "bin"], steps);
        a.Enabled = false;
        b.Node.Active = false;
        // Showing the node again does not revive the routine that hiding it ended.
        b.Node.Active = true;
        Frame(5);
        // Five frames of .02 leave room for a1 and, .05 later, for a2.
        Assert.Equal(["a0", "ain", "b0", "bin", "a1", "a2"], steps);
        a.Node.Destroy();
        Frame(5);
        Assert.Equal(6, steps.Count);
    }

    [Fact]
    public void ASceneChangeTakesAllButTheKeptRoot()
    {
        // Scenes.Load("next") finds its scene under this name.
        Templates.Register(
            "Scenes/next",
            () =>
            {
                var n = new Node();
                n.Add<Talker>(t => t.Says = "next");
                return n;
            }
        );
        var root = new Node("root");
        Scenes.KeepAcrossScenes(new Node("kept", root).Add<Talker>().Node);
        new Node("old").Add<Talker>();
        Frame();
        root.Find("kept")!.Get<Talker>()!.Do = (t, what) =>
        {
            if (what != "update")
                return;
            t.Do = null;
            Scenes.Load("next");
            // Made after the call to Load but still in the old scene, so it goes down with it.
            new Node("new").Add<Talker>();
        };
        // The change waits until the late updates are done. Everything old is then disabled and
        // destroyed before the next scene is created, which starts one frame later.
        Assert.Equal("kept.update new.create new.enable kept.late old.disable old.destroy new.disable new.destroy next.create next.enable", Frame());
        Assert.Equal("next", Scenes.CurrentName);
        Assert.Equal("next.start kept.update next.update kept.late next.late", Frame());
    }

    [Fact]
    public void ATweenRunsOnWhileHiddenAndEndsWithItsNode()
    {
        Node a = new("a"),
            b = new("b");
        var values = new List<float>();
        int ended = 0;
        Tween.Run(a, .04f, values.Add).Easing(Ease.Linear).Loop(2, backAndForth: true).Then(() => ended++);
        // Had this one reached its end, ended would be 101 and not 1.
        Tween.Run(b, .04f, _ => { }).Then(() => ended += 100);
        a.Active = false;
        b.Destroy();
        Frame(10);
        // A pass of .04 takes two steps of .02, so there and back gives .5, 1, .5, 0, and two
        // loops give that twice.
        Assert.Equal([.5f, 1, .5f, 0, .5f, 1, .5f, 0], values.Select(v => MathF.Round(v, 3)));
        Assert.Equal(1, ended);
    }

    [Fact]
    public void AnglesAndDirectionsTurnOnThePlane()
    {
        var node = new Node("a") { Right = -Vector3.UnitX };
        Assert.Equal(new(0, 0, 180), Round(node.Angles));
        node.Up = new(-1, 0, 0);
        Assert.Equal(new(0, 0, 90), Round(node.Angles));
        node.Angles = new(0, 90, -90);
        // Angles are read back between 0 and 360, so -90 becomes 270.
        Assert.Equal(new(0, 90, 270), Round(node.Angles));
        Assert.Equal(new(270, 0, 0), Round(new Node("b") { LocalAngles = new(-90, 0, 0) }.Angles));
        var child = new Node("child", node) { Position = new(1, 2, 3) };
        child.SetParent(null);
        // Leaving a turned parent must not move the child in the world.
        Assert.Equal(new(1, 2, 3), Round(child.Position));
        static Vector3 Round(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), MathF.Round(v.Z, 3));
    }

    [Fact]
    public void AFrameNearItsTargetIsExactlyThatLong()
    {
        Time.TargetFrameRate = 30;
        host.Step(.0351f);
        // .0351 is close enough to 1/30, about .0333, to be replaced by it, while .05 below is
        // taken as it is.
        Assert.Equal(1 / 30f, Time.Delta);
        host.Step(.05f);
        Assert.Equal(.05f, Time.Delta);
        host.Step(3);
        // A long pause counts as .1 at most, so the game does not leap ahead.
        Assert.Equal(.1f, Time.Delta);
    }
}
