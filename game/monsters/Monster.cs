namespace Vornic;

/// <summary>
/// An enemy in a fight. It chases the hero, is pushed by hits, and lets one of its acts at a time use its skill slot. Monsters are pooled: what is
/// looked up once stays, and <see cref="Init"/> sets what belongs to one life.
/// </summary>
public partial class Monster : Component
{
    public enum MonsterType
    {
        Normal = 1,
        Elites,
        Boss,
    }

    // ---- set by the template ----

    public Animator SkinePlayerAnim = null!;

    /// <summary>The key of the monster's own death effect. If it is unknown, the common effect is shown.</summary>
    public string Deadth = "";

    /// <summary>The distance that a hit pushes the monster is divided by this.</summary>
    public float Weight = 1;

    /// <summary>How the monster pushes the hero when it touches him.</summary>
    public float BackStartSpeed,
        BackEndSpeed,
        BackTime;

    /// <summary>Whether hits also push the monster while it dies.</summary>
    public bool m_DeadthBackAct;

    /// <summary>Whether hits push the monster.</summary>
    public bool m_NormalBackAct = true;

    // ---- set once for each pooled monster ----

    [NotCopied]
    public int m_MonsterId;

    [NotCopied]
    public MonsterItem m_MonsterItem = null!;

    [NotCopied]
    public bool m_IsNormalMonster;

    [NotCopied]
    public Node m_BodyNode = null!,
        m_HpNode = null!;
    protected Node m_PlayerGo = null!;
    protected Player m_Player = null!;
    protected AIPursueAct? m_PursureAct;
    protected AIBeatBackAct? m_BeatBackAct;
    protected Body m_RightBody = null!;
    protected CircleCollider m_Collider = null!;
    AiBase[] m_AiBase = [];
    AIPauseAct? m_AiPauseAct;
    protected float m_DeadTime = 1;
    float m_DamageParam = 1,
        m_OriMass = 1;

    /// <summary>The template's layer, which the monster has on screen and during a skill.</summary>
    [NotCopied]
    public int m_OriLayer;

    // ---- set for each life ----

    [NotCopied]
    public int m_Guid;

    [NotCopied]
    public double m_Hp,
        m_MaxHp = 1;

    [NotCopied]
    public bool m_InDeath,
        m_UsingSkill;

    [NotCopied]
    public Wave m_Wave = null!;

    [NotCopied]
    public bool InCameraView;
    protected float m_MonsterSpeed = 1;
    float m_CurDeadTime;

    [Kept]
    public int GetGuid() => m_Guid;

    [Kept]
    public void SetGuid(int guid) => m_Guid = guid;

    [Kept]
    public int GetMonsterId() => m_MonsterId;

    [Kept]
    public MonsterItem GetMonsterItem() => m_MonsterItem;

    public float GetMonsterSpeed() => m_MonsterSpeed;

    [Kept]
    public Node GetHpNode() => m_HpNode;

    [Kept]
    public Node GetBodyNode() => m_BodyNode;

    [Kept]
    public bool GetIsNormalMonster() => m_IsNormalMonster;

    public bool IsBoss => m_MonsterItem.type == (int)MonsterType.Boss;

    [Kept]
    public float GetBackStartSpeed() => BackStartSpeed;

    [Kept]
    public float GetBackEndSpeed() => BackEndSpeed;

    [Kept]
    public float GetBackTime() => BackTime;

    [Kept]
    public double GetCurHp() => m_Hp;

    [Kept]
    public double GetMaxHp() => m_MaxHp;

    [Kept]
    public void SetDeadTime(float time) => m_DeadTime = m_CurDeadTime = time;

    public void SetCurDeadTime(float time) => m_CurDeadTime = time;

    protected virtual void InitOnceInfo(Node player, MonsterItem item)
    {
        if (m_PlayerGo != null)
            return;
        m_PlayerGo = player;
        m_Player = player.Get<Player>()!;
        m_MonsterItem = item;
        m_MonsterId = item.tag;
        m_IsNormalMonster = item.type == (int)MonsterType.Normal;
        if (IsBoss)
        {
            m_DamageParam = SystemMgr.Current.m_SkillMgr.CalSkillParam(GameConstVal.SExBossHarm);
            m_DeadthBackAct = false;
        }
        FindParts();
    }

