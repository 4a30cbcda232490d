/*
 * Runs monsters of many kinds through simulated fights and checks their attacks, the marks that
 * announce them, their deaths and their next lives. A typical test places a monster with Put,
 * waits with Within until one of its skill acts is under way, and uses KeptAway as part of the
 * condition so that the monster stays at a fixed spot between acts. Suffer replaces Within where
 * hits matter: it takes the hero's protection away and counts hits in the shared field bites.
 * Tests that play several rounds call ClearUp after each, which kills everything, checks that
 * nothing remains and sets the hero back to the origin. A few tests read only templates and need
 * no monster in the scene.
 */
using Vornic.Data;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>Every kind of monster against a hero who stands still on an empty square.</summary>
public class MonsterKindTests : ProvingGround
{
    /// <summary>
    /// These numbers are the tags of rows in the monster table. Several also stand as bare numbers
    /// in the InlineData lists below, so a changed tag has to be changed in both places.
    /// </summary>
    const int Walker = 1001,
        Bloater = 2001,
        Shunter = 2002,
        Gasman = 2014,
        Riveter = 2016,
        Spinner = 2017,
        Nurse = 2018,
        Straphanger = 2020,
        Marshaller = 2021,
        Sleeper = 1064,
        Foreman = 3001,
        Stoker = 3003,
        Mascot = 3005,
        WantedPeddler = 3104,
        Chairman = 4001;

    /// <summary>The seconds after which the last puddle has dried up.</summary>
    const float Aftermath = 18;

    /// <summary>
    /// Counts the checks in Suffer that found the hero below full health, so two hits between two
    /// checks count once. xUnit builds a new instance for each test case, so it starts at zero; a
    /// test that reads it in more than one round must reset it.
    /// </summary>
    int bites;

    public MonsterKindTests()
    {
        Enter(health: 1);
        scene.m_WaveMgr.GetTimerMgr().Destroy(); // keeps the peddler and other waves away
    }

    /// <summary>
    /// Static because MemberData is read before an instance exists. The table is loaded anew at
    /// each use, and a row added to it becomes a test case of its own through Kinds.
    /// </summary>
    static List<MonsterItem> Rows => [.. new Tables(TemplateHelper.Folder).Get<Data.Monster>().items];
    public static TheoryData<int> Kinds => [.. Rows.Select(row => row.tag)];
    /// <summary>
    /// The ordinary kinds are listed by hand and the bosses come from the table, so a new ordinary
    /// kind with skill acts has to be added here. A kind without such acts would pass its test
    /// without checking anything, because the loop over its acts would be empty.
    /// </summary>
    public static TheoryData<int> Skilled => [2002, 2003, 2004, 2005, 2006, 2012, 2013, 2016, 2017, 2018, 2020, 2021, .. Bosses];
    public static IEnumerable<int> Bosses => Rows.Where(row => row.type == (int)Monster.MonsterType.Boss).Select(row => row.tag);
    public static TheoryData<int> EachBoss => [.. Bosses];

    /// <summary>
    /// Read anew at each use, so distances taken from it follow a hero who has run, been hauled or
    /// been set elsewhere.
    /// </summary>
    Vector3 Here => Hero.Node.Position;

    /// <summary>Places a monster straight ahead of the hero, with its entrance already over.</summary>
    Monster Put(int kind, float distance = 4.5f)
    {
        var monster = Crowd(1, distance, kind)[0];
        // Replaces the place that Crowd chose. Ahead means +Y, and a negative distance puts the
        // monster on the other side of the hero, as the sleeper test does with -9.
        monster.Node.Position = Here + new Vector3(0, distance, 0);
        Assert.True(Within(7, () => !monster.Get<AIBossShow3001>().IsAlive()));
        return monster;
    }

    /// <summary>Hands, wheels and what hangs on a pack are models of their own.</summary>
    [Theory, InlineData(Straphanger), InlineData(Stoker), InlineData(WantedPeddler)]
    public void AHitAndIceColourTheWholeFigure(int kind)
    {
        // The models are collected once and the same list is compared before, during and after, so
        // the colours are matched model by model and in order.
        var monster = Put(kind);
        var models = monster.Node.GetAll<Model>();
        var colors = models.ConvertAll(static model => model.Tint);
        monster.OnHitAct();
        Assert.DoesNotContain(models, static model => model.Flash == 0);
        monster.AddBuff(AiBuffType.FrozenD, 1, -1, 0);
        // One distinct tint means that no part was left out, and the next check makes sure that
        // this tint is the ice and not a colour that some part had before.
        Assert.Single(models.DistinctBy(static model => model.Tint));
        Assert.DoesNotContain(models[0].Tint, colors);
        // The ice lasts 1 s, so after 1.1 s it must be gone without further help, and the flash of
        // the hit with it.
        Seconds(1.1f);
        Assert.Equal(colors, models.ConvertAll(static model => model.Tint));
        Assert.DoesNotContain(models, static model => model.Flash > 0);
    }

