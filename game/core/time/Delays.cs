namespace Vornic;

/// <summary>
/// Does something later. The node that is asked owns it: while the node is hidden the delay stands still, and it ends when the node is
/// destroyed or is a window that closes. <see cref="BaseScene.After"/> is the same for a scene.
/// </summary>
public static class Delays
{
    extension(Node owner)
    {
        public RepeatingDelay After(float seconds, Clock clock, Action what) => owner.Every(seconds, clock, what, times: 1);

        /// <summary>On the time of a monster's act, which also stands still while the monster is frozen.</summary>
        public RepeatingDelay After(float seconds, AiBase act, Action what)
        {
            var delay = owner.Add<DelayCallBackUpByAct>();
            delay.SetAction(what, seconds, act);
            return delay;
        }

        /// <param name="times">0 repeats it without end.</param>
        public RepeatingDelay Every(float seconds, Clock clock, Action what, int times = 0)
        {
            var delay = owner.Add<DelayCallBack>();
            delay.SetAction(what, seconds, ignoreSceneTimeScale: clock == Clock.Unpaused);
            delay.SetCallTimes(times);
            return delay;
        }
    }

    /// <summary>Cancels the delays of this node, but not those of its children.</summary>
    internal static void DropDelays(this Node owner)
    {
        foreach (var delay in owner.Components.OfType<RepeatingDelay>().ToList())
            delay.Destroy();
    }
}
