/*
 * Has a fixed place and shows the exact share, without BossHP's minimum.
 */
namespace Vornic;

public sealed class CrystalTotalHp : CrystalTaskModeHpUi;
