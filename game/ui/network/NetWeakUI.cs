namespace Vornic;

/// <summary>Says that the network is weak. The game asks nothing of the network, so there is nothing to try again, and only giving up leads on.</summary>
public sealed class NetWeakUI : BaseUi
{
    public Button GiveUpBtn = null!;

    protected override void InitOnceInfo() => GiveUpBtn.AddClick(Host.Quit);
}
