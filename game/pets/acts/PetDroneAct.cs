namespace Vornic;

/// <summary>The whole drone turns to its target, in whatever direction it flies.</summary>
public abstract class PetDroneAct : PetGunAct
{
    public override void StartSkill()
    {
        base.StartSkill();
        m_Pet.m_AutoPath.SetEanbleRotation(false);
    }

    public override void EndSkill()
    {
        base.EndSkill();
        m_Pet.m_AutoPath.SetEanbleRotation(true);
    }
}

public sealed class UAVSkillAct : PetDroneAct;

public sealed class UAV002SkillAct : PetDroneAct;
