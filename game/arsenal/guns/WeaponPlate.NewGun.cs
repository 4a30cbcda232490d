using static Vornic.Refusal;

namespace Vornic;

// Buying a gun, and the animation in which a new gun takes over the level of the best one.
public sealed partial class WeaponPlate
{
    /// <summary>The number of levels between two flashes while the level is counted up.</summary>
    const int levelUpEffectTime = 8;

    /// <summary>The beam between two guns: its unstretched length, the number of such lengths it grows per second, and the pause after its arrival.</summary>
    const float BeamLength = 567,
        flyTime = 3,
        endTime = .1f;

    /// <summary>Follows the list's cell of the gun that passes its level on.</summary>
    public WeaponUI_Item_Follow m_Giver = null!;

    double m_BoughtAt = double.NegativeInfinity;

    void OnUnlock()
    {
        var price = GunRaise.UnlockPrice(gun!);
        if (!GunRaise.Unlock(gun!))
        {
            Deny();
            return;
        }
        m_BoughtAt = Time.Total;
        FlyPayment(price!.itemId);
        string name = gun!.name;
        List.ShowItems(); // this starts the animation, if there is one
        if (List.IsShowing)
            return;
        List.Change2WeaponPos(name);
        BreakLock();
        Unveil();
    }

    internal void BreakLock()
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.Unlock);
        Celebrate(EffectConstVal.WEAPON_UNLOCK, .5f);
        Tween.PunchRotation(m_Lock, new(0, 0, 22), .7f, swings: 8);
    }

    void Unveil()
    {
        m_Flash.Flash(.9f);
        m_Showcase.Whirl();
        m_Confetti.Play();
    }

    internal void ShowLockOn()
    {
        attackTween?.Stop();
        ShowModel(0);
        Deal4Level(1);
        ShowAttack(Guns.GetWpnShowAtk(gun!.name, 1, 0));
        m_NextAtk.Node.Active = m_Actions.Active = m_detail.Node.Active = false;
        m_ShowLock = m_LevelInheritance.Active = m_Lock.Active = true;
        m_Showcase.Node.Active = false;
    }

    internal void ShowLockOff()
    {
        (m_Lock.Active, m_Showcase.Node.Active) = (false, true);
        ShowModel(GunRaise.Step(gun!));
        Unveil();
    }

    /// <summary>Lights up the gun that passes its level on, and lets a beam grow from it to the new one.</summary>
    internal IEnumerator Receive(Node giver)
    {
        m_Giver.SetFollowNode(giver);
        GiverEffect(EffectConstVal.WEAPON_INHERIT_START);
        yield return Wait.Seconds(.8f);
        var beam = GiverEffect(EffectConstVal.WEAPON_INHERIT_FLY);
        var way = m_Giver.Node.ToLocal(m_EffectPos.Position);
        beam.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)));
        float stretch = new Vector2(way.X, way.Y).Length() / BeamLength;
        Tween.Run(beam, stretch / flyTime, t => beam.LocalScale = new(1, t * stretch, 1)).Easing(Ease.OutCubic);
        for (int i = 0; i < 10; i++)
            Fly("Kit/Icon/star", giver.Position, i * .05f, 70);
        yield return Wait.Seconds(stretch / flyTime);
        Celebrate(EffectConstVal.WEAPON_INHERIT_END, .7f);
        yield return Wait.Seconds(endTime);
    }

    Node GiverEffect(string row) => UiTools.GetEffect(TemplateHelper.EffectData.Get(row)!.path, m_Giver.Node);

    internal IEnumerator CountLevels()
    {
        int goal = Guns.GetWeaponLevel(gun!.name),
            step = GunRaise.Step(gun);
        float tick = MathF.Min(.1f, 3f / Math.Max(1, goal - 1)),
            curShowLv = 1;
        while (curShowLv < goal)
        {
            int before = (int)curShowLv;
            curShowLv = MathF.Min(goal, curShowLv + Time.Delta / tick);
            if ((before - 1) / levelUpEffectTime != ((int)curShowLv - 1) / levelUpEffectTime)
                Celebrate(EffectConstVal.WEAPON_LEVEL_IP, .3f);
            Deal4Level((int)curShowLv);
            ShowAttack(Guns.GetWpnShowAtk(gun.name, (int)curShowLv, step));
            RaiseChime.Ring((int)(RaiseChime.Steps * curShowLv / goal));
            yield return null;
        }
        Celebrate(EffectConstVal.WEAPON_LEVEL_IP, .8f);
    }

    internal void EndShow()
    {
        m_ShowLock = m_LevelInheritance.Active = m_Lock.Active = false;
        m_Actions.Active = m_Showcase.Node.Active = true;
        m_Giver.SetFollowNode(null);
        foreach (var effect in m_Giver.Node.Children)
            effect.Destroy();
        UIFresh();
    }
}
