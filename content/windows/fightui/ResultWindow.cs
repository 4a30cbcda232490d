namespace Vornic.Content;

/// <summary>The award of a stage or of a camp defence.</summary>
static class ResultWindow
{
    const int AdComingTip = 6114,
        YourRewardTip = 6124;

    [Template("Prefabs/UI/FightResult"), InFight]
    static Node Result() => Result<FightResult>();

    [Template("Prefabs/UI/FightResult_camp"), InFight]
    static Node CampResult() => Result<FightResult_camp>();

    static Node Result<T>()
        where T : FightResult, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window);
        Kit.Rays(window, "rays", 1100).At(0, 300);
        var frame = Kit.Frame(window, 860, 960, tip: YourRewardTip);
        Kit.Icon(frame, "gold", "UI/Icon/Shop/gold3", 330).Top(110);
        Kit.Node(frame, "waitAdDelay", 0, 0);
        var triple = Kit.Button(frame, "Btn1", Look.Green, 700, 200, tip: CommonTips.TakeThrice, icon: "ad", size: 62).Bottom(270);
        Kit.Price(triple, "CmNum3", "coin", "AdIcon");
        triple.Add<Breath>();
        var single = Kit.Button(frame, "Btn2", Look.Blue, 480, 160, tip: CommonTips.Take, size: 50).Bottom(80);
        Kit.Price(single, "CmNum", "coin", "NormalIcon");
        single.Add<Opening>();
        Kit.Text(frame, "waitAdTxt", 780, 44, 32, Kit.Pale, tip: AdComingTip).Bottom(28);
        return window;
    }
}
