/*
 * Runs the repair of a single building, with one subclass for each kind. The base class draws the
 * price, handles the buttons and times the work. A subclass supplies the payment in Repair, the
 * button to hide in Marker and, where needed, the building's new look in ShowRepaired. A
 * successful Repair leads to RepairSucess, which hides the content and starts the effect, and
 * WorkSeconds later to RepairSucessImp, which restores the camp and closes the window.
 */
namespace Vornic;

/// <summary>Shows the price of a worn-out building's repair. After paying, the window is hidden while the building is repaired, then closed.</summary>
[AsksForTips(NoMaterialTip)]
public abstract class CampRepairUI(RepairGoodsType building, string site) : BaseUi
{
    /// <summary>
    /// Public because the shelter's window sends the same tip.
    /// </summary>
    public const int NoMaterialTip = 5427;
    const float WorkSeconds = 1;

    public Node m_RootNode = null!,
        m_NeedDiamond = null!;
    public Button m_Btn1 = null!,
        m_Btn2 = null!;
    public Image m_icon = null!,
        m_diamondicon = null!;
    public Text m_num = null!,
        m_diamondnum = null!;

    protected static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;

    /// <summary>
    /// Pays and repairs in one step. False means that nothing is played and the player gets
    /// NoMaterialTip.
    /// </summary>
    protected abstract bool Repair();

    /// <summary>The repair button over the building, which has opened this window.</summary>
    protected abstract Button Marker(CampsiteUI camp);

    /// <summary>
    /// Runs once the work is over, and just while the camp is on show. The default suits a building
    /// that needs no change here, such as the cook's.
    /// </summary>
    protected virtual void ShowRepaired(CampsiteUI camp, NPCBhvrCtroller activities) { }

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_Btn2.AddClickListener(OnRepair);
    }

    public override void Init(object? arg)
    {
        var price = Life.GetRepairPrice(building);
        // The window has room for one material, so the price must hold at least one and further
        // ones would not be shown.
        m_icon.ShowItem(price.Materials[0].ItemId);
        m_num.ShowStock(price.Materials[0]);
        m_NeedDiamond.Active = price.Substitutes > 0;
        m_diamondicon.ShowItem(price.SubstituteId);
        m_diamondnum.Content = $"{price.Substitutes}";
        // A shortage that medals can cover is payable, so the red marks are left to a price that
        // can't be met at all.
        if (price.CanPay)
            return;
        m_num.MarkUnaffordable();
        m_diamondnum.MarkUnaffordable();
    }

    void OnRepair()
    {
        // Tried without looking at the price drawn earlier, so the stock at the time of the tap
        // decides.
        if (Repair())
            RepairSucess();
        else
            Events.ShowGameTipsByID.Send(NoMaterialTip);
    }

    void RepairSucess()
    {
        if (CampsiteUI.Shown is { } camp)
        {
            Marker(camp).Node.Active = false;
            camp.SetWorkerActive(false);
            // The site is the name of a child: "CookNode" is looked up as
            // RepairEffectNode/CookNode and must exist there.
            camp.PlayEffect(EffectConfig.Camp_RepairEfect, camp.GetFightNode().Find("RepairEffectNode/" + site)!.Position);
        }
        AudioManager.Instance.PlayOneShot(AudioConfig.CampMend);
        AddTouchMask();
        // Hides the content but not the window, which has to last until RepairSucessImp closes it.
        m_RootNode.Active = false;
        Node.After(WorkSeconds, Clock.Unpaused, RepairSucessImp);
    }

    void RepairSucessImp()
    {
        // Checked again, as the camp's window may have closed since the work began.
        if (CampsiteUI.Shown is { } camp)
        {
            ShowRepaired(camp, camp.GetFightNode().GetBelow<NPCBhvrCtroller>()!);
            camp.SetWorkerActive(true);
        }
        TouchClose();
    }
}

public sealed class CampRepairFireUI() : CampRepairUI(RepairGoodsType.BoneFire, "BonFireNode")
{
    protected override bool Repair() => Life.RepairBonFire();

    protected override Button Marker(CampsiteUI camp) => camp.m_RepariBonFire;

    protected override void ShowRepaired(CampsiteUI camp, NPCBhvrCtroller activities) => activities.MFireEffect.Active = true;
}

public sealed class CampRepairCookUI() : CampRepairUI(RepairGoodsType.Cook, "CookNode")
{
    protected override bool Repair() => Life.RepairCook();

    protected override Button Marker(CampsiteUI camp) => camp.m_RepairCook;
}

public sealed class CampRepairMovieUI() : CampRepairUI(RepairGoodsType.Movie, "MovieNode")
{
    protected override bool Repair() => Life.RepairMovie();

    protected override Button Marker(CampsiteUI camp) => camp.m_RepariMovie;

    protected override void ShowRepaired(CampsiteUI camp, NPCBhvrCtroller activities)
    {
        // The screen is switched on before the camp refreshes the building.
        activities.MMovieGo.Active = true;
        camp.FreshMovieBuild();
    }
}

public sealed class CampRepairSlideUI() : CampRepairUI(RepairGoodsType.Slider, "SliderNode")
{
    protected override bool Repair() => Life.RepairSlider();

    protected override Button Marker(CampsiteUI camp) => camp.m_RepariSlider;

    protected override void ShowRepaired(CampsiteUI camp, NPCBhvrCtroller activities)
    {
        activities.SetSliderState(true);
        camp.FreshSlderBuild();
    }
}
