namespace Vornic.Content;

/// <summary>Rockets that burst over the camp, one after the other.</summary>
public sealed class Fireworks : Component
{
    const int Rockets = 14;
    const float Apart = .3f,
        Afterglow = 2;
    static readonly uint[] Colors = [0xff5a6e, 0xffd24a, 0x6fe0ff, 0x9bf06a, 0xe08aff];

    [Template(EffectConfig.Yingdiyanhua_1)]
    static Node Build()
    {
        var root = new Node();
        root.Add<Fireworks>();
        return root;
    }

    protected override void OnStart() => Run(Volley());

    System.Collections.IEnumerator Volley()
    {
        for (int i = 0; i < Rockets; i++)
        {
            var place = new Vector3(Chance.Looks.Range(2f, 8f) * (i % 2 == 0 ? 1 : -1), Chance.Looks.Range(-12f, 14f), -Chance.Looks.Range(7f, 10f));
            EffectParts.Burst(new("burst", Node) { LocalPosition = place }, "firework", Colors[i % Colors.Length]);
            AudioManager.Instance.PlayOneShot("firework");
            yield return Wait.Seconds(Apart);
        }
        Node.Destroy(Afterglow);
    }

    [Recipe("firework")]
    static Recipe Burst =>
        new()
        {
            Grain = Grain.Star,
            Burst = 90,
            Life = new(1.1f, 1.7f),
            Speed = new(13, 18),
            Drag = 2.4f,
            Gravity = 2.5f,
            Width = new(1.6f, .4f),
            Alphas = [1, 1, 0],
            Glows = true,
            With = [EffectParts.Flash(Grain.Soft, life: new(.35f), width: new(6, 16), 0xffffff) with { Alphas = [.9f, 0] }],
        };
}
