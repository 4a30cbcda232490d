/*
 * Drives pets through simulated fights and checks how they attack, follow the hero and disappear.
 * A pet gets into a fight in one of three ways here: chosen in the profile before the stage is
 * entered, generated for a hard stage, or lent for a time. The tests then place monsters, let game
 * time run, and read the monsters' losses, the live bullets and the pet's state. Mark supplies the
 * sign by which each kind is recognised. Profile, hero and scene are shared state, so levels and
 * unlocks that a pet should start with are set before Bring enters the stage.
 */
using Vornic.Weapon;

namespace Vornic.Tests;

public sealed class PetTests : ProvingGround
{
    const int Boss = 3001;

    public static readonly TheoryData<string> Kinds = ["Dog", "UAV", "Beetle", "UAV002", "Maniac", "Ninja", "DeathWalker", "Robot"];

    static List<BasePet> Pets => General.roleLayer.GetAll<BasePet>();

    /// <summary>
    /// Unlocking and choosing come before Enter because the pet is expected to be there as soon as
    /// the stage is. Assert.Single makes the test stop here if no pet came, or more than one.
    /// </summary>
    BasePet Bring(string name)
    {
        DevCommands.Unlock(name);
        Profile.m_WeaponMgr.SetCurPet(name);
        Enter();
        return Assert.Single(Pets);
    }

    static int Flying<T>()
        where T : BaseBullet => Live.OfType<T>().Count();

    /// <summary>A condition that is true while the pet does what only this pet does.</summary>
    static Func<bool> Mark(BasePet pet, List<Monster> crowd)
    {
        // Counts monsters and not hits: one monster that was struck three times still counts as
        // one.
        int Hurt() => crowd.Count(monster => Loss(monster) > 0);
        // The ninja's lambda captures this variable, so a dash seen in one poll is still known in
        // later ones. Dash and boomerangs therefore needn't be seen in the same frame.
        bool dashed = false;
        // The returned condition is polled frame by frame and reads the live bullets anew each
        // time. Angles are rounded to whole degrees, so stings at 9.8 and 10.2 count as one
        // direction. For DeadthPet the dot product finds victims behind its back: facing up from
        // the origin, a hurt monster at (0, -1) gives -1 and passes, one beside it gives 0 and
        // doesn't. The last arm catches any pet not listed above, so a new kind needs its own arm
        // or it is judged by the robot's sign.
        return pet switch
        {
            DogPet => () => Flying<NormalBullet>() == 2 && Hurt() >= 3, // two bullets that each hit several monsters
            UAVPet => () => Live.OfType<NormalBullet>().DistinctBy(sting => MathF.Round(sting.Node.Angles.Z)).Count() == 5,
            BeetlePet => () => Flying<RocketExplode>() > 0 && Hurt() >= 3,
            UAV002Pet => () => crowd.Count(monster => monster.GetIncMoveSpeed() < 0) >= 5,
            ManiacPet => () => Live.OfType<ManiacJumpBullet>().Any(slam => Vector3.Distance(slam.Node.Position, pet.Node.Position) < .01f),
            NinJaPet => () =>
                (dashed |= pet.Node.Layer == GameConstVal.MainRoleLayer && pet.Get<Body>()!.Velocity.Length() > 8) && Flying<NinJaBoomerangeBullet>() >= 4,
            DeadthPet => () => crowd.Exists(monster => Loss(monster) > 0 && Vector3.Dot(monster.Node.Position - pet.Node.Position, pet.Node.Up) < -.5f),
            _ => () => pet.Node.GetBelow<Robot001Skill02Bullet>() != null && Hurt() >= 3,
        };
    }

