using static Vornic.Refusal;

namespace Vornic;

// A gun is bought or won, and takes over the level of the best one.
public sealed partial class WeaponPlate
{
    /// <summary>While the levels are counted up, it flashes after every so many.</summary>
    const int levelUpEffectTime = 8;
    const float BeamSeconds = .6f,
        BeamLength = 567;

    /// <summary>Stands over the gun in the list that passes its level on.</summary>
    public WeaponUI_Item_Follow m_Giver = null!;

    void OnUnlock()
    {
        var price = GunRaise.UnlockPrice(gun!);
        if (!GunRaise.Unlock(gun!))
        {
            Deny();
            return;
        }
        Spend(price!.itemId);
        string name = gun!.name;
        List.ShowItems(); // plays the show where there is one
        if (List.IsShowing)
            return;
        List.Change2WeaponPos(name);
        Unveil();
    }

    void Unveil()
    {
        AudioManager.Instance.PlayOneShot("unlock");
        Celebrate(EffectConstVal.WEAPON_UNLOCK, .9f);
        m_Showcase.Whirl();
        m_Confetti.Play();
    }

    internal void ShowLockOn()
    {
        climbing?.Stop();
        Hang(0);
        Deal4Level(1);
        Write(Guns.GetWpnShowAtk(gun!.name, 1, 0));
        m_NextAtk.Node.Active = m_Actions.Active = m_detail.Node.Active = false;
        m_ShowLock = m_LevelInheritance.Active = true;
    }

    internal void ShowLockOff()
    {
        Hang(GunRaise.Step(gun!));
        Unveil();
    }

    /// <summary>The gun that passes its level on lights up, and a beam with sparks reaches over from it.</summary>
    internal IEnumerator Receive(Node giver)
    {
        m_Giver.SetFollowNode(giver);
        GiverEffect(EffectConstVal.WEAPON_INHERIT_START);
        yield return Wait.Seconds(.3f);
        var beam = GiverEffect(EffectConstVal.WEAPON_INHERIT_FLY);
        var way = m_Giver.Node.ToLocal(m_EffectPos.Position);
        beam.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)));
        Tween.Run(beam, BeamSeconds, t => beam.LocalScale = new(1, t * new Vector2(way.X, way.Y).Length() / BeamLength, 1)).Easing(Ease.OutCubic);
        for (int i = 0; i < 10; i++)
            Fly("Kit/Icon/star", giver.Position, i * .05f, 70);
        yield return Wait.Seconds(BeamSeconds);
        Celebrate(EffectConstVal.WEAPON_INHERIT_END, .7f);
    }

    Node GiverEffect(string row) => UiTools.GetEffect(TemplateHelper.EffectData.Get(row)!.path, m_Giver.Node);

    internal IEnumerator CountLevels()
    {
        int goal = Guns.GetWeaponLevel(gun!.name),
            step = GunRaise.Step(gun);
        float each = MathF.Min(.1f, 3f / Math.Max(1, goal - 1)),
            at = 1;
        while (at < goal)
        {
            int before = (int)at;
            at = MathF.Min(goal, at + Time.Delta / each);
            if ((before - 1) / levelUpEffectTime != ((int)at - 1) / levelUpEffectTime)
                Celebrate(EffectConstVal.WEAPON_LEVEL_IP, .3f);
            Deal4Level((int)at);
            Write(Guns.GetWpnShowAtk(gun.name, (int)at, step));
            AudioManager.Instance.PlayPitched("upgrade", .8f + .8f * at / goal, .6f);
            yield return null;
        }
        Celebrate(EffectConstVal.WEAPON_LEVEL_IP, .8f);
        yield return Wait.Seconds(.3f);
    }

    internal void EndShow()
    {
        m_ShowLock = m_LevelInheritance.Active = false;
        m_Actions.Active = true;
        m_Giver.SetFollowNode(null);
        foreach (var effect in m_Giver.Node.Children)
            effect.Destroy();
        UIFresh();
    }
}
