namespace Vornic.Weapon;

/// <summary>Runs the skills of the guns built into a main gun. They also work while that gun has no target.</summary>
public sealed class InlaidSkillMgr : Component
{
    readonly List<BaseInlaidSkill> m_InlaidSkills = [];

    public void Init(string wpnName)
    {
        Destroy();
        GenerateSkill(wpnName);
    }

    /// <summary>Ends the skills of the built-in guns. Turrets that already exist stay until their time is over.</summary>
    public void Destroy()
    {
        foreach (var skill in m_InlaidSkills)
            skill.Destroy();
        m_InlaidSkills.Clear();
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt <= 0)
            return;
        foreach (var skill in m_InlaidSkills)
            skill.Update(dt);
    }

    /// <summary>New skills of the guns that are built into a gun.</summary>
    public static IEnumerable<BaseInlaidSkill> SkillsOf(string wpnName) =>
        SystemMgr.Current.m_WeaponMgr.GetInlaidWpnList(wpnName).Select(name => MainGun.Find(name)?.MakeInlaidSkill()).OfType<BaseInlaidSkill>();

    void GenerateSkill(string wpnName)
    {
        m_InlaidSkills.AddRange(SkillsOf(wpnName));
        foreach (var skill in m_InlaidSkills)
            skill.Init();
    }
}
