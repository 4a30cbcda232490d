namespace Vornic.DataMgr;

/// <summary>The tutorial, which points new players at buttons. Its steps form chains, and only one chain runs at a time.</summary>
[AsksForTips(3025, Places = 1)]
public class NewbieGuideMgr : BaseDataMgr<NewbieGuideDTO>
{
    const int MissingStepTip = 3025;

    /// <summary>The first steps of the lessons in which the player buys a level of his gun, draws a skill, and puts a gun in a slot of another.</summary>
    const int GunLesson = 1,
        SkillLesson = 11,
        SlotLesson = 41;

    static NewbieGuide Steps => TemplateHelper.NewbieGuideData;

    /// <summary>The delay before the pointing hand appears. It is replaced if another button starts a step meanwhile.</summary>
    RepeatingDelay? m_Pointing;
    (NewbieGuideButton?, NewbieGuideItem?) m_PointsAt;

    public NewbieGuideMgr() => OnInit();

    public override void OnInit()
    {
        Init("newbieGuide");
        m_Data ??= new();
        bool changed = false;
        foreach (var step in Steps.items)
        {
            if (m_Data.map.TryAdd($"{step.id}", WeaponStateConstVal.NONE))
                changed = true;
            // An interrupted chain doesn't continue at a step with this flag.
            else if (step.quit == 1 && !IsDone(step.id) && IsDone(step.root_id))
            {
                SetDone(step.id);
                m_Data.curId = 0;
                changed = true;
            }
        }
        if (EndChain() || changed)
            SaveData();
    }

    // Ends the present chain if all of its steps are done, so that another one can begin.
    bool EndChain()
    {
        if (Steps.Get(m_Data.curId) is not { } step || Steps.items.Any(other => other.root_id == step.root_id && !IsDone(other.id)))
            return false;
        m_Data.curId = 0;
        return true;
    }

    protected override void Mend(NewbieGuideDTO record)
    {
        if (Steps.Get(record.curId) == null)
            record.curId = 0;
    }

    public int GetCurGuideId() => m_Data.curId;

    bool IsDone(int id) => m_Data.map.GetValueOrDefault($"{id}") == WeaponStateConstVal.EXIST;

    void SetDone(int id) => m_Data.map[$"{id}"] = WeaponStateConstVal.EXIST;

    /// <summary>Called when a button is shown. Starts the first step that can point at it.</summary>
    public void OnStart(NewbieGuideButton nButton)
    {
        if (IsOpenPage(nButton))
            return;
        if (Steps.Get(m_Data.curId) is { } running)
            LeavesOut(running); // the player may have looked at the weapon before the hand appeared
        foreach (var step in StepsFor(nButton).Where(CanFollow))
        {
            if (LeavesOut(step))
                continue;
            m_Data.curId = step.id;
            if (nButton.Param != "")
                nButton.Node.After(.2f, Clock.Game, Events.ChangeScrollView4Guide.Send);
            if (!m_Pointing.IsAlive() || m_PointsAt != (nButton, step)) // if the same button is found again, the delay doesn't restart
            {
                m_Pointing?.Destroy();
                m_PointsAt = (nButton, step);
                m_Pointing = nButton.Node.After(step.delay, Clock.Game, () => DelayAddGameGuide(nButton, step));
            }
            SaveData();
            return;
        }
    }

    // Skips the step's chain if it would lead to weapons that the player already has.
    bool LeavesOut(NewbieGuideItem step)
    {
        if (!HasWeapons(Root(step).condition))
            return false;
        foreach (var other in Steps.items)
            if (other.root_id == step.root_id)
                SetDone(other.id);
        EndChain();
        SaveData();
        return true;
    }

    void DelayAddGameGuide(NewbieGuideButton nButton, NewbieGuideItem nConfig)
    {
        if (LeavesOut(nConfig) || IsOpenPage(nButton) || !StepsFor(nButton).Contains(nConfig) || !CanFollow(nConfig))
        {
            // The player was faster than the hand. A chain that hasn't begun waits until he comes back, and another one may begin here.
            if (m_Data.curId == nConfig.id && nConfig.id == nConfig.root_id)
            {
                m_Data.curId = 0;
                SaveData();
                Events.CheckGameGuide.Send();
            }
            return;
        }
        Events.AddGameGuideUi.Send(nButton.NewbieButton.Node);
        Events.AddGuidePlotUi.Send(nConfig.tips, nConfig.tips_y, false, false);
    }