    /// <summary>Otherwise they look from above as if they still stood there. Everybody looks at a boss who falls.</summary>
    [Theory, InlineData(Straphanger, true), InlineData(Foreman, false)]
    public void TheDeadAreDarkUntilTheirNextLife(int kind, bool dark)
    {
        var monster = Put(kind);
        var models = monster.Node.GetAll<Model>();
        var colors = models.ConvertAll(static model => model.Tint);
        // Frozen for longer than it takes to die, so the dark tint has to win over the ice, and
        // the ice must not reappear in the next life.
        monster.AddBuff(AiBuffType.FrozenD, 9, -1, 0);
        Kill(monster);
        Assert.All(models, model => Assert.Equal(dark, (model.Tint & 0xff) < 0x80));
        Assert.True(Within(9, () => !monster.Enabled));
        // The next monster of the kind must be the very same object, taken up again. Only then
        // does the comparison of colours below say something about reuse.
        Assert.Same(monster, Put(kind));
        Assert.Equal(colors, models.ConvertAll(static model => model.Tint));
    }

    /// <summary>Like <see cref="ProvingGround.Within"/>, but the hero can be hurt, though not killed.</summary>
    bool Suffer(float seconds, Func<bool> happens)
    {
        // Protection stays off after this returns, so a test that goes on waiting for the next act
        // must set it again if early hits are not to count.
        var data = Hero.m_PlayerData;
        data.SetProtectTime(0);
        return Within(
            seconds,
            () =>
            {
                Hero.m_Fight.SetLockEnemy(null);
                // The order matters: the loss is counted before the health is refilled, and the
                // condition is asked last. With the condition bites > 0 the wait therefore ends at
                // the check that found the hit, with bites at exactly 1.
                bites += data.GetHp() < data.GetMaxHp() ? 1 : 0;
                data.SetHp(data.GetMaxHp());
                return happens();
            }
        );
    }

    /// <summary>
    /// One point more than the health that is left, so it also fits monsters whose health a test
    /// has raised or lowered.
    /// </summary>
    static void Kill(Monster monster) => monster.OnDamage(monster.m_Hp + 1, 0);

    /// <summary>Kills all monsters and those that they split into, and waits until their traces are gone.</summary>
    void ClearUp()
    {
        // The list is fetched again before each pass, so monsters that come out of a death are
        // killed in the next one. The loop ends when a fetch finds nobody.
        for (var all = new List<Monster>(); scene.m_WaveMgr.GetMonsters(all).Count > 0; )
            all.ForEach(Kill);
        // A dropped gun or shield would influence the next round.
        foreach (var prop in scene.m_PropMgr.GetProps().ToList())
            prop.Destroy();
        // The hero is protected while he waits, because puddles and missiles may outlive those who
        // made them.
        Hero.m_PlayerData.SetProtectTime(1e6f);
        Seconds(Content.Bosses.DeathSeconds + .5f);
        Assert.True(Within(Aftermath, () => Live.Count == 0), "a missile is left");
        Assert.Empty(General.roleLayer.GetAll<MonsterMissile>());
        Assert.Empty(General.bulletLayer.GetAll<DangerMark>());
        // Dead monsters stay in the role layer for their next life. They must be switched off,
        // have no working collider and be out of view, or they would still count in the following
        // round.
        Assert.All(
            General.roleLayer.GetAll<Monster>(),
            body => Assert.False(body.Enabled || body.Get<Collider>()!.Enabled || body.InCameraView, "a ghost is left")
        );
        Assert.True(BaseScene.GetDtTime() > 0 && CanRun(), "the hero is held");
        // CanRun has just moved him. Put measures from the hero, so each round has to start from
        // the same place.
        Hero.Node.Position = default;
    }

    /// <summary>
    /// Finds out by trying: the key is held for four steps and released for two, and he must have
    /// come further than .2. It leaves the hero displaced, so callers that need his old place must
    /// set it again.
    /// </summary>
    bool CanRun()
    {
        var before = Here;
        Input.SetKeyDown(Key.S, true);
        Steps(4);
        Input.SetKeyDown(Key.S, false);
        Steps(2);
        return Vector3.Distance(before, Here) > .2f;
    }

    /// <summary>
    /// The list has the order of the components on the monster's own node. The attack numbers in
    /// the tests are indexes into it, so (3001, 1) means the second skill act of that monster, and
    /// reordering the components changes which act is tested.
    /// </summary>
    static List<SkillAct> Acts(Monster monster) => [.. monster.Node.Components.OfType<SkillAct>()];

    /// <summary>Keeps a monster away from the hero between its skills, so that only these can hurt him.</summary>
    bool KeptAway(Monster monster, bool result)
    {
        // Between acts the monster is put 3.8 ahead of the hero, facing him; during an act it is
        // left alone, because the act may move it. The result is handed through unchanged so that
        // the call can stand inside a condition. It has been worked out before the monster is
        // moved, as C# evaluates arguments first.
        if (!monster.m_UsingSkill)
            (monster.Node.Position, monster.Node.Up) = (Here + new Vector3(0, 3.8f, 0), -Vector3.UnitY);
        return result;
    }

    /// <summary>
    /// A bar 4 wide and .3 thick lying across the Y axis, with the tag and layer of the fixed map.
    /// Put between hero and monster, it bars the straight way.
    /// </summary>
    static Node Wall(Vector3 at)
    {
        var wall = new Node("wall")
        {
            Tag = GameConstVal.MapTag,
            Layer = GameConstVal.StaticMapLayer,
            Position = at,
        };
        wall.Add<BoxCollider>(box => box.Size = new(4, .3f));
        return wall;
    }

