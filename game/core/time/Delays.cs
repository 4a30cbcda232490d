namespace Vornic;

/// <summary>
/// Calls an action after a delay. The delay belongs to a node: it is paused while the node is hidden, and is cancelled when the node is
/// destroyed or, if it is a window, closed. <see cref="BaseScene.After"/> does the same for a scene.
/// </summary>
public static class Delays
{
    extension(Node owner)
    {
        public RepeatingDelay After(float seconds, Clock clock, Action what) => owner.Every(seconds, clock, what, times: 1);

        /// <summary>Calls an action after a delay in the time of a monster's act, which also stops while the monster is frozen.</summary>
        public RepeatingDelay After(float seconds, AiBase act, Action what)
        {
            var delay = owner.Add<DelayCallBackUpByAct>();
            delay.SetAction(what, seconds, act);
            return delay;
        }

        /// <param name="times">How often the action is called; 0 repeats it without end.</param>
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
