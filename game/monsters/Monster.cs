namespace Vornic;

/// <summary>An enemy of a fight. Its body comes back for life after life; what lasts for one life is set in <see cref="Init"/>.</summary>
public partial class Monster : Component
{
    public enum MonsterType { Normal = 1, Elites, Boss }

    // Set by the template
    public Animator SkinePlayerAnim = null!;
    /// <summary>Key of its own death effect.</summary>
    public string Deadth = "";
    /// <summary>Divides how far a hit pushes it.</summary>
    public float Weight = 1;
    /// <summary>The push that its body gives the hero.</summary>
    public float BackStartSpeed, BackEndSpeed, BackTime;
    /// <summary>The dying are pushed, too.</summary>
    public bool m_DeadthBackAct;
    public bool m_NormalBackAct = true;

    [NotCopied] public int m_Guid, m_MonsterId;
    [NotCopied] public double m_Hp, m_MaxHp = 1;
    [NotCopied] public bool m_InDeath, m_IsNormalMonster, m_UsingSkill, InCameraView;
    [NotCopied] public MonsterItem m_MonsterItem = null!;
    [NotCopied] public Wave m_Wave = null!;
    [NotCopied] public Node m_BodyNode = null!, m_HpNode = null!;

    public bool InDeath { get => m_InDeath; set => m_InDeath = value; }
    public bool InShadowView { get; set; }

    public int GetGuid() => m_Guid;
    public void SetGuid(int guid) => m_Guid = guid;
    public int GetMonsterId() => m_MonsterId;
    public MonsterItem GetMonsterItem() => m_MonsterItem;
    public bool GetIsNormalMonster() => m_IsNormalMonster;
    public Node GetHpNode() => m_HpNode;
    public Node GetBodyNode() => m_BodyNode;
    public double GetCurHp() => m_Hp;
    public double GetMaxHp() => m_MaxHp;

    public virtual void InitForCache(Node player, Wave? wave, MonsterItem item) { }
    public virtual void Init(Node player, Wave wave, MonsterItem item) { }
    public virtual void RecycleSelf() { }
    public void DestroySelf() => Node.Destroy();

    /// <summary>Chases this node in place of the hero; none: the hero again.</summary>
    public void SetPlayerPauseGo(Node? node) { }
    /// <summary>Chases this node before all others.</summary>
    public void SetCharmMinePauseGo(Node? node) { }
    public void SetActEnable(bool enable) { }
    public virtual void SetCollisionEnable(bool enable) { }
    public void PlayAnim(string name, int layer, float normalizedTime) { }

    // ---- hits ----

    public virtual void OnHit_Vec(double damage, Node bulletTsf, bool ingnoreEffect) { }
    public virtual void OnHit_VecAbs(double damage, Node bulletTsf, bool ingnoreEffect) { }
    public virtual void OnHit_Pos(double damage, Node bulletTsf, bool ingnoreEffect) { }
    public virtual void OnHit_Up(double damage, Node bulletTsf, bool ingnoreEffect) { }
    public virtual void OnHit_Simple(double damage, Node bulletTsf, bool ingnoreEffect) { }
    public virtual void OnHitByCarrier(double damage, int bulletId) { }
    public virtual void HitDeadth() { }
    public void OnDamage(double damage, int bulletId) { }
    public virtual void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier) { }
    public void DeadthSimple(bool ingoreBroad) { }
    public bool CheckCanAddHittedEffect() => true;
    public void AddZhanShaEffect() { }

    // ---- buffs ----

    public void AddBuff(AiBuffType type, float effectTime, double val, float dtTime) { }
    public bool CheckHasFireBuff() => false;
    public bool CheckHasFrozenBBuff() => false;
    public bool HasSkillBrokenBuff() => false;
}