    // ---- all kinds ----

    [Theory, MemberData(nameof(Kinds))]
    public void ItUsesItsActsHurtsDiesAndLivesTheSameLifeAgain(int kind)
    {
        // A life means: placed, state noted, all acts used, killed, cleared up. If the second life
        // got another body, up to three more are lived until the first body comes round again. The
        // local function hides the inherited Live, which ClearUp still uses.
        var (first, second) = (Live(), Live());
        // The stage has already created a few of its own kinds.
        for (int others = 0; second.Body != first.Body && others < 3; others++)
            second = Live();
        Assert.Same(first.Body, second.Body);
        Assert.Equal(first.State, second.State);

        (Monster Body, List<string> State) Live()
        {
            var monster = Put(kind, 2.9f);
            // Noted before any act has begun, so that whatever the first life leaves switched on,
            // resized or unfinished shows as a difference in the second.
            var state = StateOf(monster);
            if (kind == Nurse)
                Put(Walker).SetActEnable(false);
            var unused = Acts(monster);
            bites = 0;
            bool harmless = monster.Get<AIStrollAct>() != null;
            // The outcome is ignored on purpose. The assertions below tell whether an act was
            // never used or the hero was never hurt. Kinds with AIStrollAct are let off the second
            // demand.
            Suffer(
                40,
                () =>
                {
                    unused.RemoveAll(act => act.UnderWay);
                    return unused.Count == 0 && (bites > 0 || harmless);
                }
            );
            Assert.Empty(unused);
            Assert.True(bites > 0 || harmless, "it never hurts the hero");
            ClearUp();
            return (monster, state);
        }
    }

    /// <summary>
    /// Text makes two lives comparable with one assertion, and a failure shows which entry differs.
    /// Something that a life could leave changed is only noticed if it is listed here.
    /// </summary>
    static List<string> StateOf(Monster monster)
    {
        var body = monster.Get<Body>()!;
        return
        [
            $"{monster.m_Hp} {monster.m_UsingSkill} {body.Kind} {body.Mass} {body.Drag} {body.Simulated}",
            .. monster.Node.GetAll<CircleCollider>().Select(collider => $"{collider.Node.Name} {collider.Enabled} {collider.Radius} {collider.IsTrigger}"),
            .. monster.Node.GetAll<Model>().Select(model => model.ModelName),
            .. Acts(monster).Select(act => $"{act.Enabled} {act.UnderWay}"),
        ];
    }

    [Theory]
    [InlineData(2005, 0), InlineData(2006, 0), InlineData(2013, 0), InlineData(2016, 0), InlineData(2017, 0), InlineData(2020, 0)]
    [InlineData(2003, 0), InlineData(2004, 0), InlineData(3001, 0), InlineData(3001, 1)]
    [InlineData(3002, 0), InlineData(3002, 1), InlineData(3003, 0), InlineData(3003, 1), InlineData(3005, 0), InlineData(3006, 0), InlineData(3006, 1)]
    [InlineData(3007, 0), InlineData(3008, 0), InlineData(3008, 1), InlineData(3009, 0), InlineData(3009, 1), InlineData(4001, 0), InlineData(4001, 1)]
    public void EachAttackIsMarkedOnTheGroundAndHurtsByItself(int kind, int attack)
    {
        var monster = Put(kind);
        var act = Acts(monster)[attack];
        var marks = new PilotMarks();
        double? marked = null;
        // A shell may miss.
        for (int tries = 0; tries < 4 && bites == 0; tries++)
        {
            // Protected until the chosen act begins, so that a hit by an earlier act is not taken
            // for one of this act.
            Hero.m_PlayerData.SetProtectTime(1e6f);
            Assert.True(Within(30, () => KeptAway(monster, act.UnderWay)));
            marked = null;
            Suffer(
                act is AISniperrifleAct ? 3.5f : 3.2f,
                () =>
                {
                    marks.Read([monster]);
                    // Keeps the time of the first check at which a mark was seen. AIDunLandAct
                    // counts as marked from the first check on, whether or not marks are found.
                    marked ??= marks.Any || monster.Get<AIDunLandAct>() == act ? Time.Total : null;
                    return KeptAway(monster, bites > 0);
                }
            );
        }
        Assert.Equal(1, bites);
        // Also fails if no mark was seen at all: marked is then null, and a comparison with null
        // is false. With a mark at 10.0 s, a hit at 10.6 s passes and one at 10.3 s does not.
        Assert.True(Time.Total - marked >= .5, $"only {Time.Total - marked} s to step aside");
    }

