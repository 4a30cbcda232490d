namespace Vornic;

/// <summary>
/// Distributes drops over the time of a stage: weapon chips, materials and junk piles. Killed monsters may drop some of them earlier.
/// </summary>
public sealed class PassResDropMgr
{
    /// <summary>The shortest and longest time over which the drops of one kind are distributed, in seconds.</summary>
    const float m_MinTime = 50,
        m_MaxTime = 150;
    const float RetrySeconds = 1,
        CarSeconds = 50;
    const int GarbageLeast = 5,
        GarbageMost = 9;
    const float GarbageApart = 5;

    /// <summary>A monster's chance to drop something is the stream's weight divided by this number.</summary>
    const int MonsterChanceDivisor = 20;

    /// <summary>The drops of one kind that are still to come.</summary>
    sealed class Stream(PassResDropMgr owner, Func<bool> drop)
    {
        public int Left,
            Weight = 1;

        public void Begin(float seconds, float? first = null) => Arm(first ?? seconds / Left, seconds / Left);

        // If there is no place for a drop, it is tried again soon, so none is lost.
        void Arm(float wait, float interval) =>
            General.mg.CurScene.After(
                wait,
                () =>
                {
                    if (owner.stopped)
                        return;
                    if (!drop())
                        Arm(RetrySeconds, interval);
                    else if (--Left > 0)
                        Arm(interval, interval);
                }
            );
    }

    readonly Stream chips,
        sources,
        stepChips,
        garbage;
    int[] m_CampSourceParam = [],
        m_WpnStepUpFallParam = [];
    PassItem m_CurPassItem = null!;
    KillMonstersMode? m_OnlyKills;
    bool stopped;

    public PassResDropMgr()
    {
        chips = new(this, () => AddWpnChipDropProp(m_CurPassItem.chipParam[0]));
        sources = new(this, () => AddSourceDropProp(m_CampSourceParam[0]));
        stepChips = new(this, () => AddCampSourceDropProp(m_WpnStepUpFallParam));
        garbage = new(this, AddGargabeProp);
    }

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;
    static PassItem? MainStage => Passes.GetPassItem();
    static PropMgr Props => General.mg.CurScene.GetPropMgr()!;
    static float SomeTime => GameRandom.Range(m_MinTime, m_MaxTime);

    /// <summary>From now on nothing drops by time.</summary>
    public void Stop() => stopped = true;

    // ---- kinds of stages ----

    public void InitNormal(PassItem passItem)
    {
        Begin(passItem);
        PlanSources(passItem.sourceParam, SomeTime);
        PlanStepChips(passItem, SomeTime);
        garbage.Left = passItem.garbageFallTimes;
        if (!Passes.CheckCanDropGarbage(passItem) || garbage.Left <= 0)
            return;
        if (m_OnlyKills != null)
            m_OnlyKills.SetGarbagePropCount(garbage.Left);
        else
            garbage.Begin(GameRandom.Range(GarbageLeast, GarbageMost + 1));
    }

    public void InitBranch(PassItem passItem)
    {
        Begin(passItem);
        PlanSources(passItem.sourceParam, SomeTime);
        PlanStepChips(MainStage, SomeTime);
    }

    public void InitCamp(PassItem passItem) => Begin(passItem);

    public void InitCar(PassItem passItem)
    {
        Begin(passItem);
        if (MainStage?.sourceParam is { Length: 2 } main && passItem.sourceParam.Length == 2)
            PlanSources([main[0], passItem.sourceParam[1]], CarSeconds);
        PlanStepChips(MainStage, CarSeconds, RetrySeconds);
    }

    /// <summary>In a challenge only monsters drop things. The more drops there are, the higher the chance.</summary>
    public void InitChallenge(PassItem passItem)
    {
        Begin(passItem);
        m_CampSourceParam = passItem.sourceParam;
        if (m_CampSourceParam is [_, > 0 and var count])
            sources.Left = sources.Weight = count;
        m_WpnStepUpFallParam = MainStage?.stepUpFallParam ?? [];
        if (m_WpnStepUpFallParam.Length > 0)
            stepChips.Left = stepChips.Weight = passItem.stepUpFallTimes;
    }

