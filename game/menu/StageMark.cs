namespace Vornic;

/// <summary>The round icon of a stage: won, current or still to come, with horns for a boss.</summary>
public sealed class StageMark : UIView
{
    public Text num = null!;

    public void Show(PassItem? stage, int current)
    {
        if (stage == null)
            return;
        Node.Get<Image>()!.Sprite = Sprites.Find($"Menu/Mark/{State(stage.id, stage.bossLevel, current)}");
        num.Content = $"{Number(stage.id)}";
    }

    /// <summary>The icon's number: 0 for won, 1 for current, 2 for still to come; plus 3 for a boss.</summary>
    public static int State(int id, int bossLevel, int current) =>
        (
            id < current ? 0
            : id == current ? 1
            : 2
        ) + (bossLevel > 0 ? 3 : 0);

    /// <summary>The number of a stage that players see. It is the same for normal and hard.</summary>
    public static int Number(int id) => id % Config.Int(ConfigKey.INIT_PASS_ID);
}
