namespace Vornic;

/// <summary>A stage's round mark: won, current or ahead, with horns where a boss waits.</summary>
public sealed class StageMark : View
{
    public Text num = null!;

    public void Show(PassItem? stage, int current)
    {
        if (stage == null)
            return;
        Node.Get<Image>()!.Sprite = Sprites.Find($"Menu/Mark/{State(stage.id, stage.bossLevel, current)}");
        num.Content = $"{Number(stage.id)}";
    }

    /// <summary>0 won, 1 current, 2 ahead; 3 more for a boss.</summary>
    public static int State(int id, int bossLevel, int current) =>
        (
            id < current ? 0
            : id == current ? 1
            : 2
        ) + (bossLevel > 0 ? 3 : 0);

    /// <summary>A stage's number as the player knows it, whatever its line.</summary>
    public static int Number(int id) => id % Config.Int(ConfigKey.INIT_PASS_ID);
}
