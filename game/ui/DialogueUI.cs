using System.Globalization;

namespace Vornic;

/// <summary>
/// Shows a conversation; a tap shows the next line. The window's argument is the conversation's id as text. An action to follow the last line is set
/// right after opening.
/// </summary>
public sealed class DialogueUI : BaseUi
{
    const string BlankColor = "#7A7979FF";

    public Node ShowNode = null!;
    public Button BgBtn = null!;
    public Image person1 = null!,
        person2 = null!,
        nextIcon = null!,
        endIcon = null!; // in its place on the last line, which waits for a tap, too
    public Text tip = null!;

    public Action? m_Action;
    DialogueItem m_Dialogue = null!;
    int m_Index;

    [Kept]
    public void SetAciton(Action action) => m_Action = action;

    public override void Init(object? arg)
    {
        GameLogger.Log($"对话id = {arg}");
        ShowNode.Active = false;
        m_Index = 0;
        if (Find(arg as string) is not { } row)
        {
            Node.After(0, Clock.Unpaused, TouchClose);
            return;
        }
        m_Dialogue = row;
        Node.After(
            row.startDelay,
            Clock.Unpaused,
            () =>
            {
                ShowNode.Active = true;
                UIFresh();
                BgBtn.AddClickListener(UIFresh);
                BgBtn.IgnoresSwipes = true; // the player may still be steering
                IgnoreFirstTouches(); // or the first line is gone before it is read
            }
        );
    }

    static DialogueItem? Find(string? text)
    {
        if (
            !int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int id) || TemplateHelper.DialogueConfig.Get(id) is not { } row
        )
        {
            GameLogger.LogError($"对话id非法 = {text}");
            return null;
        }
        int lines = row.dialogues.Length;
        if ((row.person1.Length == 0 || row.person1.Length == lines) && (row.person2.Length == 0 || row.person2.Length == lines))
            return row;
        GameLogger.LogError($"对话id = {text}配置数组的长度不一");
        return null;
    }

    void UIFresh()
    {
        int i = m_Index++;
        if (i >= m_Dialogue.dialogues.Length)
        {
            BgBtn.ClearClickListeners();
            Node.After(
                m_Dialogue.actionDelay,
                Clock.Unpaused,
                () =>
                {
                    TouchClose();
                    m_Action?.Invoke();
                }
            );
            return;
        }
        int speaker = m_Dialogue.speakPerson.ElementAtOrDefault(i);
        ShowPerson(person1, m_Dialogue.person1, i, dimmed: speaker == 2);
        ShowPerson(person2, m_Dialogue.person2, i, dimmed: speaker == 1);
        endIcon.Node.Active = i == m_Dialogue.dialogues.Length - 1;
        nextIcon.Node.Active = !endIcon.Node.Active;
        tip.Content = TemplateHelper.GetTipsInCurLanguage(m_Dialogue.dialogues[i]);
    }

    static void ShowPerson(Image portrait, string[] pictures, int i, bool dimmed)
    {
        string picture = pictures.ElementAtOrDefault(i) ?? "";
        portrait.Node.Active = picture != "";
        if (picture == "")
            return;
        AssetHelper.SetSpriteByName(portrait, HeroPicture.Worn(picture));
        portrait.SetColor(ColorUtil.GetColor(dimmed ? BlankColor : ColorUtil.m_DeaultColor));
    }
}
