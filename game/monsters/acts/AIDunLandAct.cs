namespace Vornic;

/// <summary>Digs itself in, moves underground to where the hero was, and comes up there.</summary>
public sealed class AIDunLandAct : SkillAct
{
    enum Stage
    {
        Digging,
        Underground,
        Surfaced,
    }

    /// <summary>Seconds for digging in, and for the pause after coming up.</summary>
    public const float m_DelayTime = 2.5f;

    /// <summary>The bullet that moves underground and shows the monster's track.</summary>
    public Node BulletPrefab = null!;
    Stage stage;

    /// <summary>True while the monster digs itself in, before it is below.</summary>
    public bool IsDigging => m_StartAct && stage == Stage.Digging;

    // The clip shows the monster coming up. It is played backward for digging in.
    protected override string Clip => GameConstVal.Skill02;
    protected override float ClipStart => 1;
    protected override string RestClip => GameConstVal.Idle;
    protected override bool IsSecond => true;
    protected override bool WaitsOffScreen => true;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        SetClipDirection(1);
        monster.Face(HeroPlace);
    }

    protected override void Begin()
    {
        stage = Stage.Digging;
        SetClipDirection(-1);
        Events.MonsterHpStateChange.Send(m_Monster.m_Guid, false);
    }

    protected override void Act(float dt)
    {
        if (m_CurTime < m_DelayTime || stage == Stage.Underground)
            return;
        if (stage == Stage.Surfaced)
        {
            End();
            return;
        }
        stage = Stage.Underground;
        BindToMonster(BulletPrefab.Copy()).Get<DunDiBullet>()!.Init(1, this, Node.Position, HeroPlace);
        m_Monster.SetCollisionEnable(false);
    }

    /// <summary>Called when the track has reached its target: the monster comes up there, unless it died on the way.</summary>
    public void ArriveAtDst(Vector3 position)
    {
        if (!m_StartAct || stage != Stage.Underground)
            return;
        (stage, m_CurTime) = (Stage.Surfaced, 0);
        Events.MonsterHpStateChange.Send(m_Monster.m_Guid, true);
        m_Monster.SetCollisionEnable(true);
        Node.Position = position;
        ResManager.Instance.LoadGameObject(EffectConfig.Skill01_2011).Position = position;
        m_Monster.Face(HeroPlace);
        SetClipDirection(1);
        m_Monster.PlayAnim(Clip, -1, 0);
    }
}
