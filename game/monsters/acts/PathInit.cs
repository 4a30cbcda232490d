namespace Vornic;

/// <summary>Sits in every map. Limits how many monsters follow paths, and lets them start one after the other.</summary>
public sealed class PathInit : Component
{
    const int maxPathNum = 30;
    const float useTime = .3f;

    static readonly Queue<AIPursueAct> aiPursueActList = new();
    static readonly HashSet<AIPursueAct> waiting = [],
        following = [];

    static PathInit() => Host.Ended += Reset;

    float curUseTime;

    static int curPathNum => following.Count;

    protected override void OnCreate() => Reset();

    protected override void OnDestroy() => Reset();

    static void Reset()
    {
        aiPursueActList.Clear();
        waiting.Clear();
        following.Clear();
    }

    /// <summary>Puts a monster into the queue for paths, unless it waits there or follows paths already.</summary>
    internal static void Ask(AIPursueAct act)
    {
        if (!following.Contains(act) && waiting.Add(act))
            aiPursueActList.Enqueue(act);
    }

    internal static void GiveBack(AIPursueAct act) => following.Remove(act);

    protected override void OnUpdate()
    {
        if (curPathNum >= maxPathNum || aiPursueActList.Count == 0)
            return;
        curUseTime += BaseScene.GetDtTime();
        if (curUseTime <= useTime)
            return;
        var act = aiPursueActList.Dequeue();
        waiting.Remove(act);
        if (!act.IsAlive() || !act.IsEnabledInScene)
            return; // the next monster gets its turn in the next frame
        curUseTime = 0;
        following.Add(act);
        act.BeAutoPath();
    }
}
