namespace Vornic.Weapon;

/// <summary>The skill of a built-in gun that gives the hero a buff as long as he carries the gun.</summary>
public class BuffInlaidSkill(BuffType buff, float value) : BaseInlaidSkill
{
    const float WholeFight = 999999;

    static BuffMgr? Hero => General.mg.CurScene.GetMainPlayerComp()?.m_BuffMgr;

    public override void Init() => Hero?.AddBuff(buff, WholeFight, value);

    public override void Destroy() => Hero?.RemoveBuff(buff);
}
