namespace Vornic.Weapon;

/// <summary>Beside a main gun: runs the skills of the guns built into it, also while that has nothing to fire at.</summary>
public sealed class InlaidSkillMgr : Component
{
    readonly List<BaseInlaidSkill> m_InlaidSkills = [];

    public void Init(string wpnName)
    {
        Destroy();
        GenerateSkill(wpnName);
    }

    /// <summary>Ends the skills; turrets that stand live out their time.</summary>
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

    void GenerateSkill(string wpnName)
    {
        m_InlaidSkills.AddRange(SystemMgr.Current.m_WeaponMgr.GetInlaidWpnList(wpnName).Select(SkillOf).OfType<BaseInlaidSkill>());
        foreach (var skill in m_InlaidSkills)
            skill.Init();
    }

    internal static BaseInlaidSkill? SkillOf(string inlaid) =>
        inlaid switch
        {
            GameConstVal.WAK47 => new Ak47GunInlaidSkill(),
            GameConstVal.WFireGun => new FireGunInlaidSkill(),
            GameConstVal.WLaserX => new LasserXInlaidSkill(),
            GameConstVal.WElecGun => new ElecGunInlaidSkill(),
            GameConstVal.WMG => new MgInlaidSkill(),
            GameConstVal.WScatter => new ScatterInlaidSkill(),
            GameConstVal.WCrossbowGun => new CrossBowInlaidSkill(),
            GameConstVal.WLaser => new LasserInlaidSkill(),
            GameConstVal.WRPG => new RpgInlaidSkill(),
            GameConstVal.WShotGun => new ShotGunInlaidSkill(),
            GameConstVal.WFirecrossbowGun => new FireCrossBowInlaidSkill(),
            GameConstVal.WWeaponBoomcrossbow => new BoomCrossBowInlaidSkill(),
            GameConstVal.WPartriotGun => new PatriotInlaidSkill(),
            GameConstVal.WAwp => new AwpInlaidSkill(),
            GameConstVal.WIcecrossbowGun => new IceCrossBowInlaidSkill(),
            GameConstVal.WElecrossbowGun => new EleCrossBowInlaidSkill(),
            GameConstVal.WBounceGun => new BounceGunInlaidSkill(),
            GameConstVal.WBubbleGun => new BubbleInlaidSkill(),
            GameConstVal.WTornadoGun => new TornadoInlaidSkill(),
            _ => null,
        };
}
