namespace Vornic.Content;

/// <summary>What flies where bullets strike.</summary>
static class Sparks
{
    static readonly Vector3 Up = new(0, 0, -1);

    static Recipe Star(float width, float seconds, uint color) =>
        EffectParts.Flash(Grain.Star, life: new(seconds, seconds * 1.2f), width: new(width, width * .3f), 0xffffff, color) with
        {
            Alphas = [1, .7f, 0],
            Turns = true,
        };

    static Recipe Spray(int count, float speed, uint color) =>
        new()
        {
            Grain = Grain.Spark,
            Burst = count,
            Life = new(.10f, .24f),
            Speed = new(speed * .4f, speed),
            Toward = Up,
            Spread = 95,
            Gravity = 10,
            Width = new(.09f, .03f),
            Stretch = 3.5f,
            Colors = [0xfff4c8, color],
            Glows = true,
        };

    static Recipe Blast(float width, uint color) =>
        EffectParts.Flash(Grain.Ring, life: new(.2f, .22f), width: new(width * .2f, width), color) with
        {
            Alphas = [.9f, 0],
        };

    [Recipe("hit_spark")]
    static Recipe Spark => Star(.62f, .07f, 0xffb040) with { With = [Spray(5, 6, 0xff9a30)] };

    [Recipe("hit_pellet")]
    static Recipe PelletSpark => Star(.80f, .08f, 0xff9040) with { With = [Spray(7, 8, 0xff7a28)] };

    [Recipe("hit_power")]
    static Recipe Power => Star(1.5f, .12f, 0x50c8ff) with { With = [Spray(12, 9, 0x50c8ff), Blast(2.4f, 0x80e0ff)] };

    [Recipe("hit_power_red")]
    static Recipe RedPower => Star(1.6f, .12f, 0xff4a8a) with { With = [Spray(14, 10, 0xff5a7a), Blast(2.6f, 0xff80b0)] };
}