    /// <summary>Compares what hurts with the marks of the same attack. What flies may leave them at their far end.</summary>
    [Theory, MemberData(nameof(EachBoss))]
    public void ABossHurtsNobodyBesideItsMarks(int kind)
    {
        var boss = Put(kind);
        Hero.m_PlayerData.SetProtectTime(1e6f);
        foreach (var act in Acts(boss))
        {
            Assert.True(Within(30, () => KeptAway(boss, act.UnderWay)));
            // Place and direction are held fixed from the start of the act, since the boss may
            // turn and move while all later places are measured against them.
            var (start, ahead) = (boss.Node.Position, boss.Node.Up);
            var body = boss.Get<CircleCollider>()!;
            // Half the width, and the distance from where the boss stood.
            Vector2 marked = new(Radius(body)),
                hurts = default;
            Within(
                5,
                () =>
                {
                    // A sign with a length is a lane, measured at its far end with nothing added
                    // ahead. One without is a circle, which reaches its radius further in both
                    // directions.
                    foreach (var sign in boss.Node.GetAll<Content.AttackSign>().Where(sign => sign.IsShown))
                        Grow(ref marked, sign.Node.Position + sign.Node.Right * sign.Length, sign.Radius, sign.Length > 0 ? 0 : sign.Radius);
                    foreach (var arrow in General.bulletLayer.GetAll<WarningEffect>())
                        Grow(ref marked, arrow.Node.Position + arrow.Node.Up * arrow.Length, arrow.Width / 2, 0);
                    foreach (var mark in General.bulletLayer.GetAll<DangerMark>())
                        Grow(ref marked, mark.Node.Position, mark.Radius, mark.Radius);
                    Grow(ref hurts, body.Node.Position, Radius(body), Radius(body));
                    var others = General.bulletLayer.GetAll<MonsterMissile>().Select(missile => missile.Get<CircleCollider>());
                    // Missiles and the hook count only to the side. Negative infinity for the
                    // distance ahead can never be the larger value, so it leaves that part of the
                    // size as it was.
                    foreach (var other in others.Append(boss.Node.GetBelow<AIHook>()?.Get<CircleCollider>()))
                        if (other is { Enabled: true })
                            Grow(ref hurts, other.Node.Position, Radius(other), float.NegativeInfinity);
                    return !act.UnderWay;
                }
            );
            // The hero's radius is allowed on top, as he is touched when his edge is, though his
            // centre stands outside the mark.
            Assert.True(hurts.X < marked.X + Content.HeroRole.BodyRadius, $"{act}: {hurts.X} to the side, marked {marked.X}");
            Assert.True(hurts.Y < marked.Y + Content.HeroRole.BodyRadius, $"{act}: {hurts.Y} ahead, marked {marked.Y}");

            void Grow(ref Vector2 size, Vector3 place, float toTheSide, float further)
            {
                var way = place - start;
                // The cross product gives the distance to the side and the dot product the
                // distance ahead, and the larger of old and new is kept for each. With start (0,
                // 0), ahead (0, -1), place (1, -3) and .5 for both extras, the size becomes at
                // least (1.5, 3.5).
                size = Vector2.Max(size, new(MathF.Abs(way.X * ahead.Y - way.Y * ahead.X) + toTheSide, Vector3.Dot(way, ahead) + further));
            }
        }

        // The collider's radius is in the units of its node, so it is scaled to the world before
        // it is compared with marks.
        static float Radius(CircleCollider circle) => circle.Radius * circle.Node.WorldScale.X;
    }

    [Theory, InlineData(Straphanger, true), InlineData(Foreman, false)]
    public void AMarkFollowsWhoIsPushedButNotWhoRunsAlongIt(int kind, bool follows)
    {
        var monster = Put(kind);
        var sign = monster.Node.GetAll<Content.AttackSign>().Last(sign => sign.Ends > sign.Strikes);
        // Waits until the strike has begun and the sign is still shown, which is why a sign was
        // chosen that ends after it strikes.
        Assert.True(Within(30, () => KeptAway(monster, sign.IsShown && sign.Act.Seconds > sign.Strikes)));
        var before = sign.Node.Position;
        // A jump of 1 to the side stands for a push. The mark either comes along or stays, and
        // half of that distance tells the two apart.
        monster.Node.Position += Vector3.UnitX;
        Steps(1);
        Assert.Equal(follows, Vector3.Distance(before, sign.Node.Position) > .5f);
    }

    [Fact]
    public void ARingFollowsTheHeroUntilTheWormIsBelow()
    {
        var worm = Put(3008);
        var (dig, ring) = (worm.Get<AIDunLandAct>()!, worm.Get<Content.BurrowAim>()!.Sign);
        Hero.m_PlayerData.SetProtectTime(1e6f);
        // Stops within the last .9 s of the delay, so that the ring must still follow a hero who
        // moves this late.
        Assert.True(Within(30, () => KeptAway(worm, dig.UnderWay && dig.Seconds > AIDunLandAct.m_DelayTime - .9f)));
        Hero.Node.Position += Vector3.UnitX;
        Steps(1);
        Assert.True(ring.Enabled);
        Assert.Equal(0, Vector3.Distance(ring.Node.Position, Hero.Node.Position), .1f);
        Assert.True(Within(2, () => General.bulletLayer.GetAll<DunDiBullet>().Count > 0));
        Steps(1);
        // The mark on the ground takes over from the ring and must have its width, or the warning
        // would seem to grow or shrink. From here to the end of the act the ring has to stay
        // hidden.
        Assert.Equal(Width(General.bulletLayer.GetAll<DangerMark>().Single().Rim), Width(ring), .2f);
        for (; dig.UnderWay; Steps(1))
            Assert.False(ring.Enabled);

        static float Width(SpriteView sign) => sign.Size.X * sign.Node.WorldScale.X;
    }

