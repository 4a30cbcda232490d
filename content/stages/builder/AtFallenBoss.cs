namespace Vornic.Content;

/// <summary>
/// Sits on an objective that moves the camera. Makes it fly to the place where the boss dies, removes what monsters have thrown, and clears
/// the picture until the fight goes on.
/// </summary>
public sealed class AtFallenBoss : Component
{
    /// <summary>How many seconds the camera flies to him, and at most back. He falls meanwhile.</summary>
    public const float FallSeconds = 1.8f;

    /// <summary>How many seconds the camera flies to him before a dialogue, which would hide how he goes down.</summary>
    public const float WholeFallSeconds = 2.6f;

    /// <summary>After so many seconds the crowd around the hero lies, too, and can't bite him any more.</summary>
    const float CrowdFallsWithin = 1;

    readonly ClearPicture picture = new();
    bool watches;

    protected override void OnEnable()
    {
        if (General.roleLayer.GetAll<Monster>().Find(monster => monster is { Enabled: true, IsFallenBoss: true }) is not { } boss)
            return;
        Node.Position = boss.Node.Position;
        watches = true;
        picture.Clear();
        ClearTheAir();
        Node.Add<FallingCrowd>(); // or it would stand there frozen, and then around the hero, who has to go on
    }

    /// <summary>What was thrown would hang in the air as long as the camera is away, and then hit the hero, who may have won.</summary>
    static void ClearTheAir()
    {
        foreach (var missile in General.bulletLayer.GetAll<MonsterMissile>().Where(static missile => missile is not LyingMissile))
            missile.Node.Destroy();
        foreach (var mark in General.bulletLayer.GetAll<DangerMark>())
            mark.Node.Destroy();
    }

    protected override void OnUpdate()
    {
        if (!watches)
            return;
        if (BaseScene.TimeScale == 0)
        {
            picture.Clear();
            HurryBack();
            return;
        }
        watches = false;
        picture.Restore();
        var scene = (FightScene)General.mg.CurScene;
        if (scene.Ended)
            return;
        scene.m_MainPlayerComp.m_PlayerData.Protect(CrowdFallsWithin);
    }

    /// <summary>
    /// The camera flies to the boss as long as he falls. If he lies near the hero, the way back would be a picture that stands still. Where the fight goes
    /// on, the player needs that time to find himself.
    /// </summary>
    void HurryBack()
    {
        const float speed = 8,
            shortest = .4f;
        var (scene, look) = ((FightScene)General.mg.CurScene, Get<CameraMoveMode>()!);
        bool isLast = scene.GetTaskMgr().GetAllTaskMode()[^1] == look;
        look.MoveTime = isLast ? Math.Clamp(Vector3.Distance(Node.Position, scene.m_MainPlayer.Position) / speed, shortest, FallSeconds) : FallSeconds;
    }
}
