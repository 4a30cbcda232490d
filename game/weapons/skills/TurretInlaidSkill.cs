namespace Vornic.Weapon;

/// <summary>The skill of a built-in gun that drops a turret next to the hero at regular intervals.</summary>
public class TurretInlaidSkill(string path, float period, float keepTime) : BaseInlaidSkill
{
    public const string DropPath = S_FireTurret.Folder + "SupportAnimNode",
        DropCarrier = "FireTurretNode";
    public const float DropSeconds = 2.4f;

    float m_CurTime;

    public override IEnumerable<string> Spawned => [DropPath, path];

    // A random start, so that several skills don't drop their turrets at the same time.
    public override void Init() => m_CurTime = GameRandom.Range(0f, 1f);

    public override void Update(float dtTime)
    {
        if ((m_CurTime += dtTime) < period)
            return;
        m_CurTime -= period;
        GenerateTurret(path, keepTime);
    }

    static void GenerateTurret(string path, float keepTime)
    {
        if (General.mg.CurScene is not FightScene scene)
            return;
        var drop = ResManager.Instance.LoadGameObject(DropPath, General.bulletLayer);
        drop.Position = scene.m_MainPlayer.Position with { Z = 0 };
        var turret = ResManager.Instance.LoadGameObject(path, drop.Find(DropCarrier)!);
        drop.After(DropSeconds, Clock.Game, Land);

        void Land()
        {
            turret.GetBelow<S_FireTurret>()!.StartBorn(keepTime);
            turret.SetParent(General.bulletLayer, keepWorldTransform: false);
            turret.Position = drop.Position;
            drop.Destroy();
        }
    }
}