    void Begin(PassItem passItem)
    {
        m_CurPassItem = passItem;
        // If the stage's only objective is to kill monsters, the drops depend on its progress instead of on time.
        m_OnlyKills = (General.mg.CurScene as FightScene)?.m_TaskModeMgr.GetAllTaskMode() is [KillMonstersMode kills] ? kills : null;
        if (passItem.chipParam is not [var dropId, > 0 and var count])
            return;
        chips.Left = count;
        if (m_OnlyKills != null)
            m_OnlyKills.SetWpnChipDropCount(dropId, count);
        else
            chips.Begin(SomeTime);
    }

    void PlanSources(int[] plan, float seconds)
    {
        m_CampSourceParam = plan;
        if (plan is not [var dropId, > 0 and var count])
            return;
        sources.Left = count;
        if (m_OnlyKills != null)
            m_OnlyKills.SetSourceDropCount(dropId, count);
        else
            sources.Begin(seconds);
    }

    void PlanStepChips(PassItem? from, float seconds, float? first = null)
    {
        m_WpnStepUpFallParam = from?.stepUpFallParam ?? [];
        if (m_WpnStepUpFallParam.Length == 0 || m_CurPassItem.stepUpFallTimes <= 0)
            return;
        stepChips.Left = m_CurPassItem.stepUpFallTimes;
        if (m_OnlyKills != null)
            m_OnlyKills.SetCampWpnChipResDropCount(m_WpnStepUpFallParam, stepChips.Left);
        else
            stepChips.Begin(seconds, first);
    }

    // ---- drops; they return false if there is no place at the moment ----

    /// <summary>Drops weapon chips.</summary>
    public bool AddWpnChipDropProp(int dropId) => AtFreePlace(place => Props.AddWpnChipPropByPass(place, dropId));

    /// <summary>Drops materials for the camp.</summary>
    public bool AddSourceDropProp(int dropId) => AtFreePlace(place => Props.AddProp(place, dropId, 1));

    /// <summary>Drops coloured chips.</summary>
    public bool AddCampSourceDropProp(int[] dropResInfo) => AtFreePlace(place => Props.AddProp(place, dropResInfo));

    /// <summary>Drops a junk pile, at some distance from those that already lie on the map.</summary>
    public bool AddGargabeProp() =>
        AtFreePlace(
            place =>
            {
                Props.AddGargabe(place);
                Passes.DropGarbage(m_CurPassItem);
            },
            taken: place => General.gameRoot.GetAll<GarbageProp>().Exists(pile => Vector3.Distance(pile.Node.Position, place) < GarbageApart)
        );

    bool AtFreePlace(Action<Vector3> drop, Predicate<Vector3>? taken = null)
    {
        if (((FightScene)General.mg.CurScene).FindFreePlace() is not { } place || taken?.Invoke(place.Position) == true)
            return false;
        drop(place.Position);
        return true;
    }

    // ---- drops of monsters ----

    /// <summary>Lets a killed monster drop something: type 2 may drop materials, type 1 a coloured chip.</summary>
    public void AddPropByMonster(int dropType, Vector3 position)
    {
        var stream =
            dropType == 2 ? sources
            : dropType == 1 ? stepChips
            : null;
        if (stream == null || stream.Weight <= 0 || stream.Weight * 100 / MonsterChanceDivisor < GameRandom.Range(0, 101))
            return;
        if (dropType == 2)
            AddSourcePropByMonster(position);
        else
            AddCampWnpChipPropByMonster(position);
    }

    public void AddSourcePropByMonster(Vector3 position)
    {
        if (Take(sources))
            Props.AddProp(position, m_CampSourceParam[0], 1);
    }

    public void AddCampWnpChipPropByMonster(Vector3 position)
    {
        if (Take(stepChips))
            Props.AddProp(position, m_WpnStepUpFallParam);
    }

    static bool Take(Stream stream)
    {
        if (stream.Left <= 0)
            return false;
        stream.Left--;
        return true;
    }
}
