namespace Vornic.Content;

/// <summary>What is seen where pets strike.</summary>
static class PetEffects
{
    [Template("Prefabs/Effect/weapon/ninja_hit")]
    static Node Cut() => EffectParts.Pooled("hit", .4f, 1.1f, 0xff7ab8);

    [Recipe("crater")]
    static Recipe Crater => Impact(0xffb040, 5.4f);

    [Recipe("quake")]
    static Recipe Quake => Impact(0x5ae8ff, 4.4f);

    static Recipe Impact(uint light, float width) =>
        new()
        {
            Grain = Grain.Ring,
            Burst = 1,
            Life = new(.34f, .36f),
            Speed = new(4),
            Spread = 0,
            Lies = true,
            Width = new(1, width),
            Colors = [0xffffff, light],
            Alphas = [1, .9f, 0],
            Glows = true,
            With =
            [
                // the flash
                EffectParts.Flash(Grain.Star, life: new(.14f, .16f), width: new(width, width * .6f), 0xffffff, light) with
                {
                    Lies = true,
                    Turns = true,
                },
                // the dent
                new()
                {
                    Grain = Grain.Drop,
                    Burst = 1,
                    Life = new(1.4f, 1.5f),
                    Speed = default,
                    Lies = true,
                    Turns = true,
                    Width = new(width * .45f),
                    Colors = [0x24222a],
                    Alphas = [.5f, .45f, 0],
                },
                // dust
                new()
                {
                    Grain = Grain.Smoke,
                    Burst = 16,
                    Life = new(.4f, .7f),
                    Speed = new(width * .9f, width * 1.2f),
                    From = From.Ring,
                    Size = .5f,
                    Drag = 4,
                    Turns = true,
                    Width = new(.45f, 1),
                    Colors = [0xd8ccb8, 0x9a9288],
                    Alphas = [.8f, .5f, 0],
                },
                // paving
                new()
                {
                    Grain = Grain.Shard,
                    Burst = 12,
                    Life = new(.6f, .9f),
                    Speed = new(4, 8),
                    Spread = 45,
                    From = From.Disc,
                    Size = .7f,
                    Gravity = 20,
                    Turns = true,
                    Spin = 400,
                    Width = new(.3f, .2f),
                    Colors = [0x6a6670],
                    Alphas = [1, 1, 0],
                },
            ],
        };
}
