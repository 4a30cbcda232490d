/*
 * Declares a window type that adds nothing of its own to BaseUi.
 */
namespace Vornic;

public class LevelDetail : BaseUi { }