    public void OnClick(NewbieGuideButton nButton)
    {
        if (!General.mg.gGameCtrl.m_GameGuideMgr.PointsAt(nButton.NewbieButton.Node))
            return; // there is no hand, or it has just come and still lets taps on other buttons through
        Log.Info($"nButton.NewbieButton.transform == null is {!nButton.NewbieButton.IsAlive()}");
        // Always remove the hand, because it blocks all other touches.
        Events.rmGameGuideUi.Send(nButton.NewbieButton.Node);
        Events.RmGuidePlotUi.Send();
        if (StepsFor(nButton).FirstOrDefault() is not { } step)
            return;
        SetDone(step.id);
        var next = Steps.Get(step.post_id);
        bool closing = next is { post_id: 0, onlyText: 1 };
        m_Data.curId = next == null || closing ? 0 : step.id;
        if (closing)
        {
            SetDone(next!.id);
            nButton.Node.After(next.delay, Clock.Game, () => Events.AddGuidePlotUi.Send(next.tips, next.tips_y, true, false));
        }
        SaveData();
        if (next == null)
            return;
        foreach (var button in (nButton.Node.Parent ?? nButton.Node).GetAll<NewbieGuideButton>())
            OnStart(button);
        if (!closing)
            Events.CheckGameGuide.Send(); // the same tap may already have opened the page of the next step
    }

    // ---- which steps can point at a button ----

    // The hand would send the player to the page that he is looking at, and keep him from tapping anything there.
    static bool IsOpenPage(NewbieGuideButton nButton) => nButton.Node.GetAbove<TabGroup>()?.IsSelected(nButton.NewbieButton) == true;

    static NewbieGuideItem Root(NewbieGuideItem step) => Steps.Get(step.root_id) ?? step;

    IEnumerable<NewbieGuideItem> StepsFor(NewbieGuideButton nButton)
    {
        foreach (int id in nButton.NewbieGuideIds)
        {
            if (Steps.Get(id) is not { } step)
                Events.ShowGameTipsByIDAndParam.Send(MissingStepTip, $"{id}");
            else if (MayBegin(step) && FitsButton(step, nButton))
                yield return step;
        }
    }

    bool MayBegin(NewbieGuideItem step) =>
        !IsDone(step.id)
        && (m_Data.curId == 0 || Steps.Get(m_Data.curId) is not { } running || running.root_id == step.root_id || !CanFollow(running))
        && (step.id == step.root_id || step.pre_id != 0 && IsDone(step.pre_id))
        && IsMet(step.condition)
        && IsMet(step.condition1);

    // Whoever has bought on his own may lack the gold for more, and the hand would keep him at a button that does nothing. The lesson waits then, and holds up
    // no other. That about guns is for the first one, and that about slots needs an empty one. Both also wait while the arsenal is going to show a new gun.
    static bool CanFollow(NewbieGuideItem step)
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        bool showsNewGun = !string.IsNullOrEmpty(weapons.EndWeapon);
        return step.root_id switch
        {
            GunLesson => !showsNewGun
                && weapons.GetCurMainWeapon() == Config.Text(ConfigKey.DEFAULT_WEAPON)
                && weapons.CanUpdateWeapon(ItemTypeConstVal.BASE_MAIN_WEAPON),
            SkillLesson => SkillRaise.CanDraw,
            SlotLesson => !showsNewGun && weapons.CanFillSlot,
            _ => true,
        };
    }

    static bool IsMet(float[] condition) => condition.Length < 2 || condition[0] == FilterTypeConstVal.NONE || FilterFactory.m_Instance.Filter(condition);

    static bool FitsButton(NewbieGuideItem step, NewbieGuideButton nButton) =>
        FilterFactory.m_Instance.JudgeNewbieButton(Root(step).condition is { Length: > 0 } condition ? condition : [FilterTypeConstVal.NONE], step, nButton);

    // True if the player already has and has seen the second weapons or pets that the condition asks for. A tap on what he carries would take it off.
    static bool HasWeapons(float[] condition)
    {
        if (condition.Length < 3 || condition[0] != FilterTypeConstVal.WEAPON_UNLOCK || condition[1] == ItemTypeConstVal.BASE_MAIN_WEAPON)
            return false;
        var weapons = SystemMgr.Current.m_WeaponMgr;
        return TemplateHelper
                .ShowOrderGun.GetValueOrDefault((int)condition[1])
                ?.Values.Count(row => weapons.GetWeaponOpenState(row) && weapons.GetWeaponOpenState(row.name) == WeaponStateConstVal.EXIST) >= condition[2];
    }
}
