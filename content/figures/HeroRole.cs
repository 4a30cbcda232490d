namespace Vornic.Content;

/// <summary>The template of the hero in a fight.</summary>
static class HeroRole
{
    const float Size = 1.4f;

    /// <summary>The radius of the hero's collider, and that of the ring at his feet.</summary>
    public const float BodyRadius = .34f,
        RingRadius = .84f;

    /// <summary>By how much he reaches beyond the ring at his feet: who runs past something sees the rings overlap only for a moment.</summary>
    const float Grasp = .25f;

    /// <summary>The radius of a trigger that he enters as soon as the ring at his feet touches a ring of this radius.</summary>
    public static float Reach(float ring) => ring + RingRadius + Grasp - BodyRadius;

    [Template("Prefabs/Role/Hero01")]
    static Node Scout() => Role("hero");

    [Template("Prefabs/Role/Hero02")]
    static Node Homespun() => Role("hero_homespun");

    static Node Role(string shape)
    {
        var root = new Node { Tag = GameConstVal.MainRoleTag, Layer = GameConstVal.MainRoleLayer };
        root.Add<Body>();
        root.Add<CircleCollider>(c => c.Radius = .44f);

        var turning = new Node("ModelNode", root);
        var figure = new Node("hero", turning) { LocalAngles = new(-90, 0, 0), LocalScale = new(Size) };
        figure.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .22f)); // brighter than everything else on the street, at any time of day
        figure.Add<Animator>(a => a.ClipSetName = "hero");
        new Node(GameConstVal.FirePoint, figure) { LocalPosition = new(.1f, .95f, .9f) };
        new Node("weapon_bip_real", figure).Add<GunHold>();

        var body = new Node("Damage", turning) { Tag = GameConstVal.DamageRangeTag, Layer = Layers.HeroHitBox };
        body.Add<CircleCollider>(c =>
        {
            c.Radius = BodyRadius;
            c.IsTrigger = true;
        });
        body.Add<MainRoleDamageRange>();
        new Node("PetNode", turning) { LocalPosition = new(-1.2f, -.6f, 0) };
        new Node("PetNode", root) { LocalPosition = new(-1.2f, -.6f, 0) };

        // Shows the range of the gun, for a radius of 5. That counts to the middle of a body, so the ring is drawn further in: a boss whose front is well
        // inside it can be hit.
        const float ring = 2 * 5 * .85f;
        Marks.Lay(new("FootEffect", turning), "Effect/reach_front", ring, 0xffffff, .5f);
        Marks.Lay(new("GndNode", root), "Effect/reach", ring, 0xffffff, .35f);

        var player = root.Add<Player>();
        player.RoleNode = turning;
        player.EffectNode = new("Effects", root);
        player.SafeEffect1 = Marks.Lay(new("Safe", root), "Effect/stand", 1.9f, 0x5fe0ff, .9f);
        player.DangerEffect1 = Marks.Lay(new("Danger", root), "Effect/stand", 1.9f, 0xb8f4ff, 1);
        (player.m_Speed, player.m_BaseSpeed) = (5.5f, 6 * Size);
        root.Add<Platformer2DUserControl>(c => c.mPlayer = player);
        root.Add<BeatBackAct>(b =>
        {
            b.m_HeorNode = figure;
            b.m_V0 = 15;
            b.Enabled = false;
        });
        return root;
    }

    /// <summary>A trigger around the hero that attracts ordinary monsters.</summary>
    [Template("Prefabs/AttractMonsterNode")]
    static Node Attraction()
    {
        var node = new Node { Layer = Layers.HeroHitBox };
        node.Add<CircleCollider>(c =>
        {
            c.Radius = 3;
            c.IsTrigger = true;
        });
        node.Add<AttactMonsterNode>();
        return node;
    }
}
