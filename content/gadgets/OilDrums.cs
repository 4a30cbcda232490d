using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Oil drums that explode. Unlike the drums in the scenery they glow and show a flame on the lid.</summary>
static class OilDrums
{
    const float Height = 1.15f;

    /// <summary>The radius in which the explosion hurts. Together with the hero's radius it matches the warning mark on the ground.</summary>
    const float BlastRadius = 2.5f;

    public static Site OilDrum(this Site site, float x, float y) => site.Place(EffectConfig.OilPath, x, y);

    /// <summary>Places up to this many drums on some of these places, chosen at random in each fight.</summary>
    public static void SomeOilDrums(this Site site, int count, params (float X, float Y)[] spots)
    {
        var group = site.Group("OilDrums");
        group.Node.Add<RandomShowOil>(drums => drums.ShowCount = count);
        foreach (var (x, y) in spots)
            group.Group("Spot", x, y);
    }

    [Template(EffectConfig.OilPath)]
    static Node Make()
    {
        var drum = new Node("OilDrum");
        drum.Trigger(.6f);
        drum.Add<OilDrum>(d => d.BurnTime = 1.8f); // enough time for the hero to step back
        Solid(drum, .4f);
        var model = Stand(drum, "fuel_drum").Get<Model>()!;
        Lid(drum, "lid", "Effect/flammable", .8f, Height + .02f, glows: false);
        Marks.Lay(new("glow", drum), "Effect/halo", 1.9f, 0xff5a1e, .45f);

        var fire = Above(drum, GameConstVal.EffectNode, Height).Sounding("drum_lit");
        fire.Active = false;
        Burst(new("flames", fire) { LocalScale = new(1.3f) }, "fire");
        Burst(Above(fire, "smoke", .8f), "smoke");
        drum.Add<DrumLook>(look => look.Model = model);
        return drum;
    }

    [Model("fuel_drum")]
    static Sculpt Drum()
    {
        var s = Machine();
        s.Paint(0xf03a22, .22f).Disc(V(0, Height / 2, 0), .46f, Height / 2, .04f, Flat); // drum
        foreach (float y in (ReadOnlySpan<float>)[.05f, Height - .03f])
            s.Paint(DarkSteel).Ring(V(0, y, 0), .45f, .045f, Flat); // rims
        return s.Stripes(.49f, .52f, 12).Stripes(.49f, .64f, 12);
    }

    [Sprite("Effect/flammable", 128, 128)]
    static void Flammable(Brush b) =>
        b.Ink(0xffd83a)
            .Dot(64, 64, 60)
            .Ink(0x191d29)
            .Path("M66 14 C70 40 96 50 96 78 C96 98 82 110 64 110 C46 110 32 98 32 80 C32 66 40 58 44 46 C50 54 52 58 54 62 C62 48 58 30 66 14 Z")
            .Ink(0xffd83a)
            .Path("M65 68 C72 80 78 84 78 92 C78 100 72 104 64 104 C56 104 50 100 50 92 C50 84 60 80 65 68 Z");

    /// <summary>The explosion's ball of fire. The code scales it up to the area in which it hurts.</summary>
    [Template(EffectConfig.Hgrenade_baozha)]
    static Node Fireball()
    {
        var fireball = Pooled("explosion", 1.1f, light: 9, shake: .3f);
        fireball.Find(GameConstVal.ParticleName)!.LocalScale = new(.42f);
        return fireball;
    }

    [Template(BulletConfig.Bullet_OilDrum)]
    static Node Blast()
    {
        var blast = new Node { Tag = GameConstVal.AlBulletTag, Layer = Layers.Bullet };
        blast.Trigger(BlastRadius);
        blast.Add<OilDrumBullet>(b =>
            (b.m_LiveTime, b.HittedEnemyClip, b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (.15f, Sounds.Find("drum_blast"), 11, 3, .25f)
        );
        return blast;
    }
}

/// <summary>Makes a burning drum pulsate, faster and faster until it explodes.</summary>
public sealed class DrumLook : Component
{
    public Model Model = null!;
    float phase,
        age;

    protected override void OnLateUpdate()
    {
        var drum = Get<OilDrum>()!;
        if (!drum.Burns)
            return;
        float dt = BaseScene.GetDtTime(),
            late = (age += dt) / drum.BurnTime;
        float beat = MathF.Abs(MathF.Sin(phase += dt * (4 + 16 * late * late)));
        Model.Node.LocalScale = new(1 + .2f * late * beat, 1, 1 + .2f * late * beat);
        Model.Glow = .9f * late * beat;
    }
}
