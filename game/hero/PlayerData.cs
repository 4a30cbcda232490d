namespace Vornic;

/// <summary>The hero's hearts, and the gold and items found in one fight.</summary>
[AsksForTips(5229)]
public sealed partial class PlayerData
{
    /// <summary>The hint at the last heart. It leaves with another heart, or when the shop opens.</summary>
    public const int ShopHintTip = 5229;

    const float GoldScatter = .1f;

    readonly Player m_Player;
    readonly FightScene? m_FightScene;
    readonly float m_MaxHp = Skill(GameConstVal.SExHp),
        m_Lv = SystemMgr.Current.m_AttrMgr.GetLevel();
    readonly Dictionary<string, int> m_DropRes = [];
    float m_Hp;
    double m_GainGold,
        m_GoldRate;
    bool m_DirtyBroadGold;

    public PlayerData(Player player, BuffMgr buffMgr)
    {
        m_Player = player;
        m_FightScene = General.mg.CurScene as FightScene;
        SetHp(m_MaxHp);
    }

    static float Skill(string name) => SystemMgr.Current.m_SkillMgr.CalSkillParam(name);

    static PassItem Stage => General.mg.CurScene.GetPassData()!;

    // ---- kinds of stages ----

    public void InitNormalData() => m_GoldRate = Skill(GameConstVal.SExGold) * Stage.goldParam;

    public void InitCarData() => InitSpecial(FightReviveDrop);

    public void InitCampData() => InitSpecial(CampReviveDrop);

    public void InitChallengeData() => InitSpecial(CampReviveDrop);

    void InitSpecial(int reviveDrop)
    {
        m_ResurgenceDropId = reviveDrop;
        InitNormalData();
        m_GoldRate *= TemplateHelper.PassSpecialCfg.Get(SystemMgr.Current.m_AttrMgr.GetLevel())?.coinparam ?? 1;
    }

    // ---- hearts ----

    public float GetHp() => m_Hp;

    public float GetMaxHp() => m_MaxHp;

    [Kept]
    public float GetLv() => m_Lv;

    public bool CheckCanAddHp() => m_Hp > 0 && m_Hp < m_MaxHp;

    public void AddHp(float delta) => SetHp(Math.Clamp(m_Hp + delta, 0, m_MaxHp));

    public void SetHp(float hp)
    {
        m_Hp = hp;
        Events.MainRoleHpChange.Send(m_Hp, m_MaxHp);
        if (m_Hp <= 0)
            ShowNormalModelAdvertising();
        else if (m_Hp == 1)
            ShowSkillShopTips();
    }

    /// <summary>With one heart left, points to the shop if there is still something to buy.</summary>
    public void ShowSkillShopTips()
    {
        if (
            !UIManager.Instance.CheckPanelExit(Wndid.FightPanel)
            || UIManager.Instance.GetUICompent<FightUI>(Wndid.FightPanel) is not { m_gameShop.Active: true }
        )
            return;
        if (m_FightScene?.m_ShopGamingInfos.Exists(offer => offer.UseTimes == 0) == true)
            Events.ShowFightPlotByID.Send(ShopHintTip);
    }

    // ---- gold and items ----

    /// <summary>Adds gold, multiplied by the factors of the hero's skill and the stage and by a small random one.</summary>
    public void AddGold(double gold)
    {
        m_GainGold += m_GoldRate * gold * GameRandom.Range(1 - GoldScatter, 1 + GoldScatter);
        m_DirtyBroadGold = true;
    }

    /// <summary>The hero's gold in whole coins, so that three times the award is three times the number that was shown.</summary>
    public double GetGold() => Math.Round(m_GainGold);

    public void Update()
    {
        if (!m_DirtyBroadGold)
            return;
        m_DirtyBroadGold = false;
        Events.FightGainGold.Send(GetGold());
    }

    public void AddDropRes(string name, int count) => m_DropRes[name] = GetDropResCount(name) + count;

    public void AddDropResIfNotExit(string name, int count)
    {
        if (GetDropResCount(name) == 0)
            AddDropRes(name, count);
    }

    public int GetDropResCount(string name) => m_DropRes.GetValueOrDefault(name);
}
