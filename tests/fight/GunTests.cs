/*
 * Fires guns and single bullets in a running game and checks their damage, spread, rhythm, reach
 * and lasting effects. The constructor leaves the game in the main scene with an empty hand beside
 * a fire point; Take puts a gun into that hand, while Monster and Wall set up what it can hit.
 * Later tests call Crowd instead, which enters a real fight and adds monsters to its first wave.
 * Time passes only through Steps and Seconds, so a test first builds its scene, then advances it,
 * then reads the recorded hits, the lost health or the bullets in Flying.
 */
using Vornic.Content;
using Vornic.Weapon;

namespace Vornic.Tests;

/// <summary>Guns without a hero, and targets that only record their hits.</summary>
public sealed class GunTests : RunningGame
{
    /// <summary>
    /// The three ways of being hit end in one list, so a test needn't know which one a bullet
    /// calls. Hits are only recorded and take no health, so a target stands any number of them.
    /// </summary>
    sealed class Target : Monster
    {
        public readonly List<double> Hits = [];
        /// <summary>
        /// Runs after each recorded hit, not just after a last one. It stays null unless a test
        /// wants the target to react, for example by switching off its collider.
        /// </summary>
        public Action? Dies;

        public override void OnHit_Vec(double damage, Node bulletTsf, bool ingnoreEffect)
        {
            Hits.Add(damage);
            Dies?.Invoke();
        }

        public override void OnHit_Simple(double damage, Node bulletTsf, bool ingnoreEffect) => OnHit_Vec(damage, bulletTsf, ingnoreEffect);

        public override void OnHit_Pos(double damage, Node bulletTsf, bool ingnoreEffect) => OnHit_Vec(damage, bulletTsf, ingnoreEffect);

        /// <summary>
        /// Left empty so that the base class's work for each frame doesn't act on a target that has
        /// no wave or hero around it.
        /// </summary>
        protected override void OnLateUpdate() { }
    }

    /// <summary>
    /// A child of the body and a sibling of the fire point. Tests that fire a bullet without a gun
    /// therefore reach the fire point through hand.Parent.
    /// </summary>
    readonly Node hand;

    public GunTests()
    {
        Game.Start();
        Steps(5);
        // A scene without a window, from which nothing leads to another scene.
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(5);
        UIManager.Instance.ClossAllUI(false);
        Steps(5);
        var body = new Node("body");
        // In x and y the fire point lies at the origin, so a distance along x in these tests is
        // also the distance from the muzzle.
        new Node(GameConstVal.FirePoint, body) { Position = new(0, 0, -1) };
        hand = new("hand", body);
    }

    public override void Dispose()
    {
        // An exception that the guard catches during a frame doesn't reach the test by itself.
        // Checking here makes every test of this class fail on one, even if its own asserts hold.
        Assert.Null(ExceptionGuard.LastException);
        base.Dispose();
    }

    /// <summary>
    /// Loads the gun's prefab, hangs it into the hand and initialises it without a hero. Init comes
    /// before SetQuality, which computes the gun's values for the rank. The gun begins to fire by
    /// itself as soon as frames run.
    /// </summary>
    T Take<T>(string weapon, int quality = 0)
        where T : Gun
    {
        var node = ResManager.Instance.LoadGameObject("Prefabs/Weapon/" + weapon);
        node.SetParent(hand, keepWorldTransform: false);
        // These tests need only the node's position and direction.
        node.Find("firePoint")?.DestroyNow();
        var gun = node.Get<T>()!;
        gun.Init(null);
        gun.SetQuality(quality);
        return gun;
    }

    /// <summary>
    /// Builds a target at a place in the plane. Tag, layer and collider are what bullets can
    /// recognise it by, and the kinematic body keeps it where it was put, so distances stay valid
    /// after hits.
    /// </summary>
    static Target Monster(float x, float y = 0, float radius = .35f)
    {
        var node = new Node("monster")
        {
            Position = new(x, y, 0),
            Tag = GameConstVal.MonsterTag,
            Layer = GameConstVal.MonsterLayer,
        };
        node.Add<Body>(b => b.Kind = BodyKind.Kinematic);
        node.Add<CircleCollider>(c => c.Radius = radius);
        return node.Add<Target>(m =>
        {
            m.m_BodyNode = node;
            m.m_MaxHp = 1000;
        });
    }

    /// <summary>
    /// The wall is .1 thick and 80 high around y = 30, so it reaches from y = -10 to 70 and closes
    /// the whole way along the x axis. Its near face lies .05 before the given x.
    /// </summary>
    static Node Wall(float x)
    {
        var node = new Node("wall")
        {
            Position = new(x, 30, 0),
            Tag = GameConstVal.MapTag,
            Layer = GameConstVal.StaticMapLayer,
        };
        node.Add<BoxCollider>(c => c.Size = new(.1f, 80));
        return node;
    }

