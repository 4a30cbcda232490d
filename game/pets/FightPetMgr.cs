namespace Vornic;

/// <summary>The hero's pets in one fight: his own, and one that he has for a limited time.</summary>
public sealed class FightPetMgr(Player player)
{
    const float ArrivalSeconds = .1f,
        BlinkSeconds = 3;
    const int MostInHardStage = 6;

    readonly List<Node> m_AllPet = [];
    Node? m_FirstPetGo,
        m_SecondPetGo;
    string m_SecondPetName = GameConstVal.EmepyStr;
    float m_SecondPetTime,
        m_SecondPetDuration;
    int m_Guid = GameConstVal.PetStartGuid;

    static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;
    static List<ItemItem> Pets => TemplateHelper.ItemTypeMapData.GetValueOrDefault(ItemTypeConstVal.PET) ?? [];

    public static string PathOf(string petName) => "Prefabs/Pet/" + petName;

    /// <summary>The pets with which the hero begins a stage.</summary>
    public static IEnumerable<string> NamesIn(PassItem stage)
    {
        string current = Weapons.GetCurPet() ?? "";
        return (PassType)stage.passType switch
        {
            PassType.HardPass => Best(current).Select(row => row.name),
            PassType.CampPass => Owned.Select(row => row.name),
            PassType.Challenge when PassMgr.IsLastChallenge(stage.id) => Owned.Select(row => row.name),
            _ => [current],
        };
    }

    static IEnumerable<ItemItem> Owned => Pets.Where(Weapons.GetWeaponOpenState);

    // The chosen pet comes first.
    static IEnumerable<ItemItem> Best(string current) =>
        Owned
            .OrderByDescending(row => row.name == current)
            .ThenByDescending(row => row.qualevel)
            .ThenByDescending(row => Weapons.GetWeaponLevel(row.name))
            .ThenByDescending(row => row.id)
            .Take(MostInHardStage);

    /// <summary>Whether the hero has bought the present additional pet in the shop. He can't pick up others until its time is over.</summary>
    public bool IsBought { get; set; }

    [Kept]
    public Node? GetCurPet() => m_FirstPetGo;

    public Node? GetSecondCurPet() => m_SecondPetGo;

    // ---- the hero's own pets ----

    public void ChangePet(string? petName)
    {
        if (string.IsNullOrEmpty(petName))
            return;
        player.Node.After(ArrivalSeconds, Clock.Unpaused, () => m_FirstPetGo = Spawn(petName));
    }

    /// <summary>Creates all pets that the player owns, one per frame.</summary>
    public void GenerateAllPet()
    {
        int frames = 1;
        foreach (var row in Pets)
            if (GenerateCampPet(row, frames))
                frames++;
    }

    /// <summary>Creates the chosen pet and the best of the others.</summary>
    public void GenerateTopSixPet(string curPet)
    {
        int frames = 0;
        foreach (var row in Best(curPet))
            GenerateCampPet(row, frames++);
    }

    /// <summary>Creates a pet after this many frames if the player owns it.</summary>
    public bool GenerateCampPet(ItemItem row, int frames)
    {
        if (!Weapons.GetWeaponOpenState(row))
            return false;
        player.Node.Add<DelayFrameCallBack>().SetAction(() => m_AllPet.Add(Spawn(row.name)), frames, ignoreSceneTimeScale: true);
        return true;
    }

    // ---- a pet for a limited time ----

    /// <summary>Replaces the additional pet. If it is the same kind, it stays for the longer of both times.</summary>
    public void ChangeSecondPet(string petName, float keepTime)
    {
        if (petName == m_SecondPetName)
            keepTime = MathF.Max(keepTime, m_SecondPetDuration - m_SecondPetTime);
        else
        {
            ResetSecondPet();
            (m_SecondPetGo, m_SecondPetName) = (Spawn(petName), petName);
        }
        (m_SecondPetTime, m_SecondPetDuration) = (0, keepTime);
        (m_SecondPetGo!.Get<BlinkTools>() ?? m_SecondPetGo.Add<BlinkTools>()).SetStartTime(keepTime - BlinkSeconds);
    }

    public void ResetSecondPet()
    {
        m_SecondPetGo?.Destroy();
        (m_SecondPetGo, m_SecondPetName, IsBought) = (null, GameConstVal.EmepyStr, false);
    }

    public void Update(float dt)
    {
        if (m_SecondPetGo != null && (m_SecondPetTime += dt) >= m_SecondPetDuration)
            ResetSecondPet();
    }

    // ---- all pets ----

    Node Spawn(string petName)
    {
        var pet = ResManager.Instance.LoadGameObject(PathOf(petName), General.roleLayer);
        pet.Get<BasePet>()!.Init(player.Node, ++m_Guid);
        return pet;
    }

    /// <summary>Moves pets to the hero when they can't walk to the place where a portal has taken him.</summary>
    public void FetchStranded()
    {
        foreach (var pet in m_AllPet.Append(m_FirstPetGo).Append(m_SecondPetGo))
            if (pet.IsAlive() && !NavGrid.AreConnected(NavGrid.NearestWalkable(pet.Position.AsVector2()), player.Node.Position.AsVector2()))
                pet.Get<BasePet>()!.ChangeToFlashState();
    }

    public void Destroy()
    {
        m_FirstPetGo?.Destroy();
        ResetSecondPet();
        foreach (var pet in m_AllPet)
            pet.Destroy();
        m_AllPet.Clear();
    }
}
