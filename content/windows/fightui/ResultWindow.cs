/*
 * Builds the same page for two paths, one for a stage and one for the camp. Both entry methods
 * call the generic Result and differ only in the component they name, so a change to the layout
 * there reaches both.
 */
namespace Vornic.Content;

/// <summary>The window with the reward of a stage or a defence of the camp.</summary>
static class ResultWindow
{
    const int AdComingTip = 6114,
        YourRewardTip = 6124;

    [Template("Prefabs/UI/FightResult"), InFight]
    static Node Result() => Result<FightResult>();

    [Template("Prefabs/UI/FightResult_camp"), InFight]
    static Node CampResult() => Result<FightResult_camp>();

    /// <summary>
    /// The constraint makes the camp's component a kind of FightResult, so both pages can be served
    /// by the same node names.
    /// </summary>
    static Node Result<T>()
        where T : FightResult, new()
    {
        var window = Kit.Window<T>();
        window.Add<OutcomeMusic>().Wait = .5f;
        Kit.Veil(window);
        Kit.Rays(window, "rays", 1100).PinCenter(0, 300);
        var frame = Kit.Frame(window, 860, 1000, tip: YourRewardTip);
        var well = Kit.Well(frame, "well", 760, 400).PinTop(96);
        Kit.Rays(well, "light", 390).PinCenter(0, 10);
        Kit.Icon(well, "gold", "UI/Icon/Shop/gold3", 320).PinCenter(0, 46).Add<PressMePulse>();
        Kit.Text(well, "sum", 600, 100, 84, Kit.Gold).PinBottom(14).Add<AwardSum>();
        Kit.Node(frame, "waitAdDelay", 0, 0);
        var triple = Kit.Button(frame, "Btn1", Look.Green, 700, 200, tip: CommonTips.TakeThrice, icon: "ad", size: 62).PinBottom(270);
        Kit.Price(triple, "CmNum3", "coin", "AdIcon");
        triple.Add<PressMePulse>();
        // Counted from the frame's bottom, the waiting text takes 28 to 72, this button 80 to 240
        // and the tripling one 270 to 470, so a taller one needs the others moved.
        var single = Kit.Button(frame, "Btn2", Look.Blue, 480, 160, tip: CommonTips.Take, size: 50).PinBottom(80);
        Kit.Price(single, "CmNum", "coin", "NormalIcon");
        single.Add<Opening>();
        Kit.Text(frame, "waitAdTxt", 780, 44, 32, Kit.Pale, tip: AdComingTip).PinBottom(28);
        return window;
    }
}
