/*
 * Builds the small displays that belong to bodies in a fight, and the clip for a finished rescue.
 * Over makes the bare node with a size and the component that drives it, and the templates add
 * their pictures to it. The two plain health bars go through Bar, which puts a filling bar of the
 * same size on that node. Round displays borrow Ring from FightHud.
 */
using static Vornic.Content.FightHud;

namespace Vornic.Content;

/// <summary>Health bars of monsters and crystals, and names of pets. They follow their owners in the fight.</summary>
static class BodyBars
{
    [Template("Prefabs/UI/BossHP")]
    static Node MonsterBar()
    {
        var bar = Bar<BossHP>(Look.Red);
        bar.Add<BossBarInSight>();
        bar.Add<ThinOverHero>();
        return bar;
    }

    [Template("Prefabs/UI/CrystalHpUi")]
    static Node CrystalBar() => Bar<CrystalHpUi>(Look.Green);

    static Node Bar<T>(Look look)
        where T : Component, new()
    {
        var over = Over<T>(136, 24);
        Kit.Bar(over, "CurHP", look, 136, 24).Add<Unrolling>();
        return over;
    }

    [Template("Prefabs/UI/PetNameUi")]
    static Node PetName()
    {
        var over = Over<PetNameUi>(260, 44);
        Kit.Text(over, "NameText", 260, 44, 30, Kit.Lime);
        return over;
    }

    static Node Over<T>(float width, float height)
        where T : Component, new()
    {
        // A plain node and not a Kit window, named after its component's type.
        var node = new Node(typeof(T).Name);
        node.Add<WidgetArea>().Size = new(width, height);
        node.Add<T>();
        return node;
    }

    [Template("Prefabs/UI/CrystalTaskModeHpUi")]
    static Node GuardedCrystal()
    {
        var disc = Over<CrystalTaskModeHpUi>(84, 84);
        Kit.Image(disc, "plate", "Fight/Disc/Dark", 84, 84);
        Kit.Image(disc, "icon", "Fight/Thing/generator", 58, 58);
        Ring(disc, "Content", 84, Kit.Lime);
        return disc;
    }

    [Template("Prefabs/UI/CrystalTotalHp")]
    static Node AllCrystals()
    {
        var bar = Over<CrystalTotalHp>(580, 46);
        Kit.Bar(bar, "Content", Look.Green, 550, 34);
        Kit.Icon(bar, "icon", "shield", 62).PinLeft(-14);
        return bar;
    }

    [Template("Prefabs/UI/FightNpcProgress")]
    static Node Rescue()
    {
        var view = Over<FightNpcProgress>(120, 120);
        // Added first, so it lies behind the disc and shows 45 around it: (210 - 120) / 2.
        var glow = Kit.Image(view, "Light", "Kit/Glow", 210, 210);
        glow.Get<Image>()!.Color = Kit.Lime;
        Kit.Image(view, "TaskNode", "Fight/Disc/Dark", 120, 120);
        Kit.Icon(view, "UnReceive", "people", 72);
        Ring(view, "Received", 120, Kit.Lime);
        view.Add<Animator>().ClipSetName = "rescued";
        return view;
    }

    [ClipSet("rescued")]
    static ClipSet Rescued() =>
        new ClipSet()
            .Add("rest", 1)
            .Add("ended", .9f)
            .AddTrack(
                "",
                (view, t) =>
                {
                    // Swells from 1 to 1.3 during the first .3 of the clip, then shrinks to 0.
                    // Both formulas give 1.3 at t = .3, so there is no jump. Max keeps the scale
                    // from going below zero, which would mirror the picture.
                    view.LocalScale = new(t < .3f ? 1 + t : MathF.Max(0, 1.3f * (1 - Tween.ApplyEase(Ease.InBack, (t - .3f) / .7f))));
                }
            );
}
