/*
 * Numbers the quest kinds; as text, these numbers key the saved progress.
 */
namespace Vornic.DataMgr;

/// <summary>Kinds of quests.</summary>
public static class QuestConst
{
    [Kept]
    public const int TYPE_ACHIEVE = 1,
        TYPE_DAY = 2;

    public const int TYPE_LOGIN = 3,
        TYPE_LEVEL_DETAIL = 4;
}
