namespace Vornic;

/// <summary>The animation of an opening box: the closed one swells and shakes, then the open one appears.</summary>
static class BoxShake
{
    public static void Run(Node closed, Node open, float seconds, Action opened)
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.BoxRattle);
        Tween.Run(closed, seconds, t => closed.LocalScale = new(1 + .16f * t * t, 1 - .1f * t * t, 1)).Easing(Ease.Linear);
        Tween
            .PunchRotation(closed, new(0, 0, 7), seconds, (int)(24 * seconds))
            .Then(() =>
            {
                (closed.Active, open.Active) = (false, true);
                Tween.PunchScale(open, .2f, .5f);
                AudioManager.Instance.Vibrate();
                opened();
            });
    }
}
