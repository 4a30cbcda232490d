namespace Vornic.DataMgr;

// Guns built into guns, second weapons raised and lent.
[AsksForTips(1008, Places = 1)]
public partial class WeaponMgr
{
    // ---- a gun in a slot of another ----

    /// <summary>Slot to the gun that sits in it.</summary>
    public Dictionary<string, string> GetInlaidWpn(string wpnName) => m_Data.weaponMap.GetValueOrDefault(wpnName)?.InlaidWpn ?? [];

    public List<string> GetInlaidWpnList(string wpnName) => [.. GetInlaidWpn(wpnName).Values];

    public bool GetIsInlaidWpn(string wpnName) => m_Data.weaponMap.Values.Any(weapon => weapon.InlaidWpn.ContainsValue(wpnName));

    /// <summary>All that sit in some slot.</summary>
    public Dictionary<string, bool> GetAllInlaidWpn() =>
        m_Data.weaponMap.Values.SelectMany(weapon => weapon.InlaidWpn.Values).Distinct().ToDictionary(name => name, _ => true);

    public double GetWpnShowAtkWithInlaidWpn(string wpnName) => GetWpnShowAtk(wpnName) * 1.4;

    /// <summary>A gun sits in one slot at most, and holds none itself while it sits there.</summary>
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
        SaveData();
    }

    public void UnInlaidWpn(int position, string wpnName)
    {
        if (!GetIsInlaidWpn(wpnName) && GetInlaidWpn(wpnName).Remove($"{position}"))
            SaveData();
    }

    // ---- raises ----

    /// <summary>Buys the first step of a second weapon with two materials. A third one stands in for what is missing.</summary>
    public bool UpdateSecondWpn(ItemItem itemItem)
    {
        var cost = itemItem.supercondition;
        if (GetSecondWeaponStep(itemItem) != 0 || cost.Length < 8)
            return false;
        List<ItemDTO> price = [];
        double units = 0;
        foreach (var (id, amount, worthAll) in new[] { (cost[0], cost[1], cost[3]), (cost[4], cost[5], cost[7]) })
        {
            if (worthAll <= 0)
                return false;
            double worth = (double)amount / worthAll,
                missing = Math.Max(0, amount - GameItemFactory.GetInstance().GetItem((int)id));
            double needed = Math.Ceiling(missing / worth - 1e-6);
            units += needed;
            price.Add(new((int)id, Math.Round(Math.Max(0, amount - worth * needed), 6), BehaviorTypeConstVal.OPT_CAMP_UP_SECWPN));
        }
        price.Add(new((int)cost[2], units, BehaviorTypeConstVal.OPT_CAMP_UP_SECWPN));
        price.RemoveAll(item => item.num == 0);
        if (!price.TrueForAll(GameItemFactory.GetInstance().CanReduce) || !GameItemFactory.GetInstance().ReduceItem(price))
            return false;
        SetWeaponStep(itemItem.name, 1);
        return true;
    }

    /// <summary>Raises a weapon's quality, once. Answers 0, or the tip that says why not.</summary>
    public void UpdateQualityLv(ItemItem itemConfig, Action<int> resultCallBack) => resultCallBack(RaiseQuality(itemConfig) ? 0 : 1008);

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
                Events.ShowGameTipsByIDAndParam.Send(1008, TemplateHelper.GetTipsInCurLanguage(TemplateHelper.ItemData.Get((int)cost[i])!.sourceLanguage));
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

    /// <summary>Offers one after a lost fight, now and then.</summary>
    public bool ShowSecondWpnFreePlayUI()
    {
        var profile = SystemMgr.Current;
        double campTime = profile.m_CampNpcBhvrMgr.GetCampCurTime();
        if (
            !profile.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep)
            || UIManager.Instance.CheckPanelExit(Wndid.WeaponSecTryUse)
            || !General.mg.CheckCanOpenAutoUI()
            || profile.m_CampGuidMgr.GetCurGuidStep() >= 0
            || campTime <= m_Data.FreeSecondWpnTime + Config.Int(ConfigKey.WEAPON_SECTRYDURTIME)
            || profile.m_PassMgr.GetCufFightResult() > 0
        )
            return false;
        m_Data.FreeSecondWpnTime = campTime;
        GenerateFreeSecondWpn();
        if (!string.IsNullOrEmpty(m_Data.FreeSecondWpnName))
            UIManager.Instance.Show(Wndid.WeaponSecTryUse);
        return true;
    }

    /// <summary>Draws one of those that the player hasn't raised yet.</summary>
    public void GenerateFreeSecondWpn()
    {
        int draw = Chance.Range(0, 10001),
            sum = 0;
        var weights = Config.Ints(ConfigKey.WEAPON_SECRANDWEIGHT);
        for (int i = 0; i + 1 < weights.Length; i += 2)
        {
            sum += weights[i + 1];
            if (sum < draw || TemplateHelper.ItemData.Get(weights[i]) is not { } row || GetSecondWeaponStep(row) != 0)
                continue;
            m_Data.FreeSecondWpnName = row.name;
            return;
        }
    }

    public void SetConfirmUseFreeWpn(bool confirm)
    {
        if (!confirm)
            m_Data.FreeSecondWpnName = "";
        SaveData();
    }

    public string? GetFreeSecondWpnName() => m_Data.FreeSecondWpnName;

    /// <summary>The fight is over.</summary>
    public void ClearFreeSecondWpn()
    {
        if (!string.IsNullOrEmpty(m_Data.FreeSecondWpnName))
            SetConfirmUseFreeWpn(false);
    }
}
