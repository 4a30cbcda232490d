/*
 * Selects the kind of objective that task icons and arrow show.
 */
namespace Vornic;

public enum FightTaskUiType
{
    Empty,
    KillApointMonster,
    ArrivePoint,
    ActiveTurret,
    CollectProp,
    ArriveHelicopter,
    CountDownGuardCrystalMode,
    KillMonstersGuardCrystal,
}
