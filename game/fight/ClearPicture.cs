using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// Keeps out of the picture what would lie over a boss or the fallen hero, or hang in the air, while the fight is paused and the camera looks at him:
/// nameplates, shots and what is seen at the muzzles, the signs of coming attacks, and whoever stands inside a boss. These are only not drawn, so they go on
/// afterwards as if nothing had happened.
/// </summary>
public sealed class ClearPicture
{
    /// <summary>The distance from a boss's middle within which others would stick out of him.</summary>
    const float Inside = 2.2f;

    readonly List<Renderer> looks = [];
    readonly List<PointLight> lights = [];
    Node? healthBars;

    /// <summary>All shots and what they leave on the ground, with all that belongs to them: a missile flies apart from its bullet.</summary>
    public static IEnumerable<Node> Shots =>
        General.bulletLayer.Children.Where(static shot => shot.GetBelow<BaseBullet>() != null || shot.GetBelow<Reused>() != null);

    /// <summary>Call this in each frame, because something may drop in the one in which the boss comes or falls.</summary>
    public void Clear()
    {
        ClearNameplates();
        ClearShots();
    }

    /// <summary>Hides the names of pickups and the health bars of monsters. They show through whatever covers the fight, like the result window.</summary>
    public void ClearNameplates()
    {
        // A name stays active, because only the pickup itself knows whether it has one to show afterwards: it may be taken in this very frame.
        foreach (var prop in (General.mg.CurScene as FightScene)?.Pickups ?? [])
            if (prop.Find(GameConstVal.TextMeshName)?.Get<WorldText>() is { } name)
                Hide(name);
        if (UIManager.Instance.GetUICompent<FightUI>(Wndid.FightPanel)?.BossHpNode is { Active: true } bars)
            (healthBars = bars).Active = false;
    }

    /// <summary>Hides only what belongs to the shooting. The names of pickups and a boss's health stay.</summary>
    public void ClearShots()
    {
        foreach (var shot in Shots.Where(Flies).Concat(AtMuzzles).Concat(AimSigns))
        {
            Hide(shot);
            // A flash goes out by itself. If it were switched on again, it would flash without a shot.
            foreach (var light in shot.GetAll<PointLight>().Where(static light => light is { Enabled: true, FadeOutSeconds: 0 }))
            {
                light.Enabled = false;
                lights.Add(light);
            }
        }
    }

    // A flame-thrower's last flames are at the hero's muzzle, too, but belong to no gun any more.
    static IEnumerable<Node> AtMuzzles =>
        General
            .roleLayer.GetAll<MuzzleFlash>()
            .Select(static flash => flash.Node)
            .Concat(General.roleLayer.GetAll<Gun>().SelectMany(static gun => gun.Beams))
            .Concat(General.roleLayer.GetAll<Player>().Select(static hero => hero.m_WeaponMgr.m_FirePoint).OfType<Node>());

    /// <summary>The mark on the gun's target and the signs at monsters that are about to attack.</summary>
    static IEnumerable<Node> AimSigns =>
        General
            .roleLayer.GetAll<FollowEnemy>()
            .Select(static aim => aim.Node)
            .Concat(General.roleLayer.GetAll<GroundSign>().Select(static attack => attack.Sign.Node));

    /// <summary>Hides whoever stands where a boss appears. The hero stays in the picture, also in a vehicle.</summary>
    public void ClearPlaceOf(Node boss)
    {
        foreach (var other in General.roleLayer.Children.Where(other => other != boss && other.GetBelow<Player>() == null))
            if (Vector3.Distance(other.Position, boss.Position) < Inside)
                Hide(other);
    }

    void Hide(Node node)
    {
        foreach (var look in node.GetAll<Renderer>())
            Hide(look);
    }

    void Hide(Renderer look)
    {
        if (look.IsHidden)
            return;
        look.IsHidden = true;
        looks.Add(look);
    }

    // Puddles and mines may stay where they are, and explosions end by themselves.
    static bool Flies(Node shot) =>
        shot.GetBelow<BaseBullet>() switch
        {
            null => shot.GetBelow<Reused>() is not Fleeting,
            MonsterMissile missile => missile is not LyingMissile,
            var bullet => bullet is FlyingBullet or HomingBullet or BeamBullet or Grenade or BoomerangeBullet,
        };

    /// <summary>Shows again what was hidden.</summary>
    public void Restore()
    {
        if (healthBars.IsAlive())
            healthBars.Active = true;
        healthBars = null;
        looks.ForEach(static look => look.IsHidden = false);
        foreach (var light in lights.Where(static light => light.IsAlive()))
            light.Enabled = true;
        looks.Clear();
        lights.Clear();
    }
}
