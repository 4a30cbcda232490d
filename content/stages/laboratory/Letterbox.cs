namespace Vornic.Content;

/// <summary>
/// Shows the fight like a film from when its node is shown: the display fades out, black bars appear, and what the fight has left in the street is
/// out of the picture or falls asleep. At the end of the last objective, the title follows, while the winner gets what lies about without a sight of it.
/// </summary>
public sealed class Letterbox : Component
{
    const string Prefab = "Prefabs/UI/Letterbox";
    const float Bar = 150,
        Seconds = .8f,
        TitleSeconds = 3;

    /// <summary>The index of the stage's last objective.</summary>
    public int Last;

    readonly List<WidgetGroup> faded = [];
    readonly List<Node> pickups = [],
        shots = [];

    /// <summary>Those who stay on their feet.</summary>
    readonly List<Animator> standing = [];
    readonly ClearPicture picture = new();
    Node? screen;
    bool titled;

    [Template(Prefab)]
    static Node Build()
    {
        var screen = new Node(nameof(Letterbox));
        screen.Add<WidgetArea>().FillParent();
        Kit.Image(screen, "over", "Kit/Flat", 1080, 0).FillWidth().SetPivot(.5f, 1).PinTop(0).Get<Image>()!.Color = 0;
        Kit.Image(screen, "under", "Kit/Flat", 1080, 0).FillWidth().SetPivot(.5f, 0).PinBottom(0).Get<Image>()!.Color = 0;
        var title = Kit.Node(screen, "title", 980, 260).PinCenter(0, -420);
        title.Add<WidgetGroup>().Alpha = 0;
        Logo.Letters(title);
        return screen;
    }

    protected override void OnStart()
    {
        var ui = UIManager.Instance;
        foreach (string name in (string[])[Wndid.FightPanel, Wndid.FightPlotUI])
            if (ui.GetPanelCompent(name) is { } window)
                faded.Add(window.Node.Add<WidgetGroup>(group => group.TakesTouches = false));
        shots.AddRange(ClearPicture.Shots); // the fight is paused, so the last ones of both sides would hang in the air
        General.mg.CurScene.GetWaveMgr()!.Stop(); // do this first, because some waves come when the monsters before them are gone
        foreach (var monster in General.roleLayer.GetAll<Monster>().Where(static monster => monster.Enabled))
            LieDown(monster);
        pickups.AddRange(((FightScene)General.mg.CurScene).Pickups); // and tied-up people
        StandAtEase();
        foreach (var text in pickups.Append(General.gameRoot).SelectMany(node => node.GetAll<WorldText>()))
            text.Text = ""; // names, which shall not return, and the last damage numbers
        Hide(pickups);
        Hide(shots);
        foreach (var model in General.roleLayer.GetAll<Model>())
            model.SetShaderValue(GameConstVal.Shader_BlinkSpeed, 0); // a hero who was just hit, or a pet about to leave, would blink until the film is over
        screen = ResManager.Instance.LoadGameObject(Prefab);
        screen.SetParent(ui.m_UiCanvasTsf, keepWorldTransform: false);
        screen.Index = 0; // behind the dialogue
        Tween.Run(
            screen,
            Seconds,
            t =>
            {
                faded.ForEach(group => group.Alpha = 1 - t);
                SetBars(t);
            }
        );
        Events.TaskModeEnd.Listen(ShowTitle);
    }

    static void Hide(List<Node> nodes)
    {
        nodes.RemoveAll(node => !node.IsAlive() || !node.Active);
        nodes.ForEach(node => node.Active = false);
    }

    // The steam of the cure is enough for those around the hero. They fall over although the fight is paused.
    static void LieDown(Monster monster)
    {
        if (!monster.m_InDeath)
        {
            if (monster is Monster3004 peddler)
                peddler.Drop(); // the only one who carries what is looked for
            monster.DeadthSimple(ingoreBroad: true);
            monster.SkinePlayerAnim.Play(GameConstVal.Death);
        }
        monster.ForgetUnshownDamage(); // or it would fly up when the film is over
        monster.SkinePlayerAnim.Speed = GameRandom.Cosmetic.Range(.6f, 1); // set this last, because a death resets it
    }

    // The pause has stopped the hero and his pets in the middle of a step.
    void StandAtEase()
    {
        var aim = General.mg.CurScene.GetMainPlayerComp()!.m_Fight;
        if (!aim.HasCarrier())
        {
            aim.PlayAnim(GameConstVal.Idle, GameConstVal.Idle);
            standing.Add(General.mg.CurScene.GetMainPlayer()!.Find("ModelNode/hero")!.Get<Animator>()!);
        }
        foreach (var pet in General.roleLayer.GetAll<BasePet>())
        {
            pet.ChangeToPursueState(); // or it would slide through the rest of its strike when the film is over
            pet.PlayAnim(GameConstVal.Idle);
            standing.Add(pet.Node.GetBelow<Animator>()!);
        }
        foreach (var freed in General.bulletLayer.GetAll<FightNpcPlayer>())
        {
            freed.PlayAnim(GameConstVal.Idle);
            standing.Add(freed.Node.GetBelow<Animator>()!);
        }
    }

    void SetBars(float part)
    {
        foreach (string name in (ReadOnlySpan<string>)["over", "under"])
        {
            var bar = screen!.Find(name)!.Area!;
            bar.Size = bar.Size with { Y = Bar * part };
        }
    }

    // Both are gone when the victory is shown.
    void ShowTitle(int index)
    {
        if (index != Last)
            return;
        titled = true;
        BringBack(pickups);
        var title = screen!.Find("title")!.Get<WidgetGroup>()!;
        Tween.Run(screen, TitleSeconds, t => title.Alpha = Math.Clamp(MathF.Min(t, 1 - t) * 6, 0, 1)).Easing(Ease.Linear);
        Tween.Run(screen, Seconds, t => SetBars(1 - t)).Delay(TitleSeconds - Seconds);
    }

    protected override void OnLateUpdate()
    {
        if (!titled)
        {
            // Each flight of the camera is a new pause, which stops them and the music.
            standing.ForEach(static figure => figure.Speed = 1);
            AudioManager.Instance.GetMusicSource().Resume();
            picture.ClearShots(); // also flames and lightning at the hero's muzzle
            return;
        }
        // In each frame, because junk piles are searched, and throw out new pickups.
        foreach (var look in ((FightScene)General.mg.CurScene).Pickups.SelectMany(prop => prop.GetAll<Renderer>()))
            look.Enabled = false;
    }

    static void BringBack(List<Node> nodes)
    {
        foreach (var node in nodes.Where(node => node.IsAlive()))
            node.Active = true;
        nodes.Clear();
    }

    protected override void OnDestroy()
    {
        BringBack(pickups);
        BringBack(shots);
        picture.Restore();
        Events.TaskModeEnd.Forget(ShowTitle);
        screen?.Destroy();
        faded.ForEach(group => group.Destroy());
    }
}
