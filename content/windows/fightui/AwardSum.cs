namespace Vornic.Content;

/// <summary>Counts the text on its node up to the gold of the fight.</summary>
public sealed class AwardSum : Component
{
    const float Seconds = .6f;

    protected override void OnStart()
    {
        double gold = FightResultManager.instance.AwardGold;
        Tween.Run(Node, Seconds, t => Get<Text>()!.Content = "+" + UiTools.FormateMoneyUP(gold * t));
    }
}
