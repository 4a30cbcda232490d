/*
 * Carries progress, accounts and messages as plain public fields, with no logic of its own.
 */
namespace Vornic;

/// <summary>The whole progress in one object, as a server would save it. The game has no server yet.</summary>
public class RemoteSaveDTO
{
    public string? token;
    public int index;
    public double saveTime,
        receiveTime;
    /// <summary>
    /// Differs from 0, the id that a new AccountDTO starts with.
    /// </summary>
    public int accountId = -1;
    public AttrDTO? attr;
    public CampDropDTO? campDrop;
    public MiscDTO? misc;
    public NewbieGuideDTO? newbieGuide;
    public NpcDTO? npc;
    public NPCBhvrDTO? npcBhvr;
    public PassDTO? pass;
    /// <summary>
    /// Has the shape of QuestMgr's data, keyed by the quest kind as text: "3" for login.
    /// </summary>
    public Dictionary<string, QuestDTO>? questMap;
    public SkillDTO? skill;
    public WeaponDTO? weapon;
    public CampGuidDTO? campGuid;
}

public class AccountDTO
{
    public int productId = 101;
    public string? platformUni,
        platformType;
    public List<RoleDTO> roles = [];
    public int id;
}

public class RoleDTO
{
    public int accountId;
    public string? other;
}

public class RequestDTO
{
    public string? key,
        content;
}

public class ResponceDTO
{
    public int code;
    public string? key;
}

public class ResponceDTO<T> : ResponceDTO
{
    /// <summary>
    /// T is unconstrained, so for a value type such as int, absent data reads as 0, not null.
    /// </summary>
    public T? data;
}

public class PlatformResponceDTO
{
    public int status;
    public string? id,
        token,
        msg;
}
