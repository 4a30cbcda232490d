/*
 * Follows a node and fills as BossHP does: .5 shows as .535.
 */
namespace Vornic;

public sealed class CrystalHpUi : BossHP;