    [Theory, MemberData(nameof(Kinds))]
    public void APetHurtsInItsOwnWayAndLeavesNothingBehind(string name)
    {
        var pet = Bring(name);
        var crowd = Crowd(16, 4);
        Assert.True(Within(12, Mark(pet, crowd)));
        // Several marks look only at bullets, or at slowed monsters, so damage has to be asked for
        // separately.
        Assert.True(Within(2, () => crowd.Sum(Loss) > 0));

        // A pause must stop it where it is.
        scene.Pause();
        Steps(3);
        // Taken a few frames into the pause, so that what was already under way doesn't count as
        // movement or damage.
        var (place, loss) = (pet.Node.Position, crowd.Sum(Loss));
        Seconds(3);
        Assert.Equal(loss, crowd.Sum(Loss));
        Assert.True(Vector3.Distance(place, pet.Node.Position) < .3f);
        scene.Resume();

        // When no monster is left, the pet returns to the hero in its original state.
        crowd.ForEach(monster => monster.HitDeadth());
        // The hero moves away from the battlefield. A pet that merely stays where it fought can't
        // pass the distance check below.
        Hero.Node.Position = new(-6, -6, 0);
        Seconds(8);
        Assert.IsType<PetPursueState>(pet.GetCurState());
        Assert.True(Vector3.Distance(pet.Node.Position, Hero.Node.Position) < 3.1f);
        Assert.Empty(Live);
        Assert.DoesNotContain(pet.Node.GetAll<Gun>(), gun => gun.Enabled);
        // The ninja is recognised by the hero's layer during its dash, so the layer must be put
        // back, and the collider must be solid again.
        Assert.False(pet.Get<CircleCollider>()!.IsTrigger || pet.Node.Layer == GameConstVal.MainRoleLayer);

        // The scene ends while the pet is fighting again.
        crowd = Crowd(8, 3);
        Assert.True(Within(6, () => crowd.Sum(Loss) > 0));
        // Leaves the fight just after damage was done, when the pet is likely to be busy and
        // bullets may be in flight.
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(5);
        Assert.Empty(Pets);
        // Inactive nodes are searched too, since a bullet that was only switched off would
        // otherwise go unnoticed.
        Assert.Empty(General.gameRoot.GetAll<BaseBullet>(includeInactive: true));
    }

    [Theory, InlineData("Dog"), InlineData("UAV"), InlineData("Beetle")]
    public void TheFirstShotGoesToWhoComesFromBehind(string name)
    {
        var pet = Bring(name);
        var ahead = Crowd(1, 4)[0];
        Assert.True(Within(3, () => Live.Count > 0));
        ahead.HitDeadth();
        Seconds(4);
        // Shots at the first monster must be gone, or the wait for a shot below would end at once
        // on an old one.
        Assert.Empty(Live);
        var behind = Crowd(1, -4)[0];
        Assert.True(Within(3, () => Live.Count > 0));
        // Dropping Z before normalising leaves a direction in the plane, so the dot product below
        // is the cosine of the angle between shot and target.
        var way = Vector3.Normalize((behind.Node.Position - pet.Node.Position) with { Z = 0 });
        // A cosine of .87 allows about 30 degrees of error. The best shot decides, because a pet
        // may fire several in a spread.
        Assert.True(Live.Max(shot => Vector3.Dot(shot.Node.Right, way)) > .87f);
    }

    /// <summary>Between its strikes its lightning still reaches the crowd, to slow it, and does next to no damage. A strike may be as little to a boss.</summary>
    [Theory, InlineData(100), InlineData(1e9)]
    public void OnlyTheSaucersStrikesShowTheirDamage(double health)
    {
        Bring("UAV002");
        var crowd = Crowd(8, 3);
        crowd.ForEach(monster => monster.m_MaxHp = health);
        var shown = NumbersShownWithin(5);
        // Without this, a saucer that never struck would pass the next check with an empty list.
        Assert.NotEmpty(shown);
        // Compares whole entries: "10" or "21" may appear, a bare "1" may not.
        Assert.DoesNotContain("1", shown);
    }

    [Theory, MemberData(nameof(Kinds))]
    public void APetKeepsAttackingALoneBoss(string name)
    {
        Bring(name);
        scene.m_WaveMgr.GetTimerMgr().Destroy(); // keeps the peddler away, whom pets attack too
        var boss = Crowd(1, 4, Boss)[0];
        // Enough health to outlast all six rounds. Both values are set so that current health
        // starts at the maximum.
        boss.m_Hp = boss.m_MaxHp = 1e6;
        Seconds(6); // his entrance
        for (int round = 0; round < 6; round++)
        {
            // The hero leads the pet back and forth.
            Hero.Node.Position = new(round % 2 * 6 - 3, 0, 0);
            // Measured anew in each round, so that damage from an earlier one can't hide a pet
            // that has stopped attacking.
            double before = Loss(boss);
            Seconds(8);
            Assert.True(Loss(boss) > before, $"nothing in round {round}");
        }
    }

