namespace Vornic.Content;

/// <summary>Everything that the rules load by name.</summary>
public static class GameContent
{
    public static void Register() => Templates.AddAll(typeof(GameContent).Assembly);
}
