namespace Vornic;

/// <summary>How every box opens: the closed one swells and rattles, then the open one jumps into its place.</summary>
static class BoxShake
{
    public static void Run(Node closed, Node open, float seconds, Action opened)
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.BoxRattle);
        Tween.Run(closed, seconds, t => closed.LocalScale = new(1 + .16f * t * t, 1 - .1f * t * t, 1)).Easing(Ease.Linear);
        Tween
            .PunchTurn(closed, new(0, 0, 7), seconds, (int)(24 * seconds))
            .Then(() =>
            {
                (closed.Active, open.Active) = (false, true);
                Tween.PunchScale(open, .2f, .5f);
                AudioManager.Instance.Vibrate();
                opened();
            });
    }
}
