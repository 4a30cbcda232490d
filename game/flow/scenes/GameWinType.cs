/*
 * The values count up from 1, so a default of 0 matches none of them.
 */
namespace Vornic;

public enum GameWinType
{
    KillAllMonster = 1,
    KillAppointMonster,
    KeepLive,
    KillAppointWave,
    ActiveProps,
}
