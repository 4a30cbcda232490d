namespace Vornic;

/// <summary>A grate with fire below it. It burns monsters on it at regular intervals.</summary>
public abstract class FirePitfall : Pitfall
{
    Particles? m_FireEffect;
    float m_DtTimeMin;
    bool burns = true;

    protected override WeaponBulletId Id => WeaponBulletId.Office_bonfire;
    protected override double[] Damage => Gadget.Damages.Office_bonfire;

    protected override void OnCreate()
    {
        base.OnCreate();
        m_DtTimeMin = TemplateHelper.GetItemDataByName(GameConstVal.WOfficeBonfire)!.dtime;
        Gadget.WhenBuilt(Node, () => Gadget.Switch(m_FireEffect = Gadget.AddEffect(EffectConfig.JiGuan_huoyan_1, Trap), burns));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (burns)
            Pulse(m_DtTimeMin);
    }

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        AddHittedEnemyEffect(monster);
    }

    protected void Burn(bool on)
    {
        GetCollider2D().Enabled = burns = on;
        Gadget.Switch(m_FireEffect, on);
    }
}

/// <summary>A fire grate that burns during the whole stage.</summary>
public sealed class AiFirePitfallBullet : FirePitfall;

/// <summary>A fire grate that burns while its pad has switched it on.</summary>
public sealed class CtrlEleFirePitfallBullet : FirePitfall, ICtrlElementNode
{
    public void SetEleOpen() => Burn(true);

    public void SetEleClose() => Burn(false);

    public void SyncStartEleState(CElement.EleState eleState) => Burn(eleState == CElement.EleState.Open);
}
