/*
 * Takes a pickup from waiting to taken to removed. OnCreate switches the collider off and
 * schedules LoadEffect, whose second call switches it on again. The hero's touch then adds the
 * drop to the player's data, swaps the effects and sets m_IsDeath, which starts the countdown to
 * Remove in OnUpdate.
 */
namespace Vornic;

/// <summary>A pickup that the player keeps after the fight. It stays until it is taken.</summary>
public abstract class ResProp : BaseProp, ISpawner
{
    const float ReadyAfter = .2f;

    public float DelayRemoveTime = 1.5f;
    protected int m_DropCount = 1;
    Node? m_Appear,
        m_Disappear;
    bool m_IsDeath;
    float m_CurTime;

    IEnumerable<string> ISpawner.Spawned => [PathOf("chixu")];

    public abstract string GetItemName();
    protected virtual string EffectName => GetItemName();
    protected virtual bool ShowsCount => true;

    protected virtual int DrawCount() => 1;

    protected override void OnCreate()
    {
        Get<CircleCollider>()!.Enabled = false;
        base.OnCreate();
        // Two calls, .1 s apart, load one effect each, on a clock that ignores pauses.
        Node.Every(ReadyAfter / 2, Clock.Unpaused, LoadEffect, times: 2);
        AdapterName(GetItemName());
        m_DropCount = DrawCount();
        if (ShowsCount && Label is { } label)
            label.Text += $" X {m_DropCount}";
    }

    void LoadEffect()
    {
        if (m_Appear == null)
        {
            m_Appear = Load("chixu");
            return;
        }
        m_Disappear = Load("xiaoshi");
        m_Disappear.Active = false;
        Get<CircleCollider>()!.Enabled = true;

        Node Load(string part) => ResManager.Instance.LoadGameObject(PathOf(part), Node);
    }

    string PathOf(string part) => $"Prefabs/Effect/prop/{EffectName}_{part}";

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The && adds to m_CurTime only after the pickup was taken, so waiting costs nothing of
        // DelayRemoveTime.
        if (m_IsDeath && (m_CurTime += Time.Delta) > DelayRemoveTime)
            Remove();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // m_Disappear is null until the second LoadEffect call, so this also guards the use of
        // both effects below.
        if (m_IsDeath || m_Disappear == null || !IsHeroOrCarrier(other) || HeroOf(other) is not { } player)
            return;
        m_IsDeath = true;
        Get<CircleCollider>()!.Enabled = false;
        m_Appear!.Active = false;
        m_Disappear.Active = true;
        player.m_PlayerData.AddDropRes(GetItemName(), m_DropCount);
        BroadGainProp();
    }
}
