namespace Vornic;

/// <summary>A pet that stays beside the hero and shoots. Such pets are small or fly, so they avoid nobody.</summary>
public abstract class GunPet : BasePet
{
    /// <summary>The animator of the gun, if the gun moves with each shot.</summary>
    public Animator? m_GunAnimator;

    public override void Init(Node playerGo, int guid)
    {
        base.Init(playerGo, guid);
        m_AutoPath.SetAutoInfoTypeOne();
    }

    public void PlayFireAnim() => m_GunAnimator?.Play(GameConstVal.Fire);
}

public sealed class BeetlePet : GunPet
{
    public override string ItemName => GameConstVal.WBeetle;
}

public sealed class DogPet : GunPet
{
    public override string ItemName => GameConstVal.WDog;
}

public sealed class UAVPet : GunPet
{
    public override string ItemName => GameConstVal.WUAV;
    protected override bool RestartsClips => true;
}

public sealed class UAV002Pet : GunPet
{
    public override string ItemName => GameConstVal.WUAV002;
    protected override bool RestartsClips => true;
}

public sealed class DeadthPet : BasePet
{
    public override string ItemName => GameConstVal.WDeadthWalker;
}

public sealed class ManiacPet : BasePet
{
    public override string ItemName => GameConstVal.WManiac;
}

public sealed class NinJaPet : BasePet
{
    public override string ItemName => GameConstVal.WNinja;
}

/// <summary>The robot, which appears where the hero stands.</summary>
public sealed class Robot001Pet : BasePet
{
    public override string ItemName => GameConstVal.WRobot;
    protected override bool RestartsClips => true;

    protected override void Appear()
    {
        Node.Position = m_Player.Node.Position;
        ResManager.Instance.LoadGameObject(EffectConfig.EffectPath[EffectConfig.Robot_Appear]).Position = Node.Position;
        ChangeToPursueState();
    }
}
