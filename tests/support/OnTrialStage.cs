using Vornic.Content;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>The running game on a small stage that the test builds. It has no monsters except those that the test adds.</summary>
public abstract class OnTrialStage : RunningGame
{
    protected const int Line = 6731,
        Walker = 1001;
    const string LateWave = "90001,1;9000,RNode,1001,1,0.1,1,0,0,0,0,1";

    protected FightScene scene = null!;

    protected OnTrialStage() => StartInFirstStage();

    protected Player Hero => scene.m_MainPlayerComp;
    protected static bool Blocked => General.mg.gGameCtrl.GetHasGlobalTouchMask();

    private protected void Enter(Action<StageBuilder> build, params (string Column, string Cell)[] cells) => Enter(TrialStage.Square, build, cells);

    private protected void Enter(Map map, Action<StageBuilder> build, params (string Column, string Cell)[] cells)
    {
        scene = TrialStage.Enter(
            map,
            stage =>
            {
                build(stage);
                if (stage.Node.GetBelow<BaseTaskMode>() == null)
                    stage.Objective<CountDownMode>(1, [Line], seconds: 9000);
            },
            [LateWave],
            cells
        );
        Seconds(.3f);
    }

    /// <summary>The world position of a point on the map.</summary>
    protected static Vector3 At(float x, float y) => Vector3.Transform(new Vector3(x, y, 0), Rotations.FromEuler(new(0, 0, -30)));

    protected void Stand(float x, float y, float seconds = .1f)
    {
        scene.m_MainPlayer.Position = At(x, y);
        Seconds(seconds);
    }

    /// <summary>A tough monster that attacks the hero.</summary>
    protected Monster Attacker(float x, float y, double health = 1e6)
    {
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        wave.CreateFassionMonster(Walker, At(x, y));
        var monster = wave.m_Monsters[^1];
        monster.m_Hp = monster.m_MaxHp = health;
        return monster;
    }

    /// <summary>A tough monster that doesn't move.</summary>
    protected Monster Dummy(float x, float y)
    {
        var monster = Attacker(x, y);
        Pin(monster.Node, At(x, y));
        return monster;
    }

    /// <summary>A tough monster on the layer of those that fly.</summary>
    protected Monster Flier(float x, float y)
    {
        var monster = Dummy(x, y);
        monster.Node.Layer = monster.m_OriLayer = GameConstVal.FlyMonsterLayer;
        return monster;
    }

    protected static void Pin(Node node, Vector3 place) => node.Position = (node.Get<Pinned>() ?? node.Add<Pinned>()).Place = place;

    sealed class Pinned : Component
    {
        public Vector3 Place;

        protected internal override void OnLateUpdate() => Node.Position = Place;
    }

    /// <summary>Whether a widget is inside the picture with its whole size.</summary>
    protected static bool IsInPicture(Node widget)
    {
        var (at, half) = PlaceOnScreen(widget);
        return at.X >= half.X && at.X <= Screen.Width - half.X && at.Y >= half.Y && at.Y <= Screen.Height - half.Y;
    }

    protected static bool IsOutside(Node widget)
    {
        var (at, half) = PlaceOnScreen(widget);
        return at.X <= -half.X || at.X >= Screen.Width + half.X || at.Y <= -half.Y || at.Y >= Screen.Height + half.Y;
    }

    static (Vector2 Middle, Vector2 Half) PlaceOnScreen(Node widget) => (Widgets.GetCenterOnScreen(widget), widget.Area!.ActualSize / 2 * Screen.Width / 1080);

    protected static List<T> All<T>()
        where T : Component => [.. World.Roots.SelectMany(root => root.GetAll<T>(includeInactive: true))];

    /// <summary>Lets the pilot play until the condition is true. False if that takes too long.</summary>
    protected bool Fly(Func<bool> until, float seconds = 90, bool revives = true)
    {
        var (steering, taps) = (new PilotSteering(dodges: true), new PilotTaps(revives));
        for (double end = Time.Total + seconds; Time.Total < end && !until(); Steps(1))
        {
            if (General.mg.CurScene == scene)
                steering.Steer(scene);
            taps.Tap();
        }
        steering.Rest();
        return until();
    }
}
