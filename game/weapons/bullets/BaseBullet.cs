namespace Vornic;

/// <summary>Anything that hurts by touching: shots, blasts, burning ground, claws and traps.</summary>
[AsksForTips(6001)]
public abstract class BaseBullet : Component
{
    // Ids by whose they are, both ends included.
    public const int MainBulletStartIndex = 1,
        MainBulletEndIndex = 1000;
    public const int SecondWpnBulletStartIndex = 1001,
        SecondWpnBulletEndIndex = 1900;
    public const int PetBulletStartIndex = 2001,
        PetBulletEndIndex = 2900;
    public const int RescueBulletStartIndex = 6001,
        RescueBulletEndIndex = 7000;

    // Set by the template: the push that it gives a monster ...
    public float BackStartSpeed = 1,
        BackEndSpeed = .5f,
        BackTime = .2f;
    public WeaponBulletId m_BulletId;

    // ... what is seen and heard ...
    /// <summary>Keys of pooled effects, on a monster and on a wall.</summary>
    public string HittedEffectName = "",
        HittedWallEffectName = "";

    /// <summary>What is seen flying; made once for each bullet.</summary>
    public Node? BulletEffect;

    /// <summary>Shown where the keys name no pooled effect. Has to remove itself.</summary>
    public Node? HittedEnemyEffect;
    public Sound? HittedEnemyClip;

    // ... and how it flies.
    public float m_LiveTime = 1,
        m_Speed;

    /// <summary>Beams: how long they hurt, how long they are seen, how far they reach.</summary>
    public float m_EffectTime = .08f,
        m_ShowTime = .2f,
        m_Length = 10;

    /// <summary>Traps of the map.</summary>
    public float DamageCoefficient = 1;

    protected Node? m_BulletEffect;
    protected Particles? m_BulletEffectParticleSystem;
    protected Collider? m_Collider2D;
    protected double m_Damage,
        m_MaxMonsterHpParam,
        m_ExternDamageParam;

    /// <summary>Game time since its start.</summary>
    protected float m_CurTime;

    /// <summary>Over: it neither moves nor hurts any more.</summary>
    protected bool m_IsInDelayDestroy;
    protected bool m_HaseWpnSkillBuff;

    /// <summary>The name under which the pool keeps it; none: it isn't pooled.</summary>
    string m_Name = GameConstVal.EmepyStr;

    /// <summary>What they mean is up to each kind. They outlast a stay in the pool: who fires sets what the kind reads.</summary>
    public double Param1 { get; set; }
    public double Param2 { get; set; }
    public double Param3 { get; set; }

    [Kept]
    public double Param4 { get; set; }

    [Kept]
    public double Param5 { get; set; }

    /// <summary>Shows its hit even on a monster that has just shown one.</summary>
    public bool ForceAddHitEffect { get; set; }

    public double BulletDamage
    {
        get => m_Damage;
        set => m_Damage = value;
    }

    [Kept]
    public WeaponBulletId GetBulletId() => m_BulletId;

    public void SetBulletId(WeaponBulletId id) => m_BulletId = id;

    public void SetName(string name) => m_Name = name;

    public void SetLiveTime(float time) => m_LiveTime = time;

    [Kept]
    public float GetBackStartSpeed() => BackStartSpeed;

    [Kept]
    public float GetBackEndSpeed() => BackEndSpeed;

    [Kept]
    public float GetBackTime() => BackTime;

    public void SetHasSkillBuff() => m_HaseWpnSkillBuff = true;

    // ---- start and end ----

