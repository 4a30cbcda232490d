namespace Vornic;

public class SkillDTO
{
    public Dictionary<string, SkillItemDTO> itemMap = [];

    /// <summary>The number of bought skill upgrades. It determines the price of the next one.</summary>
    public int times;
    public bool isRemoveHpTimes;
}

public class SkillItemDTO
{
    public string id = "";
    public int level,
        state,
        step;

    public SkillItemDTO() { }

    public SkillItemDTO(string id, int level, int state = WeaponStateConstVal.NONE)
    {
        this.id = id;
        this.level = level;
        this.state = state;
    }
}
