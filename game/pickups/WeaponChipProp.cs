/*
 * Gives weapon chips to the main player once and then plays out a short timeline. In AutoGain mode
 * OnUpdate adds the chips at once, reports them after a delay and finally removes the pickup. In
 * TriggerGain mode it waits until OnTriggerEnter adds the chips and switches the mode to AutoGain,
 * so both ways end in the same timeline.
 */
namespace Vornic;

/// <summary>Weapon chips. They are either collected by themselves or have to be walked over.</summary>
public sealed class WeaponChipProp : BaseProp, ISpawner
{
    public enum ChipGainType
    {
        None,
        AutoGain,
        TriggerGain,
    }

    public ChipGainType m_ChipGainType = ChipGainType.AutoGain;

    /// <summary>The chips are counted after the first two times and removed after all three.</summary>
    public float m_StartTime = .3f,
        m_Time = .5f,
        m_Wait = .5f;
    public GameWeapon m_ChipName = GameWeapon.weaponChip;
    public int m_DropCount = 1;
    Node? m_Appear;
    Player? m_Player;
    float m_CurTime;
    bool m_HasAddChip,
        reported;

    IEnumerable<string> ISpawner.Spawned =>
        [EffectConfig.EffectPath[EffectConfig.WpnChipAppearAutoGain], EffectConfig.EffectPath[EffectConfig.WpnChipAppearTriggerGain]];

    /// <summary>Makes this pickup hold a number of chips that the hero has to walk over.</summary>
    public void SetChipGainTypeTrigger(int dropCount)
    {
        if (Label is { } label)
            label.Text += $" X {dropCount}";
        // Call this before the first update, because Appear then picks the effect and the place by
        // the mode.
        m_ChipGainType = ChipGainType.TriggerGain;
        m_DropCount = dropCount;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AdapterName(GameConstVal.WWeaponChip);
    }

    protected override void OnStart()
    {
        // Without the fight panel no player is looked up and the pickup goes away.
        if (UIManager.Instance.CheckPanelExit(Wndid.FightPanel))
            m_Player = General.mg.CurScene.GetMainPlayerComp();
        else
            Remove();
    }

    protected override void OnUpdate()
    {
        // m_HasAddChip keeps the effect from being loaded again once the chips are given.
        if (m_Appear == null && !m_HasAddChip)
            Appear();
        base.OnUpdate();
        if (m_ChipGainType != ChipGainType.AutoGain)
            return;
        AddChips();
        m_CurTime += Time.Delta;
        // With the defaults the gain is reported at .8 s and the pickup removed after 1.3 s.
        if (m_CurTime < m_StartTime + m_Time)
            return;
        if (!reported)
        {
            reported = true;
            BroadGainProp();
            Events.WpnChipCountChanged.Send();
            m_Appear?.Destroy();
        }
        if (m_CurTime > m_StartTime + m_Time + m_Wait)
            Remove();
    }

    void Appear()
    {
        bool flies = m_ChipGainType == ChipGainType.AutoGain;
        m_Appear = ResManager.Instance.LoadGameObject(
            EffectConfig.EffectPath[flies ? EffectConfig.WpnChipAppearAutoGain : EffectConfig.WpnChipAppearTriggerGain]
        );
        if (flies)
        {
            HideLabel();
            if (Camera.Main is { } camera)
            {
                // Converts the place in the scene to the matching place in the UI, by way of the
                // screen position.
                var screen = camera.WorldToScreen(Node.Position);
                Node.Position = UiTools.ScreenToUiWorld(new(screen.X, screen.Y));
            }
        }
        m_Appear.SetParent(Node, keepWorldTransform: false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_ChipGainType != ChipGainType.TriggerGain || !IsHeroOrCarrier(other))
            return;
        ResManager.Instance.LoadGameObject(EffectConfig.EffectPath[EffectConfig.WpnChipDisappearTriggerGain]).Position = Node.Position;
        // From here OnUpdate runs the timeline. m_CurTime stood still while waiting, so it counts
        // from this touch, and further touches fail the mode test above.
        m_ChipGainType = ChipGainType.AutoGain;
        m_Appear?.Destroy();
        AddChips();
        HideLabel();
    }

    void AddChips()
    {
        // OnUpdate calls this every frame, so the flag is what limits the gain to one.
        if (m_HasAddChip)
            return;
        m_HasAddChip = true;
        m_Player?.m_PlayerData.AddDropRes($"{m_ChipName}", m_DropCount);
    }

    void HideLabel()
    {
        if (m_NameMesh != null)
            m_NameMesh.Active = false;
    }
}
