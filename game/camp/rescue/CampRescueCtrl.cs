namespace Vornic;

/// <summary>The rescue squad that the player calls into a fight. It parachutes in around the hero and is destroyed with its last soldier.</summary>
public sealed class CampRescueCtrl : Component
{
    public const string Folder = "Prefabs/CampRescue/",
        Path = Folder + "CampRescueCtrl",
        BombPath = Folder + "SoldierExplod";
    const int BombLevel = 4;

    /// <summary>How far away soldiers wait for their jump, out of sight.</summary>
    const float Aloft = 1000;

    /// <summary>How far a soldier may land from his place on the circle around the hero: 25 degrees.</summary>
    const float Drift = .43633232f;

    public int BombCount = 6;
    public float BombDropRadio = 6,
        SoldierMinRadius = 4,
        SoldierMaxRadius = 6;

    readonly List<CampSoldier> m_CampSoldiers = [];
    int m_CreateCount,
        m_Lv;
    float m_DtAngle;

    /// <param name="number">The soldier's number from 1, in the order in which the levels bring them.</param>
    public static string SoldierPath(int number) => $"{Folder}npc_soldier0{number}";

    /// <summary>The templates that the rescue squad needs at this level.</summary>
    public static IEnumerable<string> Paths(int lv) => [.. Enumerable.Range(1, SquadSize(lv)).Select(SoldierPath), BombPath];

    static int SquadSize(int lv) =>
        lv switch
        {
            < 1 => 0,
            1 => 4,
            2 => 5,
            _ => 6,
        };

    public void Init(int lv)
    {
        (m_Lv, m_CreateCount) = (lv, SquadSize(lv));
        Node.SetParent(General.bulletLayer, keepWorldTransform: false);
        Node.Position = General.mg.CurScene.GetMainPlayer()!.Position;
        m_DtAngle = MathF.Tau / m_CreateCount;
        StartCoroutine(CreateSoldier());
    }

    // Loading a template for the first time is slow, so each gets a frame of its own.
    IEnumerator CreateSoldier()
    {
        var templates = ResManager.Instance;
        for (int i = 0; i < m_CreateCount; i++)
        {
            string path = SoldierPath(i + 1);
            if (!templates.CheckHasPrefab(path))
                yield return null;
            var soldier = templates.LoadGameObject(path, Node);
            float radius = GameRandom.Range(SoldierMinRadius, SoldierMaxRadius);
            soldier.LocalPosition = new(Way(m_DtAngle * i + GameRandom.Range(-Drift, Drift)) * radius, Aloft);
            m_CampSoldiers.Add(soldier.Get<CampSoldier>()!);
        }
        for (int i = 0; m_Lv >= BombLevel && i < BombCount; i++)
        {
            if (!templates.CheckHasPrefab(BombPath))
                yield return null;
            var place = Way(GameRandom.Range(-MathF.PI, MathF.PI)) * GameRandom.Range(-BombDropRadio, BombDropRadio);
            templates.LoadGameObject(BombPath, Node).LocalPosition = new(place, 0);
        }
        InitAllSoldier();

        static Vector2 Way(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
    }

    void InitAllSoldier()
    {
        foreach (var soldier in m_CampSoldiers)
            soldier.Init(this);
    }

    public void DestroySoldier(CampSoldier soldier)
    {
        m_CampSoldiers.Remove(soldier);
        soldier.Node.Destroy();
        if (m_CampSoldiers.Count == 0)
            Node.Destroy();
    }
}