    /// <summary>
    /// Recycled bullets stay in the layer switched off, hence the filter. The query runs anew at
    /// each use, so copy it to a list before changing the bullets it finds.
    /// </summary>
    static IEnumerable<BaseBullet> Flying => General.bulletLayer.GetAll<BaseBullet>().Where(b => b.Enabled);

    [Theory]
    [InlineData("weapon_ak47", 0)]
    [InlineData("weapon_ak47", 3)]
    [InlineData("weapon_mg", 5)]
    [InlineData("weapon_shotgun", 1)]
    public void DamageIsWhatTheTablesSay(string weapon, int quality)
    {
        // The expected damage is a product of three table values: the weapon's attack, the factor
        // of the rank and the factor of the first hero row.
        double table = General.mg.gSystemMgr.m_WeaponMgr.GetFightConfigAtk(TemplateHelper.GetItemDataByName(weapon)!);
        double expected = table * TemplateHelper.GunsStepUpConfig.items[quality].atkParam * TemplateHelper.HeroDataConfig.Get(1)!.atkParams;
        var gun = Take<Gun>(weapon, quality);
        Assert.Equal(expected, gun.GetBaseDamage(), 1e-4);

        // The coefficient multiplies the damage only until the next SetQuality, which must bring
        // it back to 1.
        gun.SetDamageCoefficient(2);
        Assert.Equal(expected * 2, gun.GetBaseDamage(), 1e-4);
        gun.SetQuality(quality); // recomputes the gun's values
        Assert.Equal(expected, gun.GetBaseDamage(), 1e-4);
    }

    [Theory]
    [InlineData("weapon_ak47", 0, new[] { 0f }, new[] { 0f })]
    [InlineData("weapon_shotgun", 1, new[] { -12.5f, 12.5f }, new[] { 0f })]
    [InlineData("weapon_shotgun", 0, new[] { -18.75f, -6.25f, 6.25f, 18.75f }, new[] { 0f })]
    [InlineData("weapon_mg", 2, new[] { 0f }, new[] { -.3f, -.15f, 0, .15f, .3f })]
    public void AVolleyIsAFan(string weapon, int quality, float[] angles, float[] offsets)
    {
        // The gun stays in the hand and isn't needed again, since the test reads only the bullets.
        Take<Gun>(weapon, quality);
        // Stops in the first frame that shows a bullet, so that exactly one volley is in the air.
        // The limit of 60 frames keeps a gun that doesn't fire from hanging the test.
        for (int i = 0; i < 60 && !Flying.Any(); i++)
            Steps(1);
        // Angles are folded into -180 to 180: 347.5 becomes 527.5, then 167.5, then -12.5. Side is
        // the bullet's distance from a line through the origin in its own direction. Flying on
        // doesn't change it, so it tells parallel shots from those of a fan.
        var shots = Flying
            .Select(b => (Angle: MathF.Round((b.Node.Angles.Z + 180) % 360 - 180, 2), Side: MathF.Round(Vector3.Dot(b.Node.Position, b.Node.Up), 2)))
            .ToArray();
        Assert.Equal(angles, shots.Select(s => s.Angle).Distinct().Order());
        Assert.Equal(offsets, shots.Select(s => s.Side).Distinct().Order());
        // Each angle must occur with each offset. The machine gun at rank 2 has one angle and five
        // offsets, which makes five shots; the shotgun at rank 0 has four angles and one offset,
        // which makes four.
        Assert.Equal(angles.Length * offsets.Length, shots.Length);
    }

    [Theory, InlineData("weapon_mg"), InlineData("weapon_scatter"), InlineData("weapon_shotgun")]
    public void EachRankUpMakesAVolleyStronger(string weapon)
    {
        // Starting at zero also demands that the first volley does some damage.
        double before = 0;
        for (int quality = 0; quality < MainGun.SuperQuality; quality++)
        {
            var gun = Take<Gun>(weapon, quality);
            for (int i = 0; i < 60 && !Flying.Any(); i++)
                Steps(1);
            // The whole volley is summed, because a rank may add bullets instead of making each
            // one stronger.
            double volley = Flying.Sum(bullet => bullet.GetDamage());
            Assert.True(volley > before, $"{volley:0.0} after {before:0.0} at quality {quality}");
            before = volley;
            // Gun and bullets must go before the next rank, or its sum would contain the old
            // volley. The list is needed because recycling changes what Flying finds.
            gun.Node.DestroyNow();
            Flying.ToList().ForEach(bullet => bullet.Recycle());
        }
    }

