namespace Vornic;

/// <summary>Reports a weak network. The game doesn't use the network, so it only offers to quit.</summary>
public sealed class NetWeakUI : BaseUi
{
    public Button GiveUpBtn = null!;

    protected override void InitOnceInfo() => GiveUpBtn.AddClickListener(Host.Quit);
}
