/*
 * Draws buffs in four kinds of cell: one for the list and one for the popup of the crowd buff, and
 * another such pair for the other buffs. CampBUFF adds the cells and hands each a CampBuffInfo
 * through Show. The second pair is shown again after every successful raise, so its Show sets each
 * marker both on and off.
 */
namespace Vornic;

/// <summary>Shows the buff that grows with the number of survivors, and the number for its next level.</summary>
public sealed class CampBUFF_ItemBig : UIView
{
    public Image goods = null!,
        Progress = null!;
    public Node MaxLevel = null!,
        NormalLevel = null!,
        lockIcon = null!;
    public Text CurText = null!,
        MaxText = null!,
        level = null!,
        AddText = null!;

    public void Show(CampBuffInfo buff)
    {
        int survivors = SystemMgr.Current.m_NpcMgr.GetTotalNum(true);
        // The cost row is found by the buff's id joined with GameConstVal.Cost, and its first
        // value is the number of survivors to reach. Such a column must exist for the top level
        // too, as it is read whether or not IsTop holds.
        float needed = NpcMgr.BuffColumn(buff.Row.id + GameConstVal.Cost, buff.Level)![0];
        buff.ShowIcon(goods);
        level.Content = $"{buff.Level}";
        lockIcon.Active = buff.IsLocked;
        AddText.Content = buff.Value;
        CurText.Content = $"{survivors}";
        MaxText.Content = "/" + NumberText.Short(needed);
        // The needed number is a float, so 30 of 40 survivors fill 0.75 of the bar; 50 of 40 would
        // give 1.25 and is cut to 1.
        Progress.FillAmount = Math.Min(1, survivors / needed);
        (NormalLevel.Active, MaxLevel.Active) = (!buff.IsTop, buff.IsTop);
    }
}

public sealed class CampBUFF_TopItemDetail : UIView
{
    public Image Icon = null!;
    public Text level = null!,
        name = null!,
        desc = null!;

    public void Show(CampBuffInfo buff)
    {
        buff.ShowIcon(Icon);
        (name.Content, level.Content, desc.Content) = (buff.Name, $"{buff.Level}", buff.Description);
    }
}

public sealed class CampBUFF_ItemSmall : UIView
{
    public Image goods = null!;
    public Node numberBg = null!,
        UpdateIcon = null!,
        lvBg = null!,
        lockIcon = null!;
    public Text name = null!,
        text = null!,
        level = null!;

    public void Show(CampBuffInfo buff)
    {
        buff.ShowIcon(goods);
        (name.Content, level.Content, text.Content) = (buff.Name, $"{buff.Level}", "+" + buff.Value);
        lockIcon.Active = buff.IsLocked;
        numberBg.Active = lvBg.Active = !buff.IsLocked;
        UpdateIcon.Active = buff.CanBeRaised;
    }

    public void Celebrate(int order)
    {
        UiTools.GetEffect(EffectConfig.Camp_buff_up, Node, order).Destroy(2);
        AudioManager.Instance.PlayOneShot(AudioConfig.Upgrade);
    }
}

[AsksForTips(TopLevelTip), AsksForTips(NeedsCampLevelTip, Places = 1)]
public sealed class CampBUFF_ItemDetail : UIView
{
    const int NeedsCampLevelTip = 4378,
        TopLevelTip = 4383;

    public Image icon = null!;
    public Node up = null!,
        lvBg = null!,
        lockIcon = null!,
        upgrade = null!,
        unlock = null!;
    public Text name = null!,
        level = null!,
        desc = null!,
        cost = null!,
        unlockTips = null!;
    public Button Button = null!;

    public void Show(CampBuffInfo buff)
    {
        buff.ShowIcon(icon);
        (name.Content, level.Content, desc.Content) = (buff.Name, $"{buff.Level}", buff.Description);
        (lockIcon.Active, lvBg.Active) = (buff.IsLocked, !buff.IsLocked);
        up.Active = buff.CanBeRaised;
        // The button and the tip below exclude each other: a buff that isn't open or is at its top
        // has no button and shows the reason instead. The unlock node belongs to level 0, the
        // upgrade node to level 1 and above.
        Button.Node.Active = buff.IsOpen && !buff.IsTop;
        (unlock.Active, upgrade.Active) = (buff.Level == 0, buff.Level > 0);
        if (buff.Cost is { } hearts)
            cost.ShowCost(SpecialItemIdConstVal.RED_HEART, hearts);
        unlockTips.Node.Active = !Button.Node.Active;
        unlockTips.ShowTip(buff.IsTop ? TopLevelTip : NeedsCampLevelTip, buff.Row.campLevel);
    }
}
