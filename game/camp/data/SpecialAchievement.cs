namespace Vornic;

/// <summary>The tasks that do more than pay their reward. A hundredth of the number is the kind of their chain.</summary>
public enum SpecialAchievement
{
    ACHIEVEMENT_CLOTH = 1001,
    ACHIEVEMENT_SLIDER = 1101,
    ACHIEVEMENT_MOVIE = 1102,
    ACHIEVEMENT_ROBORTARM = 1103,
}
