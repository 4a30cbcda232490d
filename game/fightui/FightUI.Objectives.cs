namespace Vornic;

// The current objective with its countdown and progress, the icons of all objectives, and the arrow at the edge of the screen.
[AsksForTips(5371, Places = 1)]
public sealed partial class FightUI
{
    const string m_ArrowName = "Arrow",
        NewTip = "changePlayTips";
    const float IconWidth = 120,
        IconHeight = 50,
        FullRow = 7;
    const int BossTip = 5371;
    const float Rounding = .001f; // avoids that a health of 0.6 is shown as 61 %

    // The angle at which the arrow's way around the edge of the screen begins. It depends on the rotation of the map.
    const float EdgeOffset = 180 + 27.5f;

    /// <summary>The colours of a completed objective and of one that isn't complete.</summary>
    static readonly (uint Color, float Alpha) m_TaskIconLightColor = (0x67feb2, 1),
        m_TaskIconGrayColor = (0, .49f);

    public Node ArrorNode = null!,
        ArrowBg = null!,
        RotateNode = null!,
        ArrowPointBg = null!,
        RotateNodePoint = null!,
        TaskIconNode = null!;
    public Text Distance = null!,
        DistancePoint = null!;
    public Node RightTop = null!,
        LeftTop = null!,
        LeftBottom = null!,
        RightBottom = null!;
    public Node monster = null!,
        capture = null!,
        battery = null!,
        property = null!,
        copter = null!;
    public Node monster1 = null!,
        capture1 = null!,
        battery1 = null!,
        property1 = null!,
        copter1 = null!;

    readonly Dictionary<int, Node> m_TaskIconImages = [];
    int m_LastTaskIconIndex = -1;

    void HearObjectives()
    {
        Hear(Events.FightUiProgress, FightProgress);
        Hear(Events.ChallengeBossHp, ChallengeBossHpProgress);
        Hear(Events.FightUiTopTips, FightTopTips);
        Hear(Events.FightUiModeCountDownTips, FightModeTopTips);
        Hear(Events.PointArrowAngle, PointArrowAngleChange);
        Hear(Events.CreateTaskIcon, CreateTaskIcon);
        Hear(Events.TaskIconLight, TaskIconLight);
    }

    void FightTopTips(string tips, bool skipAnim)
    {
        bool changed = wavetxt.Content != tips;
        wavetxt.Content = tips;
        ShowTask();
        if (!skipAnim && changed)
            wavetxt.Get<Animator>()?.Play(NewTip);
    }

    // Hides the whole box if it is empty. Between two objectives there is no text, and before the first one there may only be a countdown.
    void ShowTask()
    {
        wavetxt.Node.Active = wavetxt.Content != "";
        task.Active = wavetxt.Node.Active || countdown.Active || progress_bg.Active;
    }

    void FightModeTopTips(string name, string time)
    {
        countdown.Active = time != "";
        (countdownname.Content, countdowntime.Content) = (name, time);
        ShowTask();
    }

    void FightProgress(float part)
    {
        progress_bg.Active = part >= 0;
        content.FillAmount = part;
        ShowTask();
    }

    void ChallengeBossHpProgress(float part)
    {
        ChallengeBoss_Progress_bg.Active = part >= 0;
        if (part < 0)
            return;
        TaskIconNode.Active = false;
        BossHpContent.FillAmount = part;
        FightTopTips(TemplateHelper.GetTipsInCurLanguage(BossTip, (int)MathF.Ceiling(part * 100 - Rounding)), true);
    }

    // ---- icons of the objectives ----

    void CreateTaskIcon(int index, FightTaskUiType kind)
    {
        var template = kind switch
        {
            FightTaskUiType.KillApointMonster => monster1,
            FightTaskUiType.ArrivePoint => capture1,
            FightTaskUiType.ActiveTurret => battery1,
            FightTaskUiType.CollectProp => property1,
            FightTaskUiType.ArriveHelicopter => copter1,
            _ => null,
        };
        if (template == null)
            return;
        var icon = template.Copy(TaskIconNode);
        icon.Active = true;
        Paint(icon, m_TaskIconGrayColor);
        m_TaskIconImages[index] = icon;
        TaskIconNode.Area!.Size = new(IconWidth * m_TaskIconImages.Count, IconHeight);
        m_LastTaskIconIndex = index;
    }

    static void Paint(Node icon, (uint, float) look)
    {
        foreach (var image in new[] { icon.Get<Image>(), icon.Find(m_ArrowName)?.Get<Image>() })
            if (image != null)
                (image.Color, image.Alpha) = look;
    }

    void TaskIconLight(int index, FightTaskUiType kind)
    {
        TaskIconNode.Active = kind != FightTaskUiType.Empty && m_TaskIconImages.Count > 0 && !ChallengeBoss_Progress_bg.Active;
        if (kind != FightTaskUiType.Empty && m_TaskIconImages.TryGetValue(index, out var icon))
            Paint(icon, m_TaskIconLightColor);
    }

    // Hides the arrow after the last icon, and scales a long row down.
    void FitTaskIcons()
    {
        if (m_LastTaskIconIndex >= 1 && m_TaskIconImages.TryGetValue(m_LastTaskIconIndex, out var last) && last.Find(m_ArrowName) is { } arrow)
            arrow.Active = false;
        if (m_LastTaskIconIndex >= FullRow)
            TaskIconNode.LocalScale = new((FullRow - 1) / m_LastTaskIconIndex);
    }

    // ---- arrow to the target ----

    /// <summary>Points the arrow to the target. The angle is in degrees from the y axis; below 0 the arrow is hidden.</summary>
    void PointArrowAngleChange(float angle, string distance, FightTaskUiType kind)
    {
        ArrorNode.Active = angle >= 0;
        if (angle < 0)
            return;
        float turn = (angle + EdgeOffset) % 360;
        var at =
            turn < 180
                ? Vector3.Lerp(RightBottom.Position, RightTop.Position, turn / 180)
                : Vector3.Lerp(LeftTop.Position, LeftBottom.Position, (turn - 180) / 180);
        bool plain = kind is FightTaskUiType.Empty or FightTaskUiType.KillMonstersGuardCrystal;
        (ArrowBg.Active, ArrowPointBg.Active) = (plain, !plain);
        (plain ? ArrowBg : ArrowPointBg).Position = at;
        (plain ? RotateNode : RotateNodePoint).LocalAngles = new(0, 0, turn);
        (plain ? Distance : DistancePoint).Content = distance;
        monster.Active = kind == FightTaskUiType.KillApointMonster;
        capture.Active = kind == FightTaskUiType.ArrivePoint;
        battery.Active = kind == FightTaskUiType.ActiveTurret;
        property.Active = kind == FightTaskUiType.CollectProp;
        copter.Active = kind == FightTaskUiType.ArriveHelicopter;
    }
}
