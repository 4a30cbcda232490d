/*
 * Numbers a quest's states, with UNFINISH at 0, an int's default.
 */
namespace Vornic;

public static class QuestStateConstVal
{
    public const int UNFINISH = 0;
    public const int CAN_RECEIVE = 1;
    public const int RECEIVED = 2;
}
