namespace Vornic;

/// <summary>The defence of the camp.</summary>
public sealed class CampFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    /// <summary>The template of the turret at the camp's gate.</summary>
    public const string GuardPath = S_FireTurret.Folder + "S_RoleTurret";

    const int AllWeights = 10000;
    static readonly Vector3 GuardPost = new(0, 3.5f, 0);

    /// <summary>After a win: the health that is left of the shelter, from 0 to 1, and the number of boxes won.</summary>
    public float ShelterLeft { get; private set; }
    public int Boxes { get; private set; }

    public override void Init()
    {
        base.Init();
        ResManager.Instance.LoadGameObject(GuardPath, General.bulletLayer).Position = GuardPost;
    }

    protected override void InitPlayerData() => m_MainPlayerComp.InitCampPlayerInfo();

    protected override void GeneratePassResDropMgr() => m_PassResDropMgr.InitCamp(m_PassData);

    protected override void InitWaves() => m_WaveMgr.InitCampPassInfo();

    public override void GameWin()
    {
        if (!Ended)
            AddDrop();
        base.GameWin();
    }

    // The boxes are added when the fight is won, not when the result window opens: the player may close the game in between.
    void AddDrop()
    {
        var crystals = GetCrytalCtrl()?.GetAllCrystal() ?? [];
        float whole = crystals.Sum(crystal => crystal.GetMaxHp());
        ShelterLeft = whole > 0 ? crystals.Sum(crystal => crystal.GetCurHp()) / whole : 0;
        int[] pairs = TemplateHelper.PassSpecialCfg.Get(SystemMgr.Current.m_AttrMgr.GetLevel())?.campFinishRand ?? [];
        for (int draws = (int)MathF.Ceiling(ShelterLeft * m_PassData.stepUpFallTimes); draws > 0; draws--)
        {
            if (DrawBox(pairs) is not { } item)
                continue;
            m_MainPlayerComp.m_PlayerData.AddDropRes(item.name, 1);
            Boxes++;
        }
    }

    // Draws a box by its weight. If the weights add up to less than <see cref="AllWeights"/>, the rest is the chance of getting none.
    static ItemItem? DrawBox(int[] pairs)
    {
        int at = GameRandom.Range(0, AllWeights + 1);
        for (int i = 0; i + 1 < pairs.Length; i += 2)
            if ((at -= pairs[i + 1]) < 0)
                return TemplateHelper.ItemData.Get(pairs[i]);
        return null;
    }

    protected override void ShowWin() => FightResultManager.instance.ShowCampWinPopup(GainedGold);

    protected override void ShowLose() => FightResultManager.instance.ShowCampLosePopup(GainedGold);

    public override void Settle()
    {
        SystemMgr.Current.m_CampNpcBhvrMgr.CalcCampFightTimeAndSaveData(); // the time until the next attack starts now, whatever the result
        base.Settle();
    }
}
