namespace Vornic.DataMgr;

// Guns inlaid in other guns, upgrades with materials, and second weapons lent for a fight.
[AsksForTips(1008, Places = 1)]
public partial class WeaponMgr
{
    const int NotEnoughTip = 1008;

    // ---- inlaid guns ----

    /// <summary>The step with which a gun gets a slot for another gun. Each further step adds one, and a slot has the number of its step.</summary>
    public const int FirstSlot = 2;

    /// <summary>Whether the carried gun has an empty slot, and the player a gun that he could put there.</summary>
    public bool CanFillSlot =>
        GetInlaidWpn(m_Data.curMainWeapon).Count <= GetWeaponStep(m_Data.curMainWeapon) - FirstSlot
        && Rows(ItemTypeConstVal.BASE_MAIN_WEAPON).Exists(gun => gun.name != m_Data.curMainWeapon && IsOwned(gun.name) && !GetIsInlaidWpn(gun.name));

    /// <summary>The guns inlaid in a gun, by slot number.</summary>
    public Dictionary<string, string> GetInlaidWpn(string wpnName) => m_Data.weaponMap.GetValueOrDefault(wpnName)?.InlaidWpn ?? [];

    public List<string> GetInlaidWpnList(string wpnName) => [.. GetInlaidWpn(wpnName).Values];

    public bool GetIsInlaidWpn(string wpnName) => m_Data.weaponMap.Values.Any(weapon => weapon.InlaidWpn.ContainsValue(wpnName));

    /// <summary>All guns that are inlaid in another one.</summary>
    public Dictionary<string, bool> GetAllInlaidWpn() =>
        m_Data.weaponMap.Values.SelectMany(weapon => weapon.InlaidWpn.Values).Distinct().ToDictionary(name => name, _ => true);

    [Kept]
    public double GetWpnShowAtkWithInlaidWpn(string wpnName) => GetWpnShowAtk(wpnName) * 1.4;

    /// <summary>Inlays a gun in a slot of another. It is taken out of any other slot, and guns inlaid in it are taken out too.</summary>
    public void InlaidWpn(int position, string wpnName, string inlaidWpnName)
    {
        if (
            wpnName == inlaidWpnName
            || inlaidWpnName == m_Data.curMainWeapon
            || GetIsInlaidWpn(wpnName)
            || !m_Data.weaponMap.TryGetValue(wpnName, out var holder)
        )
            return;
        GetInlaidWpn(inlaidWpnName).Clear();
        foreach (var weapon in m_Data.weaponMap.Values)
        foreach (var slot in weapon.InlaidWpn.Where(slot => slot.Value == inlaidWpnName).ToArray())
            weapon.InlaidWpn.Remove(slot.Key);
        holder.InlaidWpn[$"{position}"] = inlaidWpnName;
        MarkSeen(inlaidWpnName); // the arsenal no longer lists it
        SaveData();
    }

    public void UnInlaidWpn(int position, string wpnName)
    {
        if (!GetIsInlaidWpn(wpnName) && GetInlaidWpn(wpnName).Remove($"{position}"))
            SaveData();
    }

    // ---- upgrades with materials ----

    /// <summary>Upgrades a second weapon to step 1. It costs two materials, and a third item for missing ones.</summary>
    public bool UpdateSecondWpn(ItemItem itemItem)
    {
        if (GetSecondWeaponStep(itemItem) != 0 || itemItem.supercondition is not [_, _, _, > 0, _, _, _, > 0])
            return false;
        var price = new SecondStepPrice(itemItem).Payment;
        if (!price.TrueForAll(GameItemFactory.GetInstance().CanReduce) || !GameItemFactory.GetInstance().ReduceItem(price))
            return false;
        SetWeaponStep(itemItem.name, 1);
        return true;
    }

    /// <summary>Upgrades a weapon's quality, which is possible once. Calls back with 0, or with the id of the tip that says why it failed.</summary>
    public void UpdateQualityLv(ItemItem itemConfig, Action<int> resultCallBack) => resultCallBack(RaiseQuality(itemConfig) ? 0 : NotEnoughTip);

    bool RaiseQuality(ItemItem itemConfig)
    {
        var cost = itemConfig.supercondition;
        if (cost.Length < 5 || !m_Data.weaponMap.TryGetValue(itemConfig.name, out var weapon) || weapon.qualityLv != 0)
            return false;
        List<ItemDTO> price = [];
        for (int i = 1; i < 5; i += 2)
        {
            if (!FilterFactory.m_Instance.Filter([cost[0], cost[i], cost[i + 1]]))
            {
                Events.ShowGameTipsByIDAndParam.Send(NotEnoughTip, TemplateHelper.GetNameInText((int)cost[i]));
                return false;
            }
            price.Add(
                new((int)cost[i], cost[i + 1], BehaviorTypeConstVal.OPT_CAMP_UPGRADE_QUALITY) { paramStr1 = itemConfig.name, paramStr2 = $"{weapon.qualityLv}" }
            );
        }
        if (!GameItemFactory.GetInstance().ReduceItem(price))
            return false;
        weapon.qualityLv++;
        SaveData();
        return true;
    }

    // ---- a second weapon lent for a fight ----

    // The second weapon on offer. It isn't saved until the player accepts.
    string offered = "";

    /// <summary>The second weapon that is offered for a free try.</summary>
    public string GetFreeSecondWpnName() => offered;

    /// <summary>Offers a second weapon for a free try after a lost fight, at most once in a while.</summary>
    public bool ShowSecondWpnFreePlayUI()
    {
        var profile = SystemMgr.Current;
        double campTime = profile.m_CampNpcBhvrMgr.GetCampCurTime();
        if (m_Data.FreeSecondWpnTime > campTime)
            m_Data.FreeSecondWpnTime = campTime; // the camp's clock has started again
        if (
            !profile.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep)
            || !General.mg.CheckCanOpenAutoUI()
            || profile.m_CampGuidMgr.GetCurGuidStep() >= 0
            || campTime <= m_Data.FreeSecondWpnTime + Config.Int(ConfigKey.WEAPON_SECTRYDURTIME)
            || profile.m_PassMgr.GetCufFightResult() > 0
            || !string.IsNullOrEmpty(m_Data.FreeSecondWpnName) // a free weapon is already reserved for the next fight
        )
            return false;
        m_Data.FreeSecondWpnTime = campTime;
        GenerateFreeSecondWpn();
        SaveData();
        if (offered != "")
            UIManager.Instance.Show(Wndid.WeaponSecTryUse);
        return offered != "";
    }

    /// <summary>Draws a second weapon to offer that the player hasn't upgraded yet.</summary>
    public void GenerateFreeSecondWpn()
    {
        int draw = GameRandom.Range(0, 10001),
            sum = 0;
        offered = "";
        var weights = Config.Ints(ConfigKey.WEAPON_SECRANDWEIGHT);
        for (int i = 0; i + 1 < weights.Length; i += 2)
        {
            sum += weights[i + 1];
            if (sum < draw || TemplateHelper.ItemData.Get(weights[i]) is not { } row || GetSecondWeaponStep(row) != 0)
                continue;
            offered = row.name;
            return;
        }
    }

    public void SetConfirmUseFreeWpn(bool confirm)
    {
        m_Data.FreeSecondWpnName = confirm ? offered : "";
        SaveData();
    }

    /// <summary>Takes back the second weapon that was lent for a fight. Called when the fight is over.</summary>
    public void ClearFreeSecondWpn()
    {
        if (!string.IsNullOrEmpty(m_Data.FreeSecondWpnName))
            SetConfirmUseFreeWpn(false);
    }
}