    [Fact]
    public void ALargeMissilesPathIsNoWiderThanTheMissile()
    {
        // Read from the templates alone, without a fight. Both ends of the range matter: a path
        // below .4 would hardly be seen, and one wider than the missile would warn of ground that
        // it does not touch.
        var slug = Templates.Find("Prefabs/Monster/Enemy3008")!.Get<AISprayVenomAct>()!.BulletPrefab;
        var path = slug.Get<SprayVenomBullet>()!.BulletEffect!.Find("path")!.Get<SpriteView>()!;
        Assert.InRange(path.Size.Y * path.Node.WorldScale.Y, .4f, slug.Get<CircleCollider>()!.Radius * 2);
    }

    [Fact]
    public void AThrowersMarksLieOnThoseOfABossAndTheseOnAllOthers()
    {
        // Signs are inactive in their templates, so they have to be included in the search. A
        // higher order is drawn on top.
        static int Order(Node of, string part) => of.GetAll<SpriteView>(includeInactive: true).Find(sign => sign.Sprite?.Name == "Effect/" + part)!.Order;
        var pitcher = Templates.Find("Prefabs/Monster/Enemy2003")!;
        var stone = pitcher.Get<AIThrowStone2Act>()!.RugbyBall.Get<RugbyBullet>()!.BulletEffect!;
        int circle = Order(Templates.Find("Prefabs/Monster/Enemy3003")!, "sweep"),
            landing = Order(Templates.Find(EffectConfig.HarmRangeEffect)!, "danger_filling");
        int puddle = Content.Marks.Lay(new(), "Effect/live_puddle", 3).Get<SpriteView>()!.Order;
        Assert.True(puddle < circle && circle < landing && landing < Math.Min(Order(pitcher, "aim"), Order(stone, "path")));
    }

