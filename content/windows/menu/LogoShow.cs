namespace Vornic.Content;

/// <summary>The logo's animation: the letters fall into place, then the crosshair moves over them to its place as the letter O and fires.</summary>
public sealed class LogoShow : Component
{
    const float Fall = .38f,
        Step = .055f,
        Shot = .95f;
    const string Letters = "logo_letters",
        Chord = "logo";

    /// <summary>Begins to generate the logo's sounds. At the very first start they would otherwise come too late and be dropped.</summary>
    public static void PrepareSounds()
    {
        Sounds.Find(Letters);
        Sounds.Find(Chord);
    }

    protected override void OnEnable()
    {
        for (int i = 0; i < Node.Children.Count - 1; i++)
        {
            var letter = Node.Children[i].Children[0];
            var rest = letter.LocalPosition;
            if (letter.Name == "sight")
            {
                letter.LocalPosition = rest + new Vector3(760, 60, 0);
                Tween
                    .Run(
                        letter,
                        Shot - .2f,
                        t =>
                        {
                            letter.LocalPosition = rest + new Vector3(760 * (1 - t), 60 * MathF.Sin(t * 9) * (1 - t), 0);
                            letter.LocalAngles = new(0, 0, 180 * (1 - t));
                        }
                    )
                    .Easing(Ease.InOutCubic)
                    .Delay(.15f);
                continue;
            }
            letter.LocalPosition = rest + new Vector3(0, 1500, 0);
            Tween.Run(letter, Fall, t => letter.LocalPosition = rest + new Vector3(0, 1500 * (1 - t), 0)).Easing(Ease.OutBounce).Delay(i * Step);
        }
        AudioManager.Instance.PlayOneShot(Letters);
        var flash = Node.Children[^1];
        Tween.Run(Node, .3f, t => Kick(flash, t)).Easing(Ease.Linear).Delay(Shot);
    }

    void Kick(Node flash, float t)
    {
        if (!flash.Active && t < 1)
            AudioManager.Instance.PlayOneShot(Chord);
        flash.Active = t < 1;
        flash.Get<Image>()!.Alpha = 1 - t;
        flash.LocalScale = new(.4f + t);
        Node.LocalScale = new(1 + .07f * (1 - t));
        Node.LocalAngles = new(0, 0, 3 * MathF.Sin(t * 22) * (1 - t));
    }
}
