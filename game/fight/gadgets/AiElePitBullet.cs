namespace Vornic;

/// <summary>A live wire in a puddle. It hurts and slows monsters and the hero.</summary>
public sealed class AiElePitBullet : Pitfall
{
    /// <summary>How many seconds the live wire slows whoever steps in. At 0 it doesn't hurt the hero either.</summary>
    public float BuffTime = 1;
    public float BuffVal = -.5f;
    float m_DtTimeMin;

    protected override WeaponBulletId Id => WeaponBulletId.Office_electrom;
    protected override double[] Damage => Gadget.Damages.Office__electrom;

    protected override void OnCreate()
    {
        base.OnCreate();
        m_DtTimeMin = TemplateHelper.GetItemDataByName(GameConstVal.WOfficeEleTrom)!.dtime;
        Gadget.WhenBuilt(Node, () => Gadget.AddEffect(EffectConfig.JiGuan_Electromagnetic, Trap));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Pulse(m_DtTimeMin);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        if (BuffTime > 0 && other.Tag == GameConstVal.DamageRangeTag && other.Node.GetAbove<Player>() is { } hero && hero.OnHitted(1))
            hero.m_BuffMgr.AddBuff(BuffType.MoveSpeed, BuffTime, BuffVal);
    }

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        AddHittedEnemyEffect(monster);
        if (BuffTime > 0)
            monster.AddBuff(AiBuffType.MoveSpeed, BuffTime, BuffVal, 0);
    }
}