    [Theory]
    [InlineData(typeof(ShotBullet), 1)]
    [InlineData(typeof(ExplodeBullet), 1)]
    [InlineData(typeof(AK48Bullet), 0)]
    public void AreasHurtAllInReachOnceAndShotsTheFirst(Type kind, int second)
    {
        // The box of the shot is 4 wide around the origin and reaches to x = 2. It covers the
        // targets at 1 and 1.8 and leaves out the one at 9.
        var targets = new[] { Monster(1), Monster(1.8f), Monster(9) };
        var node = new Node("shot") { Layer = Layers.Bullet };
        node.Add<BoxCollider>(c =>
        {
            c.Size = new(4, 1);
            c.IsTrigger = true;
        });
        var shot =
            kind == typeof(ShotBullet) ? node.Add<ShotBullet>()
            : kind == typeof(ExplodeBullet) ? node.Add<ExplodeBullet>()
            : (BaseBullet)node.Add<AK48Bullet>();
        // The life time is set before Init, which starts the shot.
        shot.m_LiveTime = .3f;
        shot.Init(5, hand, 0, 0, 0);
        Steps(15);
        // The areas overlap two targets for several frames and still may hurt each only once. The
        // plain shot is used up by its first target, so the second one counts 0.
        Assert.Equal([1, second, 0], targets.Select(t => t.Hits.Count));
        Assert.False(node.IsAlive());
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 30f)]
    [InlineData(.1f)]
    public void AFastBulletHitsTheFirstInItsWay(float frame)
    {
        // Created in the wrong order, and all within the distance that a bullet flies in one frame.
        var (hidden, behind, first) = (Monster(4.2f, radius: .1f), Monster(2.6f, radius: .1f), Monster(2.2f, radius: .1f));
        Wall(3.4f);
        Take<Gun>("weapon_ak47");
        // The number of frames is divided by their length, so each case runs for about .9 seconds
        // of game time: 9 frames of .1, or 27 at 30 a second.
        Steps((int)(.9f / frame), frame);
        // The range leaves room for where the last shot falls in the period. At least two hits
        // show that the gun kept firing and hitting the same target.
        Assert.InRange(first.Hits.Count, 2, 5);
        Assert.Empty(behind.Hits);
        // From its next hit on the first target can't be touched, so later bullets must reach the
        // one behind it. The wall at 3.4 still has to keep them from the target at 4.2.
        first.Dies = () => first.Node.Get<Collider>()!.Enabled = false;
        Steps((int)(1.2f / frame), frame);
        Assert.NotEmpty(behind.Hits);
        Assert.Empty(hidden.Hits);
    }

    [Theory, InlineData("weapon_laser"), InlineData("weapon_awp")]
    public void ABeamHurtsAsOftenOnASlowMachine(string weapon)
    {
        var monster = Monster(2);
        Take<Gun>(weapon);
        Steps(180);
        int usual = monster.Hits.Count;
        // 60 frames of .1 seconds last 6 seconds, as long as the first 180 frames at 30 a second.
        // The hits are counted from the start, so their number should double. One hit either way
        // allows for the rhythm being cut at the ends.
        Steps(60, .1f);
        Assert.InRange(monster.Hits.Count, 2 * usual - 1, 2 * usual + 1);
    }

    [Fact]
    public void EveryTwelfthShotOfTheRifleGoesThroughAllAndHurtsFourfold()
    {
        // Both stand in the line of fire. Ordinary bullets end at the near one, so whatever the
        // far one receives has gone through it.
        var (near, far) = (Monster(2), Monster(3.2f));
        var gun = Take<Gun>("weapon_ak47", 1);
        double damage = gun.GetBaseDamage();
        // 24 hits are two full rounds of twelve. The bound of 300 frames ends the loop if the gun
        // misses.
        for (int i = 0; i < 300 && near.Hits.Count < 24; i++)
            Steps(1);
        // The 24th shot still needs a few frames from the near target to the far one.
        Steps(5);
        Assert.Equal([damage * 4, damage * 4], far.Hits);
        // Positions count from zero, so 11 and 23 are the twelfth and the twenty-fourth hit.
        Assert.Equal([11, 23], near.Hits.Select((hit, i) => (hit, i)).Where(h => h.hit > damage).Select(h => h.i));
    }

    [Theory]
    [InlineData("weapon_laser", 1, 1, 0)]
    [InlineData("weapon_awp", 1, 1, 1)]
    [InlineData("weapon_laserX", 3, 0, 0)]
    [InlineData("weapon_rpg", 1, 1, 0)]
    public void WhatAShotReaches(string weapon, int first, int next, int behindTheWall)
    {
        // The first two stand before the wall at 3 and the last behind it. The rows differ in what
        // gets through: the awp goes through monsters and wall, while the laser stops at the wall.
        Target[] row = [Monster(1), Monster(1.8f), Monster(4.2f)];
        Wall(3);
        var gun = Take<Gun>(weapon);
        for (int i = 0; i < 60 && row[0].Hits.Count == 0; i++)
            Steps(1);
        // Switched off at the first hit, so that only one shot is counted. The 20 frames after it
        // let the rest of that shot land.
        gun.Enabled = false;
        Steps(20);
        Assert.Equal([first, next, behindTheWall], row.Select(monster => monster.Hits.Count));
        // Nobody gets a reduced hit, neither the second in the row nor whoever stands only in the
        // blast.
        Assert.All(row.SelectMany(monster => monster.Hits), hit => Assert.Equal(gun.GetBaseDamage(), hit));
    }

    // From here on in a real fight, since these guns look for monsters in its waves.

    List<Monster> Crowd(int count, float distance, int kind = 1003)
    {
        // Enters the first normal stage anew on every call, so a loop over guns begins each time
        // with a fresh hero and crowd. The managers are initialised before the scene is entered.
        General.mg.gSystemMgr.AfterInit();
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        var scene = (FightScene)General.mg.CurScene;
        scene.m_WaveMgr.Stop(); // the stage's own monsters would catch shots
        Steps(10);
        // The hero can't be hurt for practically the whole test, so his death doesn't end the
        // measurement.
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTimeWithEffect(1e6f);
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        // Four monsters to a row, .8 apart, beginning 1 to the left of the hero. Number 5 stands
        // at x = -.2 in the second row, .8 beyond the given distance.
        for (int i = 0; i < count; i++)
            wave.CreateFassionMonster(kind, scene.m_MainPlayer.Position + new Vector3(i % 4 * .8f - 1, distance + i / 4 * .8f, 0));
        // The wave may already hold monsters of its own, so only the last ones added are returned.
        return [.. wave.m_Monsters.TakeLast(count)];
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(2, 2, 1)]
    [InlineData(3, 3, 2)] // connected to four others: each of them takes more damage
    [InlineData(7, 5, 2)] // there are no more monsters than these
    public void CurrentLeapsToSoMany(int links, int hurt, double factor)
    {
        // Six monsters in two rows lie well within the link range of 4 from one another. The chain
        // starts at the first, which leaves five that can be hurt.
        var crowd = Crowd(6, 12);
        // The lightning is copied out of the gun's bullet, so the values set here don't change the
        // shared template.
        var chain = Templates.Find("Prefabs/Bullet/RoleBullet/bullet_elecgun")!.Get<ElecNewBullet>()!.LinkBullet.Copy().Get<ElecPopBullet>()!;
        chain.SetLinkTimes(links);
        (chain.Param2, chain.Param3, chain.LinkRange, chain.Damping) = (4, 1, 4, 1);
        chain.Init(crowd[0].Node, 3);
        var losses = crowd.Select(monster => monster.m_MaxHp - monster.m_Hp).ToList();
        // The monster at which the chain begins isn't hurt by it.
        Assert.Equal(0, losses[0]);
        // With 7 links the result is five losses of 3 * 2 = 6. With 2 links it is two losses of 3.
        Assert.Equal(Enumerable.Repeat(3 * factor, hurt), losses.Where(loss => loss > 0));
    }

    [Theory]
    [InlineData("weapon_ak47", 0)]
    [InlineData("weapon_bubble", 0)]
    [InlineData("weapon_patriot", 0)]
    [InlineData("weapon_firegun_s", 5)] // and what it leaves on the ground
    public void AnAttackBonusReachesAllThatAGunFires(string gun, int step)
    {
        // So much health that the target outlives the test and the gun keeps firing at it.
        Crowd(1, 1.5f)[0].m_Hp = 1e9;
        var hero = General.mg.CurScene.GetMainPlayerComp()!;
        hero.m_WeaponMgr.ChangeWeapon(gun, 1e6f, 1);
        hero.m_WeaponMgr.m_FirstGun.SetQuality(step);
        // Measured before the bonus is added. The gun and its rank must already be set, since both
        // decide which bullets appear.
        var plain = Fired();
        hero.m_BuffMgr.AddBuff(BuffType.Atk, 60, 1);
        // Shots fired without the bonus must have left the air before the second measurement.
        Seconds(4);
        Assert.Equal(plain.Select(kind => (kind.Key, kind.Value * 2)), Fired().Select(kind => (kind.Key, kind.Value)));

        // Watches 60 frames and keeps the highest damage for each type of bullet, so things that a
        // shot leaves behind get their own entry. The sorted keys let two results be compared in
        // order.
        SortedDictionary<string, double> Fired()
        {
            var damage = new SortedDictionary<string, double>();
            for (int i = 0; i < 60; i++)
            {
                Steps(1);
                foreach (var bullet in Flying)
                    damage[bullet.GetType().Name] = Math.Max(damage.GetValueOrDefault(bullet.GetType().Name), Math.Round(bullet.GetDamage(), 2));
            }
            return damage;
        }
    }

    [Theory]
    [InlineData("weapon_patriot", 0)]
    [InlineData("weapon_patriot", 1)]
    [InlineData("weapon_bubble", 4)]
    public void AVolleyIsOverBeforeTheNextHoweverFastTheGun(string gun, int more)
    {
        const float seconds = 9;
        Crowd(1, 3)[0].m_Hp = 1e9;
        var hero = General.mg.CurScene.GetMainPlayerComp()!;
        hero.ChangeWeapon(gun, 1e6f, 1);
        hero.m_WeaponMgr.m_FirstGun.SetQuality(4);
        hero.m_Fight.SetRadius(100); // he goes on firing at whoever is thrown back
        hero.m_BuffMgr.AddBuff(BuffType.FireSpeed, 60, 1.5f);
        hero.m_BuffMgr.AddBuff(BuffType.FireCountTimes, 60, more);
        // A bullet is seen in many frames, and the set counts the same object only once.
        HashSet<BaseBullet> fired = [];
        for (float t = 0; t < seconds; t += Frame)
        {
            Steps(1);
            fired.UnionWith(Flying.OfType<HomingBullet>());
        }
        // The number of bullets that complete volleys would give: with 4 to a volley and 1.5
        // seconds between volleys it would be 4 * 9 / 1.5 = 24. Volleys cut short by the next one
        // would push the share below .9.
        float all = hero.m_WeaponMgr.m_FirstGun.GetBulletCount() * seconds / hero.m_WeaponMgr.m_FirstGun.GetDtTime();
        Assert.InRange(fired.Count / all, .9f, 1.05f);
    }

    /// <summary>Somebody comes from behind, and the gun waits until the hero has turned.</summary>
    [Theory]
    [InlineData("weapon_ak47", 0)]
    [InlineData("weapon_mg", 0)]
    [InlineData("weapon_laser", 0)]
    [InlineData("weapon_crossbow", .74f)]
    [InlineData("weapon_rpg", 0)]
    [InlineData("weapon_rpg", .74f)] // skill and camp at the end of the hard line, and a pickup
    [InlineData("weapon_shotgun", .74f)]
    [InlineData("weapon_awp", .74f)]
    [InlineData("weapon_firecrossbow", .74f)]
    [InlineData("weapon_boomcrossbow", .74f)]
    public void TheFirstShotGoesToTheTarget(string gun, float faster)
    {
        Crowd(1, 3);
        var hero = General.mg.CurScene.GetMainPlayerComp()!;
        hero.ChangeWeapon(gun, 1e6f, 1);
        hero.m_BuffMgr.AddBuff(BuffType.FireSpeed, 60, faster);
        float range = hero.m_Fight.GetRadius();
        // Without a range the hero finds nobody. The 4 seconds let the gun become ready to fire,
        // so that nothing but his turning can delay the shot.
        hero.m_Fight.SetRadius(0);
        Seconds(4);
        Assert.Empty(Flying);
        // He is turned away before the range comes back, so the shot is right only if the gun
        // waits for him.
        hero.m_Fight.CalcAngles(180, true);
        hero.m_Fight.SetRadius(range);
        for (int i = 0; i < 60 && !Flying.Any(); i++)
            Steps(1);
        Assert.NotEmpty(Flying);
        // The direction is taken in the plane, without the height. A dot product above .87 allows
        // about 30 degrees, which leaves room for the spread of a shotgun.
        var way = Vector3.Normalize((hero.m_Fight.GetLockEnemy()!.Position - hero.Node.Position) with { Z = 0 });
        Assert.All(Flying, shot => Assert.True(Vector3.Dot(shot.Node.Right, way) > .87f, $"{shot.Node.Right} instead of {way}"));
    }

    [Fact]
    public void EveryGunClearsTheStreet()
    {
        // Each main weapon is tried twice: at rank 0 under its plain name, and at the super rank
        // under the name with "_s".
        foreach (
            var (gun, step) in TemplateHelper
                .ItemTypeMapData[ItemTypeConstVal.BASE_MAIN_WEAPON]
                .SelectMany(gun => new[] { (gun.name, 0), (gun.name, MainGun.SuperQuality) })
        )
        {
            var crowd = Crowd(6, 4);
            var hand = General.mg.CurScene.GetMainPlayerComp()!.m_WeaponMgr;
            hand.ChangeWeapon(gun + (step > 0 ? "_s" : ""), 1e6f, 1);
            hand.m_FirstGun.SetQuality(step);
            // Ends as soon as the last monster is dying or gone, and after 450 frames at the
            // latest.
            for (int i = 0; i < 15 * 30 && crowd.Any(monster => monster.IsAlive() && !monster.m_InDeath); i++)
                Steps(1);
            Assert.True(
                crowd.All(monster => !monster.IsAlive() || monster.m_InDeath),
                $"{gun} at step {step}: {crowd.Count(monster => monster.IsAlive() && !monster.m_InDeath)} left"
            );
            // Checked after each gun, so the loop stops at the one that caused the exception.
            Assert.Null(ExceptionGuard.LastException);
        }
    }

    /// <summary>The last step may gain more against a crowd, but it must not lose against a boss.</summary>
    [Fact]
    public void NoSuperGunIsWeakerOnABossThanBefore()
    {
        foreach (string gun in TemplateHelper.ItemTypeMapData[ItemTypeConstVal.BASE_MAIN_WEAPON].Select(row => row.name))
        {
            // Compares the last rank of the plain gun with the super gun under the same
            // conditions.
            double before = Damage(gun, MainGun.SuperQuality - 1),
                super = Damage(gun + "_s", MainGun.SuperQuality);
            // A tenth less is accepted, since the hits within the measured time vary a little.
            Assert.True(super > .9 * before, $"{gun}: {super:0} instead of {before:0}");
        }

        double Damage(string gun, int step)
        {
            var boss = Crowd(1, 3, kind: 3001)[0];
            Seconds(3); // his entrance
            boss.SetActEnable(false); // his charges would take him out of range by chance
            var hand = General.mg.CurScene.GetMainPlayerComp()!.m_WeaponMgr;
            hand.ChangeWeapon(gun, 1e6f, 1);
            hand.m_FirstGun.SetQuality(step);
            // Setting the health here also wipes out what he lost before, so the result is the
            // damage of the following 40 seconds.
            boss.m_Hp = boss.m_MaxHp = 1e9;
            Seconds(40);
            return 1e9 - boss.m_Hp;
        }
    }

    [Theory]
    [InlineData(0, .1, 500, 100)]
    [InlineData(2, .1, 500, 150)]
    [InlineData(2, .1, 5000, 300)]
    [InlineData(2, 0, 500, 300)]
    public void ExtraDamageHasABound(double times, double share, double health, double expected)
    {
        // The extra damage is a share of the monster's health, bounded by a multiple of the
        // bullet's damage. A tenth of 500 adds 50 to 100; a tenth of 5000 would add 500 but is
        // held to 2 * 100, which gives 300. A share of zero adds the whole bound.
        var bullet = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_Ak47);
        bullet.BulletDamage = 100;
        bullet.SetExternDamageInfo(share, times);
        var monster = Monster(50);
        monster.m_MaxHp = health;
        Assert.Equal(expected, bullet.GetDamage(monster));
        bullet.Recycle();
        // The cache hands out the same object again, and it must have lost its extra damage.
        // Otherwise the next gun to use it would hit harder.
        Assert.Same(bullet, General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_Ak47));
        Assert.Equal(100, bullet.GetDamage(monster));
    }

    [Theory]
    [InlineData("weapon_ak47")]
    [InlineData("weapon_mg")]
    public void ASteadyStreamOfShotsAllocatesNextToNothing(string weapon)
    {
        Monster(3);
        Take<Gun>(weapon);
        // In the first 300 frames the stock of bullets grows to what the gun needs. Only after
        // that should nothing new be created.
        Steps(300);
        int bullets = General.bulletLayer.Children.Count;
        long before = GC.GetAllocatedBytesForCurrentThread();
        Steps(600);
        // An average of at most 300 bytes for each of the 600 frames.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 600 * 300);
        // The children include the bullets that wait switched off, so an equal number means that
        // shots were taken from the stock.
        Assert.Equal(bullets, General.bulletLayer.Children.Count);
    }

    [Theory]
    [InlineData(3, -1, 0)]
    [InlineData(-1, 4.5f, 1)] // it bounces off a wall
    public void AGrenadeBurstsWhereItComesToRest(float within, float beyond, float wall)
    {
        // Without a wall the grenade comes to rest near x = 3. With a wall at 1 it is thrown back
        // to about -1, and the target at 4.5 lies beyond the wall.
        var (hit, missed) = (Monster(within, 1), Monster(beyond));
        if (wall > 0)
            Wall(wall);
        // The grenade is copied from the gun's template and fired without the gun, so there is
        // exactly one.
        var grenade = Templates.Find("Prefabs/Weapon/weapon_hgrenade")!.Get<Gun>()!.Bullet!.Copy().Get<Grenade>()!;
        grenade.Init(50, hand.Parent!.Find(GameConstVal.FirePoint), 0, 0, 0);
        Steps(60);
        // One burst hurts once, with the damage given to Init.
        Assert.Equal([50], hit.Hits);
        Assert.Empty(missed.Hits);
        Assert.False(grenade.IsAlive());
    }

    [Fact]
    public void ATrapSnapsAtWhoeverStepsIn()
    {
        var trap = Templates.Find("Prefabs/Weapon/weapon_traps")!.Get<Gun>()!.Bullet!.Copy().Get<TrapsBullet>()!;
        trap.Init(30, hand.Parent!.Find(GameConstVal.FirePoint), 0, 0, 0);
        // The trap lies for 30 frames before anybody is there, so it must wait instead of snapping
        // at nothing.
        Steps(30);
        var monster = Monster(.5f);
        // The monster stays inside for 450 frames and is still hurt only once, because the trap is
        // used up.
        Steps(15 * 30);
        Assert.Equal([30], monster.Hits);
        Assert.False(trap.IsAlive());
    }

    [Fact]
    public void ABoltSplitsOnItsFirstMonsterAndFliesOn()
    {
        // Some in a row, and others 30 degrees to both sides of the first.
        var (first, second, left, right, between) = (Monster(1), Monster(3.6f), Monster(1.8f, .75f, .2f), Monster(1.8f, -.75f, .2f), Monster(2.1f, .4f, .05f));
        var gun = Take<Gun>("weapon_crossbow_s", 5);
        for (int i = 0; i < 90 && first.Hits.Count == 0; i++)
            Steps(1);
        // One bolt is enough. A second one would blur the count of single hits.
        gun.Enabled = false;
        Steps(30);
        Assert.All([second, left, right], monster => Assert.Single(monster.Hits));
        // The small target stands between the straight way and one of the side ways. A hit on it
        // would mean that parts flew in other directions.
        Assert.Empty(between.Hits);
    }

    [Fact]
    public void BurningGroundHurtsWhoStaysAgainAndAgain()
    {
        var (inside, outside) = (Monster(0), Monster(3));
        // Taken from the cache as the gun would do it, and placed on the inner target.
        var fire = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_FireCrossbow_s_vestigital);
        fire.Init(5, inside.Node, 0, 0, 0);
        Steps(90);
        // Roughly one hit in every ten to thirteen of the 90 frames.
        Assert.InRange(inside.Hits.Count, 7, 9);
        Assert.Empty(outside.Hits);
        // Afterwards the fire is switched off and not destroyed, since it goes back to the cache.
        Assert.False(fire.Enabled);
    }

    /// <summary>
    /// Weapon, rank and the sign by which a marked monster is known. Height is negative z here, so
    /// a monster in the air is below -.5. The rows hold delegates, which can't be serialised, so
    /// they aren't listed when tests are discovered.
    /// </summary>
    public static TheoryData<string, int, Func<Monster, bool>> Marks =>
        new()
        {
            { "weapon_firecrossbow", 0, monster => monster.CheckHasFireBuff() },
            { "weapon_boomcrossbow_s", 5, monster => monster.CheckHasFireBuff() },
            { "weapon_firegun_s", 5, monster => monster.CheckHasFireBuff() },
            { "weapon_icecrossbow", 4, monster => monster.HasSkillBrokenBuff() },
            { "weapon_elecrossbow_s", 5, monster => monster.GetIncMoveSpeed() < 0 },
            { "weapon_tornado_s", 5, monster => monster.Node.Position.Z < -.5f && monster.Get<Body>()!.Velocity == default },
            { "weapon_bubble_s", 5, monster => monster.Enabled && monster.Node.Position.Z == 0 && monster.m_BodyNode.Find(GameConstVal.BubbleEffect) != null },
        };

    /// <summary>The effect that each gun has on monsters: burning, freezing, slowing or throwing them into the air.</summary>
    [Theory, MemberData(nameof(Marks), DisableDiscoveryEnumeration = true)]
    public void AGunLeavesItsMark(string weapon, int step, Func<Monster, bool> isMarked)
    {
        General.mg.gSystemMgr.AfterInit();
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Steps(10);
        var scene = (FightScene)General.mg.CurScene;
        var hero = scene.m_MainPlayerComp;
        hero.m_PlayerData.SetProtectTimeWithEffect(1e6f);
        hero.m_WeaponMgr.ChangeWeapon(weapon, 1e6f, 1);
        hero.m_WeaponMgr.m_FirstGun.SetQuality(step);
        // A tenth of the damage lets the monsters live long enough to show the effect.
        hero.m_WeaponMgr.m_FirstGun.SetDamageCoefficient(.1);
        for (int i = 0; i < 12; i++)
            scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(2012, hero.Node.Position + new Vector3(i % 4 - 1.5f, 3 + i / 4, 0));
        // Adds up the marked monsters of each frame. One monster that is marked for ten frames is
        // enough, and so are ten in one frame.
        int marked = 0;
        for (int i = 0; i < 12 * 30 && marked < 10; i++)
        {
            Steps(1);
            marked += scene.m_WaveMgr.GetMonsters([]).Count(isMarked);
        }
        Assert.True(marked >= 10);
        // A monster that is reused must have lost the effect.
        var all = scene.m_WaveMgr.GetMonsters([]).ToArray();
        // Everything that has been collected is recycled, marked or not, and the same objects are
        // examined again.
        foreach (var monster in all)
            monster.RecycleSelf();
        Assert.DoesNotContain(all, monster => isMarked(monster));
    }

    [Fact]
    public void ABeamOfLightDoesNotHangInTheAirOfAPause()
    {
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Steps(10);
        var scene = (FightScene)General.mg.CurScene;
        scene.m_MainPlayerComp.m_WeaponMgr.ChangeWeapon("weapon_laser", 1e6f, 1);
        scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(2012, scene.m_MainPlayer.Position + Vector3.UnitY * 3);
        bool Shines() => General.gameRoot.GetAll<BeamLight>().Exists(static beam => beam.Node.GetAll<SpriteView>().Exists(static strip => strip.Alpha > 0));
        // Waits for the moment at which a beam is visible, since a pause between two beams would
        // prove nothing.
        while (!Shines())
            Steps(1);
        scene.Pause(this);
        // The fight's time stands still now, and the beam must disappear nevertheless.
        Steps(15);
        Assert.False(Shines());
    }

    [Fact]
    public void AMissileWhoseTargetDiesAtOnceFliesToWhereItStood()
    {
        var target = Crowd(1, 4)[0];
        var hero = General.mg.CurScene.GetMainPlayerComp()!;
        // The hero is moved to the far side of the target, which leaves the missile about 5 to
        // fly.
        hero.Node.Position += new Vector3(0, 9, 0);
        // The target must be locked before Init and killed after it, so that the missile loses it
        // in flight.
        hero.m_Fight.SetLockEnemy(target.Node);
        var (missile, place) = (new Node().Add<PatriotRocketFly>(), target.Node.Position);
        Vector3? reached = null;
        // Only the first call counts, so the place is the one where the missile arrived.
        missile.Init(hero.m_WeaponMgr.m_FirePoint!, 0, 0, 1.6f, 9, () => reached ??= missile.Node.Position);
        target.HitDeadth();
        Steps(90);
        Assert.InRange(Vector2.Distance(reached!.Value.AsVector2(), place.AsVector2()), 0, 1.1f);
    }

    [Fact]
    public void LightningStandsAllTheTimeButHurtsInItsRhythm()
    {
        var target = Crowd(1, 4)[0];
        target.m_Hp = target.m_MaxHp = 1000;
        target.AddBuff(AiBuffType.Dizzy, 10, -1, 0);
        var hand = General.mg.CurScene.GetMainPlayerComp()!.m_WeaponMgr;
        hand.ChangeWeapon("weapon_elecgun", 10, 1);
        double damage = hand.m_FirstGun.GetBaseDamage();
        Seconds(1);
        List<double> losses = [];
        // Looks at each frame by itself, after a second in which the lightning has begun.
        for (int i = 0; i < 30; i++)
        {
            double before = target.m_Hp;
            Steps(1);
            losses.Add(Math.Round(before - target.m_Hp, 3));
        }
        // Of the 30 frames just four cost health: two of them 1 and two the gun's full damage. The
        // other 26 cost nothing, although the lightning stands there.
        Assert.Equal([1, 1, Math.Round(damage, 3), Math.Round(damage, 3)], losses.Where(loss => loss > 0).Order());
        // The small hits must not leave the gun with a changed damage.
        Assert.Equal(damage, hand.m_FirstGun.GetBaseDamage());
    }

    [Fact]
    public void LightningLeavesNoMarkOnAWall()
    {
        Wall(3);
        // There is no monster, so the lightning can end only at the wall. The bullet layer must
        // hold no effect afterwards.
        Take<Gun>("weapon_elecgun");
        Seconds(1.2f);
        Assert.Empty(General.bulletLayer.GetAll<EffectNode>());
    }

    /// <summary>
    /// The single brace at the end makes the text an invalid format, at which string.Format throws.
    /// The text must come back unchanged instead.
    /// </summary>
    [Fact]
    public void ASkillTextThatCannotBeFilledIsShownAsItStands() => Assert.Equal("{0} {", WeaponSkillConfig.GetNormalSkillStrShowVal("{0} {", "weapon_mg", 1));

    [Fact]
    public void AGunChargesAPartWhileItIsSwitchedOff()
    {
        var gun = Take<Gun>("weapon_shotgun");
        gun.Enabled = false;
        // Nothing is fired while the gun is off, but part of its waiting time passes. Had it
        // started from zero when switched on, .7 seconds would be too short.
        Steps(60);
        Assert.Empty(Flying);
        gun.Enabled = true;
        Seconds(.7f); // of .8
        Assert.NotEmpty(Flying);
    }

    [Fact]
    public void TheHeroShootsWhatComesNear()
    {
        General.mg.gSystemMgr.AfterInit();
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        // 600 frames without any input: finding a target, turning and firing all have to happen by
        // themselves until a kill is recorded.
        Steps(20 * 30);
        Assert.NotEmpty(General.mg.CurScene.GetWaveMgr()!.GetCurKillMonsterInfo());
    }
}
