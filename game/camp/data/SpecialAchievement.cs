namespace Vornic;

/// <summary>Ids of achievements that do more than pay their reward. The id divided by 100 is the kind of the chain that they belong to.</summary>
public enum SpecialAchievement
{
    ACHIEVEMENT_CLOTH = 1001,
    ACHIEVEMENT_SLIDER = 1101,
    ACHIEVEMENT_MOVIE = 1102,
    ACHIEVEMENT_ROBORTARM = 1103,
}