    [Fact]
    public void APetLeavesATargetThatItCannotReach()
    {
        var pet = Bring("Robot");
        var flees = Crowd(1, 5)[0];
        // The second monster comes only after the pet has locked on to the first. Otherwise it
        // could pick the near one straight away and prove nothing.
        Assert.True(Within(3, () => pet.GetCurState() is PetLockMonsterState));
        var stays = Crowd(1, 3)[0];
        Assert.True(
            Within(
                8,
                () =>
                {
                    // Runs at each poll and puts the target on the hero's other side: with the pet
                    // above him it goes to 4 below, so at least 4 units always lie between them.
                    flees.Node.Position = Hero.Node.Position + new Vector3(0, pet.Node.Position.Y > Hero.Node.Position.Y ? -4 : 4, 0);
                    return Loss(stays) > 0;
                }
            )
        );
    }

    [Fact]
    public void APetWithAGunShootsAtTheNextOneFromWhereItIs()
    {
        var pet = Bring("Dog");
        var crowd = Crowd(2, 7);
        Steps(2);
        Assert.True(pet.CheckLockMonsterState());
        pet.ChangeToLockMonsterState();
        // The locked target dies without the pet's doing, which leaves one monster to turn to.
        pet.m_LockState.GetLockMonster()!.HitDeadth();
        Steps(3);
        // The attack state, reached within three frames, shows that the pet doesn't walk up to the
        // next monster first.
        Assert.IsType<PetAtkState>(pet.GetCurState());
        Assert.Contains(crowd, monster => !monster.m_InDeath);
    }

    [Fact]
    public void APetGrowsWithItsLevelAndTheHerosGunButIgnoresHisBuffs()
    {
        Profile.m_WeaponMgr.SetWeaponLevel(Profile.m_WeaponMgr.GetCurMainWeapon(), 7);
        DevCommands.Unlock("Beetle");
        Profile.m_WeaponMgr.SetWeaponLevel("Beetle", 3);
        Profile.m_WeaponMgr.SetWeaponStep(Profile.m_WeaponMgr.GetCurMainWeapon(), 2);
        Profile.m_SkillMgr.SetSkillLevel(GameConstVal.SExAtk, 20);
        var gun = Bring("Beetle").Node.GetBelow<Gun>()!;
        Hero.m_BuffMgr.AddBuff(BuffType.Atk, 10, 1);
        // Each factor matches one setting above: main gun level 7, pet level 3, main gun step 2
        // and skill level 20. The attack buff is left out on purpose, so a pet that used it would
        // miss the result.
        double expected =
            TemplateHelper.GunSecondPassDataConfig.Get(7)!.Beetle[0]
            * TemplateHelper.GunSubDataConfig.Get(3)!.base_params_1[0]
            * Gun.GetQualityIncrease(2)
            * Profile.m_SkillMgr.CalSkillParam(GameConstVal.SExAtk);
        Assert.Equal(expected, gun.GetDamage(), 1e-3);
    }

    [Fact]
    public void AHardStageTakesTheChosenPetAndTheFiveBest()
    {
        Enter();
        DevCommands.UnlockAll(ItemTypeConstVal.PET);
        Profile.m_WeaponMgr.SetWeaponLevel("UAV", 9);
        Hero.m_PetMgr.GenerateTopSixPet("Dog");
        Steps(8);
        // Sorting by m_Guid gives the list a fixed order to compare. Beetle and UAV002 are
        // unlocked too but must not come.
        Assert.Equal(["Dog", "Robot", "DeathWalker", "Ninja", "Maniac", "UAV"], Pets.OrderBy(pet => pet.m_Guid).Select(pet => pet.ItemName));
    }

    [Fact]
    public void ALentPetStaysForItsTimeAndTheSameOneStaysLonger()
    {
        Enter(stage => stage.Pickup(GameProp.ManiacProp, 0, 0));
        var maniac = Assert.IsType<ManiacPet>(Assert.Single(Pets));
        Hero.ChangePet("Maniac", 1, 1); // takes nothing away
        Seconds(10);
        Hero.ChangePet("Maniac", 15, 1);
        // One second short of the 15 just granted. Assert.Same then shows that the pet was kept
        // and not replaced by a new one.
        Seconds(14);
        Assert.Same(maniac, Assert.Single(Pets));

        Hero.ChangePet("Robot", 2, 1);
        Assert.IsType<Robot001Pet>(Assert.Single(Pets));
        Seconds(2.1f);
        Assert.Empty(Pets);
        Assert.Empty(General.gameRoot.GetAll<PetNameUi>());
        // Lending must work again after the first loan has run out.
        Hero.ChangePet("Robot", 2, 1);
        Assert.IsType<Robot001Pet>(Assert.Single(Pets));
    }

