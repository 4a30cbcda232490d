/*
 * Registers content kind by kind in a fixed sequence; some calls get the assembly that holds this
 * class, and the others take no argument.
 */
namespace Vornic.Content;

/// <summary>Everything that the rules load by name.</summary>
public static class GameContent
{
    public static void Register()
    {
        var here = typeof(GameContent).Assembly;
        Templates.AddAll(here);
        Hits.Register();
        Pickups.Register();
        WindowEffects.Register();
        Sprites.AddAll(here);
        Models.AddAll(here);
        CarriedInMenu.Register();
        ClipSet.RegisterAll(here);
        Recipe.AddAll(here);
        Floor.AddAll(here);
        Sounds.AddAll(here);
    }
}
