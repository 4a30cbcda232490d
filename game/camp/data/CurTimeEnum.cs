namespace Vornic;

/// <summary>The halves of a day in the camp.</summary>
public enum CurTimeEnum
{
    None,
    DayTime,
    Night,
}
