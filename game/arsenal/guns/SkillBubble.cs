namespace Vornic;

/// <summary>Explains a gun's skill next to its icon. The next touch closes it.</summary>
[AsksForTips(5317, Places = 1)]
public abstract class SkillBubble : BaseUi
{
    const int FromQualityTip = 5317;
    const string NotYet = "#898989FF",
        Passed = "#80808078";

    public Node m_Point = null!;
    public Text m_title = null!,
        m_desc1 = null!;

    public void Init(Vector3 at, ItemItem gun)
    {
        PointAt(m_Point, at);
        Describe(gun, GunRaise.Step(gun));
    }

    protected abstract void Describe(ItemItem gun, int quality);

    /// <summary>
    /// Lets the bubble's arrow point at a place. The bubble stays on screen and away from the top bar: it is below places in the upper half, and
    /// above others.
    /// </summary>
    public static void PointAt(Node point, Vector3 at)
    {
        point.Position = at;
        if (point.Find("m_Content") is not { Area: { } box } || point.Find("m_Arrow") is not { } arrow || point.Parent?.Area is not { } screen)
            return;
        var place = point.Area!.Offset;
        float room = (screen.ActualSize.X - box.ActualSize.X) / 2 - 16,
            side = place.Y > 0 ? -1 : 1;
        box.Offset = new(Math.Clamp(place.X, -room, room) - place.X, side * MathF.Abs(box.Offset.Y));
        arrow.Area!.Offset = new(0, side * MathF.Abs(arrow.Area.Offset.Y));
        arrow.LocalAngles = new(0, 0, side > 0 ? 0 : 180);
    }

    /// <summary>Fills a line that describes the skill from a certain quality on.</summary>
    protected static void InitShowDesState(Text text, string words, int holds, int quality, bool last)
    {
        bool next = quality < holds && (last || quality == holds - 1);
        text.Content =
            words
            + (
                next
                    ? $"<color=red>{TemplateHelper.GetTipsInCurLanguage(FromQualityTip, TemplateHelper.GetTipsInCurLanguage(GameConstVal.QualityName[holds]))}</color>"
                    : ""
            );
        // Only the line for the present quality has an outline; grey text is easier to read without one.
        text.OutlineWidth = quality == holds || last && quality > holds ? 3 : 0;
        text.SetColor(
            ColorUtil.GetColor(
                quality < holds ? NotYet
                : quality == holds || last ? Config.Texts(ConfigKey.QUALITYTIPS_COLOR)[holds]
                : Passed
            )
        );
    }

    protected override void OnUpdate()
    {
        if (Input.Touches.Count > 0 && Input.Touches[0].Phase == TouchPhase.Began)
            TouchClose();
    }
}

/// <summary>Describes the first skill at each quality that improves it.</summary>
public sealed class WpnNormalSkillBubble : SkillBubble
{
    public Text m_desc2 = null!,
        m_desc3 = null!,
        m_desc4 = null!;

    protected override void Describe(ItemItem gun, int quality)
    {
        m_title.Content = TemplateHelper.GetTipsInCurLanguage(gun.skillTitle1);
        string words = TemplateHelper.GetTipsInCurLanguage(gun.skillDec1);
        Text[] lines = [m_desc1, m_desc2, m_desc3, m_desc4];
        for (int i = 1; i <= lines.Length; i++)
            InitShowDesState(lines[i - 1], WeaponSkillConfig.GetNormalSkillStrShowVal(words, gun.name, i), i, quality, last: i == lines.Length && quality >= i);
    }
}

/// <summary>Describes the second skill, which only guns of the highest quality have.</summary>
public sealed class WpnSuperSkillBubble : SkillBubble
{
    const int Highest = 5;

    protected override void Describe(ItemItem gun, int quality)
    {
        m_title.Content = TemplateHelper.GetTipsInCurLanguage(gun.skillTitle2);
        InitShowDesState(
            m_desc1,
            WeaponSkillConfig.GetSuperSkillStrShowVal(TemplateHelper.GetTipsInCurLanguage(gun.skillDec2), gun.name, Highest),
            Highest,
            quality,
            last: true
        );
    }
}
