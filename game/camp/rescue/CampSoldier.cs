/*
 * Runs one soldier as a chain of timed steps in OnUpdate: wait aloft, land, fight, run for an
 * exit, be destroyed. He does nothing until his CampRescueCtrl calls Init, because the clock
 * stands still in the step None. Begin starts a step by resetting m_CurStateTime, so each limit
 * counts from the start of its own step. Targets come from the scene's WaveMgr, while this class
 * turns the soldier and switches his Gun on and off. At the end he hands himself back to the
 * owner, which destroys his node.
 */
using Vornic.Weapon;

namespace Vornic;

/// <summary>A soldier of the rescue squad. He lands, shoots at the nearest monster, and at the end runs out of view.</summary>
public sealed class CampSoldier : Component
{
    public enum SoldierStep
    {
        None,
        Wait,
        Landing,
        Fight,
        Finish,
    }

    public const string LandingAnimName = "jump",
        Idle = "idle";
    public const string Run = "run";
    public const float LandingSeconds = 2,
        ParachuteSeconds = 1.8f;
    /// <summary>
    /// m_RadiusSqr is a squared distance like NearEnough below: 400 means a reach of 20.
    /// </summary>
    const float LeavingSeconds = 3,
        TurnRate = 10,
        m_RadiusSqr = 400,
        m_CheckDtTime = .5f;

    /// <summary>A monster within this squared distance is near enough to shoot at: the rest of its wave isn't searched.</summary>
    const float NearEnough = 3.2f;

    public float m_EscapeSpeed = 10,
        m_FightTime = 3;
    public Node ParachuteGo = null!;

    CampRescueCtrl m_CampRescueCtrl = null!;
    Animator m_Animator = null!;
    SoldierStep m_SoldierStep;
    /// <summary>
    /// m_CurStateTime is the time spent in the present step, m_CurTime the time since the last
    /// search for a target.
    /// </summary>
    float m_CurStateTime,
        m_CurTime,
        m_WaitTime = 1;
    Monster? m_LockGameEnemy;
    Gun m_Gun = null!;
    WaveMgr m_WaveMgr = null!;
    BornNode[] m_BornNodes = [];
    BornNode? m_CurBornNode;
    PetAutoPath? m_AutoPath;

    public void Init(CampRescueCtrl owner)
    {
        // The cast means that the squad can only be used in a FightScene; any other scene throws
        // here.
        var scene = (FightScene)General.mg.CurScene;
        (m_SoldierStep, m_CampRescueCtrl, m_WaveMgr, m_BornNodes) = (SoldierStep.Wait, owner, scene.m_WaveMgr, scene.m_BornNodes);
        (m_Animator, m_Gun) = (Node.GetBelow<Animator>()!, Node.GetBelow<Gun>()!);
        m_Gun.Init(null);
        m_WaitTime = GameRandom.Range(0, 2);
    }

    public void SetLockEnemy(Monster? enemy) => m_LockGameEnemy = enemy;

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        m_CurStateTime += m_SoldierStep == SoldierStep.None ? 0 : dt;
        switch (m_SoldierStep)
        {
            case SoldierStep.Wait when m_CurStateTime > m_WaitTime:
                // He was created high up, out of sight. Bringing him to height 0 just as the jump
                // clip starts makes him appear.
                Node.Position = Node.Position with { Z = 0 };
                Begin(SoldierStep.Landing, LandingAnimName);
                break;
            case SoldierStep.Landing:
                // The parachute vanishes .2 seconds before the landing ends, so it is gone when he
                // starts to shoot.
                ParachuteGo.Active = m_CurStateTime <= ParachuteSeconds;
                if (m_CurStateTime >= LandingSeconds)
                    Begin(SoldierStep.Fight, Idle);
                break;
            case SoldierStep.Fight:
                // The order matters: the target is renewed before he turns to it, and CheckEnded
                // comes last because FaceToEnemyImp may have just switched the gun on.
                KeepTarget(dt);
                FaceToEnemyImp();
                CheckEnded();
                break;
            case SoldierStep.Finish:
                // The path is set only when a new exit is chosen; otherwise the run under way goes
                // on. He is removed when the time is up, whether or not he got there.
                if (GenerateBornNode())
                    GetAutoPathComp().SetAutoPathEnable(true, .2f, m_EscapeSpeed, m_CurBornNode!.Node, null);
                if (m_CurStateTime >= LeavingSeconds)
                    ReachDestroyPlace();
                break;
        }
    }

    void Begin(SoldierStep step, string clip)
    {
        (m_SoldierStep, m_CurStateTime) = (step, 0);
        m_Animator.Play(clip);
    }

    // ---- fighting ----

    void KeepTarget(float dt)
    {
        // A missing or dying target is replaced at once, with a search every frame until one is
        // found. A living one is compared with the others every half second; the surplus is kept,
        // so .51 leaves .01.
        if (!m_LockGameEnemy.IsAlive() || m_LockGameEnemy.m_InDeath)
            m_CurTime = 0;
        else if ((m_CurTime += dt) >= m_CheckDtTime)
            m_CurTime -= m_CheckDtTime;
        else
            return;
        FindLockEnemy();
    }

    void FindLockEnemy() => SetLockEnemy(m_WaveMgr.FindNearest(Node.Position, m_RadiusSqr, NearEnough));

    void FaceToEnemyImp()
    {
        // Without a target he keeps his last heading and only the gun is switched off.
        if (m_LockGameEnemy != null)
            CalcAngles(EZMath.SignedAngleBetween(m_LockGameEnemy.Node.Position - Node.Position, Vector3.UnitY));
        m_Gun.Enabled = m_LockGameEnemy != null;
    }

    void CalcAngles(float angleZ) => Node.Angles = PetGunRotateTools.Eased(Node.Angles.Z, angleZ, TurnRate);

    void CheckEnded()
    {
        if (m_CurStateTime < m_FightTime)
            return;
        Begin(SoldierStep.Finish, Run);
        m_Gun.Enabled = false;
    }

    // ---- leaving ----

    /// <summary>Chooses a point out of view to run to. True when there is a new one.</summary>
    bool GenerateBornNode()
    {
        // The present exit is kept while it exists and is still out of the map. Otherwise the
        // first such point in the array is taken; if there is none, the next frame tries again.
        if (m_CurBornNode.IsAlive() && m_CurBornNode.m_RealOutMap || Array.Find(m_BornNodes, static point => point.m_RealOutMap) is not { } free)
            return false;
        m_CurBornNode = free;
        return true;
    }

    PetAutoPath GetAutoPathComp() => m_AutoPath ??= Node.Add<PetAutoPath>();

    /// <summary>
    /// The step None stops the clock and all further work before the owner destroys the node.
    /// </summary>
    void ReachDestroyPlace()
    {
        (m_SoldierStep, m_CurStateTime) = (SoldierStep.None, 0);
        m_CampRescueCtrl.DestroySoldier(this);
    }
}