    /// <summary>Looks up the template's nodes and components.</summary>
    protected void FindParts()
    {
        m_OriLayer = Node.Layer;
        m_BodyNode = Node.Find(GameConstVal.BodyNode)!;
        m_HpNode = Node.Find(GameConstVal.HpNode)!;
        m_RightBody = Node.Get<Body>()!;
        m_OriMass = m_RightBody.Mass;
        m_Collider = Node.Get<CircleCollider>()!;
        m_Skin = [.. SkinePlayerAnim.Node.GetAll<Model>(includeInactive: true).Select(static model => (model, model.Tint, model.Glow))];
        m_AiBase = [.. Node.Components.OfType<AiBase>()];
        m_PursureAct = Node.Get<AIPursueAct>();
        m_BeatBackAct = Node.Get<AIBeatBackAct>();
        m_AiPauseAct = Node.GetBelow<AIPauseAct>(includeInactive: true);
        if (SkinePlayerAnim.GetClipSeconds(GameConstVal.Death) is > 0 and var seconds)
            m_DeadTime = seconds;
    }

    /// <summary>Prepares a new monster for the pool and puts it there.</summary>
    public virtual void InitForCache(Node player, Wave? wave, MonsterItem item)
    {
        InitOnceInfo(player, item);
        m_Wave = wave!;
        RecycleSelf();
    }

    /// <summary>Starts a new life of a pooled monster.</summary>
    public virtual void Init(Node player, Wave wave, MonsterItem item)
    {
        InitOnceInfo(player, item);
        m_Wave = wave;
        m_InDeath = m_UsingSkill = m_CheckKillB = false;
        m_UnshownDamage = 0;
        wayOut = null;
        m_CurDeadTime = m_DeadTime;
        m_CurEffectTime = m_EffectDtTime;
        m_AiBuffMgr?.ClearBuff();
        RestoreColors();
        ResetStaticByRigidProp();
        Enabled = true;
        InitNormalInfo();
        SkinePlayerAnim.Enabled = true;
        PlayAnim(GameConstVal.Run, -1, GameRandom.Cosmetic.Fraction);
        m_CurSpeed = m_OriSpeed;
        SetAbsAnimSpeed(m_CurSpeed);
        SetRightBodyType(BodyKind.Dynamic);
        SetCollisionEnable(true);
        if (item.hasHpSlider > 0)
            Events.AddMonsterHpUi.Send(m_Guid, m_HpNode);
        m_BeatBackAct?.SetWeight(Weight);
        foreach (var act in m_AiBase)
            act.Init(player, wave, this);
        if (item.hasShowAct > 0 && !General.camerMoveToBossHelper.Enabled)
            Node.Add<AIBossShow3001>(entrance => entrance.Init(player)).AddApperaEffect();
        if (m_AiPauseAct != null)
            m_AiPauseAct.Init(this);
        else
            SetActEnable(true);
    }

    void InitNormalInfo()
    {
        float speed = m_MonsterItem.baseSpeed,
            extra = speed > 0 ? m_Wave.GetWaveSpeedParam() + m_Wave.GetPassData().moveSpeed : 0;
        m_MonsterSpeed = speed + extra;
        m_OriSpeed = m_MonsterItem.aniSpeed + (speed > 0 ? extra / speed : 0);
        m_Hp = m_MaxHp = m_MonsterItem.baseHp * m_Wave.GetHpParam(m_MonsterItem.type);
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (!m_InDeath)
        {
            m_AiBuffMgr?.Update(dt);
            return;
        }
        m_CurDeadTime -= IsFallenBoss && General.camerMoveToBossHelper.Enabled ? Time.Delta : dt;
        if (m_CurDeadTime <= 0)
            RecycleSelf();
    }

    protected override void OnLateUpdate()
    {
        float dt = BaseScene.GetDtTime();
        m_RightBody.FixedPosition = dt == 0;
        SlideOutOfWalls(dt);
        m_CurEffectTime -= dt;
        ShowDamage(dt);
        if (m_CurFlash > 0)
            Flash(MathF.Max(0, m_CurFlash - Time.Delta / FlashSeconds));
    }

    /// <summary>True from the monster's death until its next life.</summary>
    public bool InDeath
    {
        get => m_InDeath;
        set
        {
            bool dies = value && !m_InDeath;
            m_InDeath = value;
            if (!value)
                return;
            if (dies)
                m_AiBuffMgr?.ClearDeadthBuff();
            SetRightBodyType(BodyKind.Dynamic);
            SetAbsAnimSpeed(1);
        }
    }

    /// <summary>Ends the monster's present life without telling its wave, and returns the monster to the pool.</summary>
    public virtual void RecycleSelf()
    {
        InDeath = true;
        Enabled = false;
        m_AiPauseAct?.Deadth();
        SetActEnable(false);
        SetCollisionEnable(false);
        Flash(0);
        if (General.mg.CurScene.GetPlayerMgr() is not { } pool)
        {
            DestroySelf();
            return;
        }
        SkinePlayerAnim.Enabled = false;
        pool.Recycle(m_MonsterItem, this);
    }

    public void DestroySelf() => Node.Destroy();
}
