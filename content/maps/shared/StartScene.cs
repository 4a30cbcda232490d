namespace Vornic.Content;

/// <summary>The nodes that exist as long as the game runs: camera rig, light, and the parents of figures, bullets and windows.</summary>
static class StartScene
{
    [Template("Scenes/Start")]
    static Node Start()
    {
        var root = new Node("GameRoot");
        root.Add<GameRoot>();

        var cameras = new Node("CameraNode", root);
        var flat = new Node("UICamera", cameras) { Position = new(0, 0, -10) }.Add<Camera>(c =>
        {
            c.IsOrthographic = true;
            c.LayerMask = Layers.Mask(Layers.Ui);
            c.Order = 10;
        });
        var shaken = new Node("ShakeNode", cameras);
        shaken.Add<CameraShake>();
        var rig = new Node("CameraCtrlNode", shaken);
        rig.Add<CameraFollow>();
        var moved = new Node("AnimNode", rig).Add<Animator>(a =>
        {
            a.ClipSetName = "camera";
            a.Enabled = false;
        });
        rig.Add<MoveToBoss>(m =>
        {
            m.m_Animator = moved;
            m.Enabled = false;
        });

        new Node("DireLight", root) { Forward = new(.45f, -.5f, 1) }.Add<Sun>();
        new Node(General.ROLE_LAYER, root);
        new Node(General.BULLET_LAYER, root);

        var windows = new Node("UIRoot", root);
        new Node("UiCanvas", windows).Add<Canvas>(c =>
        {
            c.Order = 30;
            c.Camera = flat;
        });
        new Node("TopCanvas", windows).Add<Canvas>(c =>
        {
            c.Order = 300;
            c.Camera = flat;
        });

        // Created last, because these components look for the others.
        new Node("Audio", root).Add<AudioManager>();
        new Node("General", root).Add<General>();
        return root;
    }

    /// <summary>
    /// The movements of the camera in scripted scenes. Those that lead away keep the last position, those that lead back end at rest.
    /// </summary>
    [ClipSet("camera")]
    static ClipSet CameraMoves()
    {
        // The directions of the camera. For bosses it looks higher, because they are tall.
        Vector3 near = new(.294f, .509f, .809f),
            boss = near * 13 - new Vector3(0, 0, 1.8f);
        var clips = new ClipSet();
        Lead(GameConstVal.ShowBoss, .6f, t => t, boss, -4);
        Lead(GameConstVal.ShowBossEnd, .5f, t => 1 - t, boss, -4);
        Lead(GameConstVal.RoleDead, 1.2f, t => t, near * 12, 5);
        Lead(GameConstVal.RoleReborn, .6f, t => 1 - t, near * 12, 5);
        return clips;

        void Lead(string name, float seconds, Func<float, float> way, Vector3 nearer, float roll) =>
            clips
                .Add(name, seconds)
                .AddTrack(
                    "",
                    (node, t) =>
                    {
                        float part = Tween.ApplyEase(Ease.InOutSine, way(t));
                        node.LocalPosition = nearer * part;
                        node.LocalAngles = new(0, 0, roll * part);
                    }
                );
    }
}