    /// <summary>Lets it loose from a muzzle, turned by so many degrees and shifted so far to its side.</summary>
    public virtual void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange) => InitImp();

    protected void InitImp()
    {
        m_IsInDelayDestroy = false;
        m_CurTime = 0;
        Enabled = true;
        m_Collider2D ??= Get<Collider>();
        if (m_Collider2D != null)
            m_Collider2D.Enabled = true;
    }

    protected void InitBulletPose(double damage, Node firePoint, float dtAngleZ, float offset)
    {
        m_Damage = damage;
        var along = firePoint.Right;
        Node.Angles = new(0, 0, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI + dtAngleZ);
        Node.Position = (firePoint.Position + Node.Up * offset) with { Z = 0 };
    }

    protected void InitBulletEffect(Node firePoint)
    {
        if (BulletEffect == null)
            return;
        if (!m_BulletEffect.IsAlive())
        {
            m_BulletEffect = Reused.Show(BulletEffect, Node);
            m_BulletEffectParticleSystem = m_BulletEffect.Find(GameConstVal.ParticleName)?.Get<Particles>();
        }
        m_BulletEffect.Position = Node.Position with { Z = firePoint.Position.Z };
        m_BulletEffect.Active = true;
        m_BulletEffectParticleSystem?.Play();
    }

    /// <summary>Where bullets fly.</summary>
    public virtual Node BulletRootTransform => General.bulletLayer;

    public virtual void AddToBulletRoot(bool worldPositionStays) => Node.SetParent(BulletRootTransform, worldPositionStays);

    /// <summary>Made ready to be parked before its first flight.</summary>
    [Kept]
    public virtual void InitForCache()
    {
        m_Collider2D ??= Get<Collider>();
        SwitchOff();
    }

    /// <summary>Back into the pool, or gone for good where no pool knows it.</summary>
    public virtual void Recycle()
    {
        SwitchOff();
        m_HaseWpnSkillBuff = false;
        m_MaxMonsterHpParam = m_ExternDamageParam = 0;
        if (m_Name != GameConstVal.EmepyStr)
        {
            General.mg.gGameCtrl.BulletCache.Recycle(m_Name, this);
            return;
        }
        PassOnLook();
        Node.Destroy();
    }

    /// <summary>Where the next bullet of its kind can use its picture, it gives that up.</summary>
    protected void PassOnLook()
    {
        if (m_BulletEffect?.Get<Reused>() is not { } look)
            return;
        look.PutAway();
        (m_BulletEffect, m_BulletEffectParticleSystem) = (null, null);
    }

    void SwitchOff()
    {
        Enabled = false;
        if (m_Collider2D != null)
            m_Collider2D.Enabled = false;
        if (m_BulletEffect.IsAlive())
            m_BulletEffect.Active = false;
    }

    /// <summary>What it has left in the air stays there for a while, whatever becomes of it.</summary>
    protected void LeaveTrail()
    {
        if (!m_BulletEffect.IsAlive() || m_BulletEffect.GetBelow<Trailing>() is not { } look)
            return;
        look.StayBehind();
        m_BulletEffectParticleSystem = null;
        if (look.Node == m_BulletEffect)
            m_BulletEffect = null;
    }

    /// <summary>The monster whose body this is.</summary>
    protected static Monster? MonsterOf(Collider other) => other.Tag == GameConstVal.MonsterTag ? other.Node.GetAbove<Monster>() : null;

    /// <summary>The living ones around a place, from a random one on in each wave.</summary>
    protected static List<Monster> MonstersAround(Vector3 place, float range, List<Monster> into)
    {
        into.Clear();
        if (General.mg.CurScene.GetWaveMgr() is not { } waves)
            return into;
        for (int w = 0; w < waves.m_Wave.Count; w++)
        {
            var monsters = waves.m_Wave.Values[w].m_Monsters;
            int start = GameRandom.Range(0, monsters.Count);
            for (int i = 0; i < monsters.Count; i++)
            {
                var monster = monsters[(start + i) % monsters.Count];
                if (!monster.m_InDeath && Vector3.DistanceSquared(monster.Node.Position, place) <= range * range)
                    into.Add(monster);
            }
        }
        return into;
    }

    /// <summary>Hurts as another bullet would, and in its name.</summary>
    protected void TakeOver(BaseBullet from)
    {
        (m_BulletId, m_Damage, m_MaxMonsterHpParam, m_ExternDamageParam) = (from.m_BulletId, from.m_Damage, from.m_MaxMonsterHpParam, from.m_ExternDamageParam);
        (Param1, Param2, Param3) = (from.Param1, from.Param2, from.Param3);
    }

    // ---- damage ----

    public double GetDamage() => m_Damage;

    public double GetDamage(Monster monster)
    {
        if (m_ExternDamageParam <= 0)
            return m_Damage;
        double extra = m_Damage * m_ExternDamageParam;
        return m_Damage + (m_MaxMonsterHpParam > 0 ? Math.Min(extra, m_MaxMonsterHpParam * monster.m_MaxHp) : extra);
    }

    /// <summary>Adds damage: so many times its own, but at most a share of the monster's full health; 0 for no bound.</summary>
    public void SetExternDamageInfo(double maxMonsterHpParam, double maxDamageParam) =>
        (m_MaxMonsterHpParam, m_ExternDamageParam) = (maxMonsterHpParam, maxDamageParam);

    // ---- what a hit shows ----

    public virtual void PlayAudio() => AudioManager.Instance.PlayOneShot(HittedEnemyClip);

    public virtual Node? GetHittedEnemyEffect() =>
        EffectConfig.EffectPath.ContainsKey(HittedEffectName) ? General.mg.gGameCtrl.EffectCache.GetEffect(HittedEffectName).Node : HittedEnemyEffect?.Copy();

    public virtual Node? GetHittedWallEnemyEffect(int limitCount, bool limitReturnNull) =>
        EffectConfig.EffectPath.ContainsKey(HittedWallEffectName)
            ? General.mg.gGameCtrl.EffectCache.GetEffect(HittedWallEffectName, limitCount, limitReturnNull)?.Node
            : HittedEnemyEffect?.Copy();

    protected Vector3 EffectPlace => m_BulletEffect.IsAlive() ? m_BulletEffect.Position : Node.Position;

    public void AddHittedWallEffect()
    {
        if (GetHittedWallEnemyEffect(EffectConfig.HittedEffectLimitCount, true) is { } effect)
            effect.Position = EffectPlace;
    }

    /// <summary>Shows the hit at the bullet or, forced or for want of a picture of the bullet, at the monster's body.</summary>
    public void AddHittedEffect(Monster? monster, bool forceToEmeny, bool forceToBullet)
    {
        if (!forceToBullet && monster != null && !monster.CheckCanAddHittedEffect() && !ForceAddHitEffect)
            return;
        if (GetHittedEnemyEffect() is not { } effect)
            return;
        bool onBody = !forceToBullet && (forceToEmeny || !m_BulletEffect.IsAlive());
        effect.Position =
            onBody && monster != null ? monster.m_BodyNode.Position
            : onBody ? Node.Position
            : EffectPlace;
    }

    /// <summary>Shows the hit on the monster's body, and goes along with it.</summary>
    protected void AddHittedEnemyEffect(Monster monster)
    {
        if (!monster.CheckCanAddHittedEffect() || GetHittedEnemyEffect() is not { } effect)
            return;
        effect.SetParent(monster.m_BodyNode);
        effect.Position = monster.m_BodyNode.Position;
    }

    /// <summary>Its picture gives way to that of its end; it goes once that has played.</summary>
    protected void PlayEnd(Vector3 place)
    {
        const float shortest = .5f;
        var end = HittedEnemyEffect?.Copy(Node);
        if (end != null)
            end.Position = place;
        PassOnLook();
        m_BulletEffect?.Destroy();
        Node.Destroy(end?.Find(GameConstVal.ParticleName)?.Get<Particles>()?.Duration ?? shortest);
    }
}
