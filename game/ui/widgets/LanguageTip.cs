namespace Vornic;

/// <summary>Gives the text on its node the words of a row of the tips table, in the player's language.</summary>
public sealed class LanguageTip : Component
{
    public int TipId;
}
