/*
 * Shrinks its node from 2.6 times its size to 1 while fading it in, each time it is enabled, and
 * plays sound, vibration and sparks only on landing.
 */
namespace Vornic.Content;

/// <summary>Lets a node appear like a stamp that comes down, with sound and sparks.</summary>
public sealed class Stamp : Component
{
    public string Sound = "",
        Sparks = "";
    public float Wait = .12f;

    protected override void OnEnable()
    {
        const float seconds = .2f;
        var group = Node.Get<WidgetGroup>() ?? Node.Add<WidgetGroup>();
        // Set before the tween, so that the node isn't seen during the wait.
        group.Alpha = 0;
        Tween
            .Run(Node, seconds, t => (Node.LocalScale, group.Alpha) = (new(2.6f - 1.6f * t), t))
            .Delay(Wait)
            .Easing(Ease.InQuad)
            .Then(() =>
            {
                AudioManager.Instance.PlayOneShot(Sound);
                AudioManager.Instance.Vibrate();
                Tween.PunchScale(Node, -.09f, .35f);
                if (Sparks != "")
                    UiTools.GetEffect(Sparks, Node);
            });
    }
}
