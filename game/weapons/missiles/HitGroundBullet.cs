namespace Vornic;

/// <summary>A monster's strike on the ground. It throws the hero back.</summary>
public sealed class HitGroundBullet : MonsterMissile
{
    const float HurtSeconds = .1f,
        CraterSeconds = 2;

    public void Init(Vector3 position, AiBase act)
    {
        AddToBulletRoot(true);
        Node.Position = position;
        Node.Add<DelayDestroyUpByAct>().SetLiveTime(HurtSeconds, act);
        if (BulletEffect?.Copy() is not { } crater)
            return;
        crater.Position = position;
        crater.Add<DelayDestroyUpByAct>().SetLiveTime(CraterSeconds, act);
    }
}
