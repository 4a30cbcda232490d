namespace Vornic;

/// <summary>What the guns laid into a main gun do for the hero as long as he carries it.</summary>
public class InlaidSkillMgr : Component
{
    readonly List<BaseInlaidSkill> m_InlaidSkills = [];
    bool m_HasInit;

    public virtual void Init(string wpnName)
    {
        Destroy();
        GenerateSkill(wpnName);
        m_HasInit = true;
    }

    void GenerateSkill(string wpnName)
    {
        foreach (string inlaid in General.mg.gSystemMgr.m_WeaponMgr.GetInlaidWpnList(wpnName))
            if (Create(inlaid) is { } skill) m_InlaidSkills.Add(skill);
        foreach (var skill in m_InlaidSkills) skill.Init();
    }

    static BaseInlaidSkill? Create(string inlaidWpnName) => null;

    public virtual void Destroy()
    {
        if (!m_HasInit) return;
        m_HasInit = false;
        foreach (var skill in m_InlaidSkills) skill.Destroy();
        m_InlaidSkills.Clear();
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt > 0) foreach (var skill in m_InlaidSkills) skill.Update(dt);
    }
}

public abstract class BaseInlaidSkill
{
    public abstract void Init();
    public abstract void Destroy();
    public abstract void Update(float dtTime);
}