    [Fact]
    public void TheManiacsWhirlHitsThoseWhoStoodInItFromTheStart()
    {
        var maniac = Bring("Maniac");
        var monster = Crowd(1, 3)[0];
        Assert.True(Within(3, () => maniac.Node.GetBelow<ManiacSwingArmBullet>() != null));
        // No loss yet when the whirl appears, so the loss that follows belongs to it and not to an
        // earlier attack.
        Assert.Equal(0, Loss(monster));
        Assert.True(Within(.4f, () => Loss(monster) > 0));
    }

    /// <summary>In the story's ending a pet may be stopped in the middle of its jump over something. Afterwards it runs back, and doesn't glide.</summary>
    [Fact]
    public void APetThatTheFilmStopsInTheAirLandsOnFreeGround()
    {
        var maniac = Bring("Maniac");
        Crowd(1, 9);
        // The wall is 3 deep around y = 5 and so covers 3.5 to 6.5 ahead of the hero, between the
        // pet and the monster at 9.
        var wall = new Node("Wall", General.gameRoot) { Layer = GameConstVal.StaticMapLayer, Position = Hero.Node.Position + new Vector3(0, 5, 0) };
        wall.Add<BoxCollider>(c => c.Size = new(4, 3));
        // One frame passes before the scan so that the new collider can be found by it.
        Steps(1);
        NavGrid.Scan(new(-20), new(20));
        // Standing on a blocked cell means that the pet is over the wall, in the middle of its
        // jump.
        Assert.True(Within(5, () => !NavGrid.IsWalkable(maniac.Node.Position.AsVector2())));
        scene.Pause();
        var film = new Node("Film");
        film.Add<Content.Letterbox>();
        Steps(2);
        var landed = maniac.Node.Position;
        Assert.True(NavGrid.IsWalkable(landed.AsVector2()));
        film.Destroy();
        scene.Resume();
        Steps(5);
        Assert.True(Vector3.Distance(landed, maniac.Node.Position) > .1f);
        Assert.Equal(GameConstVal.Run, maniac.Node.GetBelow<Animator>()!.GetClipName());
    }

    /// <summary>Wherever the jump begins: beside the hero, right at the glass around his target, or inside with it. The target may also stand in the glass.</summary>
    [Theory, InlineData(0, 6), InlineData(2.2f, 6), InlineData(5, 6), InlineData(0, 2.7f)]
    public void TheManiacLandsWhereTheHeroCanGo(float ahead, float target)
    {
        var maniac = Bring("Maniac");
        var hall = Hero.Node.Position + new Vector3(0, 6, 0);
        // Four panes close a square around the hall's centre, 6 ahead of the hero. Their centres
        // lie 3 away and they are 1 thick, so the near pane covers 2.5 to 3.5 ahead. A jump from
        // 2.2 starts right before it, and a target at 2.7 stands in it.
        foreach (var (x, y) in ((int, int)[])[(-1, 0), (1, 0), (0, -1), (0, 1)])
            new Node("Glass", General.gameRoot) { Layer = GameConstVal.StaticMapLayer, Position = hall + new Vector3(x, y, 0) * 3 }.Add<BoxCollider>(c =>
                c.Size = new(x == 0 ? 7 : 1, y == 0 ? 7 : 1)
            );
        Steps(1);
        NavGrid.Scan(new(-20), new(20));
        maniac.Node.Position = Hero.Node.Position + new Vector3(0, ahead, 0);
        // Asks for the second skill, the jump, so that the test needn't wait until the pet chooses
        // it.
        maniac.m_AtkState.m_NeedTriggerSkill = TriggerSkillType.Second;
        maniac.ChangeToAtkState(Crowd(1, target)[0]);
        Assert.True(Within(9, () => Flying<ManiacJumpBullet>() > 0));
        var landing = maniac.Node.Position.AsVector2();
        // Being walkable isn't enough: the floor inside the glass is free as well, but the hero
        // can't get there.
        Assert.True(NavGrid.IsWalkable(landing) && NavGrid.AreConnected(landing, Hero.Node.Position.AsVector2()));
    }
}