    [Theory, InlineData(1.2f), InlineData(1.7f), InlineData(2)]
    public void AHooksLaneStaysBrightUntilTheHookIsBackFromAWall(float hits)
    {
        const float aboveHisHead = -4.7f;
        var mascot = Put(3005);
        var (hook, claw) = (mascot.Get<AIThrowHookAct>()!, mascot.Node.GetBelow<AIHook>(includeInactive: true)!);
        var lane = mascot.Node.GetBelow<Content.AttackSign>()!.Sign;
        Assert.True(Within(30, () => KeptAway(mascot, hook.UnderWay && hook.Seconds > hits)));
        // Called by hand at a chosen moment, as if the hook had met a wall there; false says that
        // it did not catch the hero.
        hook.StartBackAct(false);
        for (; hook.UnderWay; Steps(1))
        {
            float away = Vector2.Distance(claw.Node.Position.AsVector2(), mascot.Node.Position.AsVector2());
            // Two separate rules: with the claw more than 2 away the lane must be bright, and with
            // the claw above his head it must be gone. In between, either is allowed.
            Assert.False(away > 2 && lane is not { Enabled: true, Alpha: > .55f }, $"{away} {lane.Alpha}");
            Assert.False(claw.Node.Position.Z < aboveHisHead && lane.Enabled);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AHookThatHitsSomethingOnItsWayBackIsNotThrownOutAgain(bool hero)
    {
        var mascot = Put(Mascot);
        var (hook, claw) = (mascot.Get<AIThrowHookAct>()!, mascot.Node.GetBelow<AIHook>(includeInactive: true)!);
        Hero.m_PlayerData.SetProtectTime(1e6f);
        Assert.True(Within(30, () => KeptAway(mascot, hook.UnderWay && hook.Seconds > 2.2f)));
        float Away() => Vector2.Distance(claw.Node.Position.AsVector2(), mascot.Node.Position.AsVector2());
        float before = Away();
        // At 2.2 s the hook is already on its way home, so this is a second order to return. The
        // claw may then gain no more than .3 in distance, and the act must be over within 1.5 s.
        hook.StartBackAct(hero);
        for (float waited = 0; hook.UnderWay; waited += Frame)
        {
            Steps(1);
            Assert.True(Away() < before + .3f && waited < 1.5f, $"{Away()} {before} {waited}");
        }
    }

    [Theory, InlineData(0), InlineData(.9), InlineData(-.5)]
    public void ALungeIsMarkedBeforeItBeginsAndAsFarAsItGoes(double faster)
    {
        var biter = Put(2012);
        var (act, lane) = (Acts(biter)[0], biter.Node.GetBelow<Content.LungeSign>()!.Sign);
        biter.AddBuff(AiBuffType.MoveSpeed, 100, faster, 0);
        Hero.m_PlayerData.SetProtectTime(1e6f);
        Assert.True(Within(10, () => lane.Enabled));
        double shown = Time.Total;
        Assert.True(Within(10, () => act.UnderWay));
        Assert.InRange(Time.Total - shown, .5, 1.5);
        // Both are taken at the moment the lunge begins. The hero is then moved 50 aside, so that
        // he is not in the way and the monster runs its full length.
        var (start, length) = (biter.Node.Position, lane.Size.X * lane.Node.WorldScale.X);
        Hero.Node.Position += new Vector3(50, 0, 0);
        Assert.True(Within(2, () => !act.UnderWay));
        Assert.Equal(length, Vector3.Distance(start, biter.Node.Position), .5f);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AnAttackKeepsItsPaceThoughItBeginsUnderFireOrIsFrozen(bool frozen)
    {
        var hound = Put(2012);
        var act = Acts(hound)[0];
        // With this much health the hits that are dealt at each check cannot kill it before the
        // act begins.
        hound.m_Hp = hound.m_MaxHp = 1e9;
        hound.AddBuff(AiBuffType.MoveSpeed, 100, -.3, 0);
        var shot = new Node("shot", General.bulletLayer) { Position = Here };
        shot.Add<AlPitfallBullet>(b => b.m_LiveTime = 100);
        Assert.True(
            Within(
                10,
                () =>
                {
                    // Hits go on right up to the start of the act, so that it begins while the
                    // monster is reacting to one.
                    if (!frozen && !act.UnderWay)
                        hound.OnHit_Pos(1, shot, false);
                    return KeptAway(hound, act.UnderWay);
                }
            )
        );
        if (frozen)
        {
            hound.AddBuff(AiBuffType.Dizzy, .3f, -1, 0);
            Assert.Equal(0, hound.SkinePlayerAnim.Speed);
            Seconds(.4f);
        }
        // The animation must run at exactly 1 although the monster is still slowed by .3, and the
        // act must have survived the stun.
        Assert.Equal((true, 1), (act.UnderWay, hound.SkinePlayerAnim.Speed));
    }

    [Theory, MemberData(nameof(Skilled))]
    public void KilledFrozenOrPausedInTheMiddleOfAnActItLeavesNothingBehind(int kind)
    {
        int acts = Templates.Find(TemplateHelper.MosterData.Get(kind)!.path)!.Components.OfType<SkillAct>().Count();
        for (int which = 0; which < acts; which++)
            // The moments at which it is in the air, on the hook and under the ground.
            foreach (float moment in (float[])[.4f, .8f, 1.2f, 1.8f, 2.7f])
            {
                // Each moment is played twice: once paused, frozen and then left to finish, and
                // once killed on the spot. A kind with two acts thus goes through 2 x 5 x 2 = 20
                // lives.
                var (monster, act) = Until(which, moment);
                scene.Pause(Hero);
                Steps(1);
                var (seconds, place) = (act.Seconds, monster.Node.Position);
                Seconds(1);
                scene.Resume(Hero);
                // A pause must stop both the act's clock and the monster's movement for the whole
                // second.
                Assert.Equal((seconds, place), (act.Seconds, monster.Node.Position));

                // A short act may be over before the chosen moment, so the state is remembered
                // instead of being taken for true. The wait of 3.9 s stays just inside the 4 s of
                // ice, during which the act may neither end nor begin.
                bool underWay = act.UnderWay;
                monster.AddBuff(AiBuffType.FrozenA, 4, 0, 0);
                Suffer(3.9f, () => false);
                Assert.Equal(underWay, act.UnderWay);
                Assert.True(Suffer(6, () => !act.UnderWay), "the act never ends");
                // Once the act is over the monster must be touchable again, unless it is already
                // busy with another one.
                Assert.True(monster.m_UsingSkill || monster.Get<Collider>()!.Enabled, "it stays out of reach");
                ClearUp();

                Until(which, moment);
                ClearUp();
            }

        (Monster, SkillAct) Until(int which, float moment)
        {
            var monster = Put(kind);
            if (kind == Nurse)
                Put(Walker).SetActEnable(false);
            var act = Acts(monster)[which];
            Assert.True(Within(30, () => KeptAway(monster, act.UnderWay)));
            Suffer(moment, () => false);
            return (monster, act);
        }
    }

    [Theory, MemberData(nameof(EachBoss))]
    public void ABossIsBeatenByWhoReadsItsMarksAndBeatsWhoStands(int boss)
    {
        // The boss of the challenge is made for several tries.
        double health = boss == Chairman ? .1 : 1;
        // Both duels have the same health, so that only the hero's moving decides between victory
        // and defeat.
        Assert.True(Duel.Fight(boss, moves: true, health: health).Won);
        Assert.True(Duel.Fight(boss, moves: false, health: health).Lost);
    }

    // ---- what single kinds do ----

    [Fact]
    public void ARaisedShieldStopsTheRifle()
    {
        var shunter = Put(Shunter);
        shunter.m_Hp = shunter.m_MaxHp = 1e6;
        var shield = Acts(shunter)[0];
        Within(5, () => KeptAway(shunter, shield.UnderWay));
        // Set only once the shield is up; the radius takes in the monster, who stands 3.8 away.
        Hero.m_Fight.SetRadius(6);
        float before = shunter.Node.Position.Y;
        Seconds(1.2f);
        Assert.Equal(0, Loss(shunter));
        Assert.InRange(before - shunter.Node.Position.Y, 1, shunter.GetMonsterSpeed() * 1.2f * .7f); // he walks on, slowly
        // Shows that the hero was shooting all along: without a loss after the shield is lowered,
        // the zero above would prove nothing.
        Assert.True(Within(3, () => KeptAway(shunter, Loss(shunter) > 0)));
    }

    [Fact]
    public void HelpReachesThoseInRangeAndTheNurseNeverHerself()
    {
        Monster nurse = Put(Nurse),
            marshaller = Put(Marshaller, 5.5f),
            near = Put(Walker, 7),
            far = Put(Walker, 12);
        foreach (var monster in (Monster[])[nurse, marshaller, near, far])
            (monster.m_Hp, monster.Get<AIPursueAct>()!.Enabled) = (monster.m_MaxHp * .9, false);
        foreach (var monster in (Monster[])[nurse, marshaller, near, far])
            monster.SetSpeed(default);
        Seconds(2);
        Assert.Equal([true, false, true], ((Monster[])[nurse, near, far]).Select(monster => Loss(monster) > 0));
        Assert.Equal(near.m_MaxHp, near.m_Hp);
        Assert.Equal([true, true, false], ((Monster[])[marshaller, near, far]).Select(monster => monster.GetIncMoveSpeed() > 0));
    }

    [Theory, InlineData(Bloater, false), InlineData(Gasman, true)]
    public void ItsDeathHurtsWhoIsNear(int kind, bool monstersToo)
    {
        Monster dying = Put(kind, 1.4f),
            bystander = Put(Worker, 2.8f);
        // Frozen so that the bystander cannot bite the hero himself, which would spoil the count
        // of one.
        bystander.AddBuff(AiBuffType.FrozenA, 5, 0, 0);
        Kill(dying);
        Suffer(1, () => false);
        Assert.Equal((1, monstersToo), (bites, Loss(bystander) > 0));
    }

    /// <summary>
    /// The shots are 10 degrees apart and the first lies (shots - 1) / 2 steps to one side: 3 gives
    /// -10, 0, 10. A fraction still brings a whole further shot, so 2.5 starts at -7.5 and ends at
    /// 12.5.
    /// </summary>
    [Theory, InlineData(3, new[] { -10, 0, 10f }), InlineData(2.5f, new[] { -7.5f, 2.5f, 12.5f })]
    public void AFanSpreadsAboutTheAim(float shots, float[] degrees)
    {
        var fan = Put(Riveter, 5).Get<AIDesertEagleXAct>()!;
        (fan.FireCurve, fan.m_DtAngle) = (shots, 10);
        Assert.True(Within(5, () => Live.Count > 0));
        // Turning by 180 before wrapping and back afterwards keeps small angles on both sides of
        // zero, so that -10 does not come out as 350.
        Assert.Equal(degrees, Live.Select(shot => MathF.Round(Rotations.WrapDegrees(shot.Node.Angles.Z - fan.FirePoint.Angles.Z + 180) - 180, 1)));
    }

    [Fact]
    public void AWebPinsTheHeroForAWhile()
    {
        var spinner = Put(Spinner);
        Assert.True(Suffer(6, () => KeptAway(spinner, bites > 0)));
        Assert.InRange(Live.Count, 0, 1); // it has spat only one
        Assert.NotNull(Hero.Node.Find(GameConstVal.LockEffect));
        Assert.False(CanRun());
        Seconds(1.2f);
        Assert.Null(Hero.Node.Find(GameConstVal.LockEffect));
        Assert.True(CanRun());
    }

    [Fact]
    public void AWallSendsAnArmHomeEarly()
    {
        var monster = Put(Straphanger);
        var arm = Acts(monster)[0];
        Within(5, () => KeptAway(monster, arm.UnderWay));
        // Stands between the hero and the monster and appears only after the act has begun, so it
        // is the arm that meets it.
        Wall(Here + new Vector3(0, 1.2f, 0));
        Assert.True(Suffer(1.6f, () => !arm.UnderWay));
        Assert.Equal(0, bites);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void TheHookHaulsTheHeroInButNeverIntoAWall(bool wall)
    {
        var mascot = Put(Mascot, 13);
        var hook = Acts(mascot)[0];
        Within(
            9,
            () =>
            {
                // Held at 6 instead of the usual 3.8, so that the hero has a long way to be
                // hauled.
                mascot.Node.Position = Here + new Vector3(0, 6, 0);
                return hook.UnderWay;
            }
        );
        Assert.Empty(Live); // no poison before the first throw is over
        var (stood, landing) = (Here, mascot.Node.GetBelow<AIHookPosition>()!.Node);
        Assert.True(Suffer(2, () => bites > 0));
        // The wall is put where he would land, after the hook has caught him. He must then end
        // where he stood, not partway or inside it.
        if (wall)
            Wall(landing.Position);
        Within(3, () => !hook.UnderWay);
        Assert.True(Vector3.Distance(Here, wall ? stood : landing.Position) < .3f);
        Assert.True(Within(mascot.Get<Monster3005>()!.PoisonTime + .4f, () => Live.Count > 0));
    }

    [Fact]
    public void WhoRunsAwayFromAFrozenHookIsNotHauledBack()
    {
        var mascot = Put(Mascot);
        var hook = mascot.Get<AIThrowHookAct>()!;
        Assert.True(Within(30, () => KeptAway(mascot, hook.UnderWay && hook.Seconds > 1.2f)));
        hook.StartBackAct(true);
        mascot.AddBuff(AiBuffType.FrozenA, 2, -1, 0);
        Input.SetKeyDown(Key.S, true);
        // The old place is renewed after each step, so this limits one step's movement: running
        // stays below .5, while being pulled back would show as a jump.
        for (var before = Here; hook.UnderWay; before = Here)
        {
            Steps(1);
            Assert.True(Vector3.Distance(before, Here) < .5f);
        }
        Input.SetKeyDown(Key.S, false);
    }

    /// <summary>Otherwise it would hit whoever the teeth still hold.</summary>
    [Fact]
    public void TheSpecimenNeverChargesSoonAfterItsTeeth()
    {
        var boss = Put(3009);
        Hero.m_PlayerData.SetProtectTime(1e6f);
        SkillAct charge = boss.Get<AICrazyPursueAct2>()!,
            teeth = boss.Get<AISpitTeethAct>()!;
        int charges = 0;
        // Begins high so that a charge before the first teeth is not blamed. It is 0 while the
        // teeth are under way and counts up by one frame per step after that.
        float since = 100;
        for (float left = 90; left > 0; left -= Frame)
        {
            bool charged = charge.UnderWay;
            Steps(1);
            since = teeth.UnderWay ? 0 : since + Frame;
            // Passes only the step in which a charge begins, so a charge that lasts many steps is
            // counted and checked once.
            if (charged || !charge.UnderWay)
                continue;
            charges++;
            Assert.True(since > 2, $"Charge {charges} comes {since:0.0} s after the teeth.");
        }
        // Without this the test would also pass if the boss hardly ever charged.
        Assert.True(charges > 10);
    }

    [Fact]
    public void TheChairmanGrabsOnlyBetweenHisRowsAndDiesInGifts()
    {
        var chairman = Put(Chairman);
        var (acts, used) = (Acts(chairman), "");
        Within(
            12,
            () =>
            {
                // Keeps the hero out of his reach.
                Hero.Node.Position = chairman.Node.Position + chairman.Node.Right * 4.5f;
                chairman.Node.Position = default;
                // An act with its clock at 0 has just begun, and its index is added as a digit.
                // The expected 0001 means the first act three times and then the second.
                used += string.Concat(acts.Where(act => act is { UnderWay: true, Seconds: 0 }).Select(act => acts.IndexOf(act)));
                return used.Length == 4;
            }
        );
        Assert.StartsWith("0001", used);

        Kill(chairman);
        var skin = chairman.Node.Find("Skin")!;
        var gifts = new HashSet<PropMoveAct>();
        Within(
            2,
            () =>
            {
                Assert.Equal(skin.Find(Content.Bosses.Fall)!.Active, skin.Find("Pays")!.Active); // the banknotes fly when he hits the ground
                // Gathered at each check over the full 2 s, because gifts need not all be there at
                // once. The set keeps one that is seen many times from counting more than once.
                gifts.UnionWith(scene.m_PropMgr.GetProps().Where(prop => prop.IsAlive()).Select(prop => prop.Get<PropMoveAct>()).OfType<PropMoveAct>());
                return false;
            }
        );
        Assert.InRange(gifts.Count, 10, Config.Int(ConfigKey.FIGHTBOSS_FALLNUM));
    }

    [Fact]
    public void SleepersLieStillUntilOneIsDisturbedAndThenWakeEachOther()
    {
        Monster first = Put(Sleeper, 5),
            next = Put(Sleeper, 8),
            apart = Put(Sleeper, -9);
        bool Chases(Monster monster) => monster.Get<AIPursueAct>()!.Enabled;
        Seconds(6);
        Assert.False(Chases(first) || Chases(next));
        // Brings the hero to 2.5 from the first sleeper. The next one is still 5.5 from him but
        // only 3 from the first, while the one apart is 11.5 away and must sleep on until it is
        // hit.
        Hero.Node.Position += new Vector3(0, 2.5f, 0);
        Seconds(.3f);
        Assert.Equal((true, true, false), (Chases(first), Chases(next), Chases(apart)));
        apart.OnDamage(1, 0);
        Assert.True(Chases(apart));
    }

    // A raised hand grenade stuns all, and those whom it hits wake the others.
    [Fact]
    public void WhoIsStunnedWhenHeWakesUpFindsHisWayAroundAWall()
    {
        Wall(Here + new Vector3(0, 3, 0));
        host.Step(0);
        // Must come after the wall is in place, as the way round it is looked up in this grid.
        NavGrid.Scan(scene.m_MinBorder, scene.m_MaxBorder);
        var sleeper = Put(Sleeper, 6);
        sleeper.m_Hp = 1e9;
        Seconds(1);
        // The stun comes before the damage that wakes him, so that he wakes while he cannot move.
        // He then has to find his way once the .9 s are over.
        sleeper.AddBuff(AiBuffType.Dizzy, .9f, -1, 0);
        sleeper.OnDamage(1, 0);
        Assert.True(Within(12, () => Vector3.Distance(sleeper.Node.Position, Here) < 2));
    }
}
