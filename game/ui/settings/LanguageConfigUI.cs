/*
 * Builds one cell per language from the configured list and marks the current one. A tap on a cell
 * closes the window, stores the new language and then sends the events that make the rest of the
 * interface follow. GameConfigUI reads the same list to name the current language.
 */
namespace Vornic;

/// <summary>The choice of languages, each shown by its own name.</summary>
public sealed class LanguageConfigUI : BaseUi
{
    public Button BtnC = null!;
    public ListCells<LanguageConfigUI_BtnLanguage> BtnLanguage = null!;

    readonly List<LanguageConfigUI_BtnLanguage> m_list = [];

    /// <summary>
    /// The list holds three texts per language, of which the first two are used. An incomplete
    /// group at the end is dropped, so 7 texts give 2 languages.
    /// </summary>
    internal static IEnumerable<(string Name, string Code)> Languages =>
        Config.Texts(ConfigKey.LANGUAGE_LIST).Chunk(3).Where(l => l.Length == 3).Select(l => (l[0], l[1]));

    protected override void InitOnceInfo() => BtnC.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        foreach (var (name, code) in Languages)
        {
            var cell = BtnLanguage.Add();
            cell.Init(code, name, this);
            m_list.Add(cell);
        }
    }

    public override void ChangeLanguage()
    {
        base.ChangeLanguage();
        foreach (var cell in m_list)
            cell.UIFresh();
    }
}

public sealed class LanguageConfigUI_BtnLanguage : UIView
{
    public Image active = null!;
    public Text Ontxt = null!;

    string m_Language = "";
    LanguageConfigUI m_Parent = null!;

    internal void Init(string language, string showTxt, LanguageConfigUI parent)
    {
        (m_Language, m_Parent, Ontxt.Content) = (language, parent, showTxt);
        Node.Get<Button>()!.AddClickListener(OnChangeLanguage);
    }

    internal void UIFresh()
    {
        active.Node.Active = m_Language == TemplateHelper.Language;
        // The font follows the cell's own language, not the current one, as the name is written in
        // that language.
        Ontxt.FontLanguage = AssetHelper.GetFont(m_Language);
    }

    void OnChangeLanguage()
    {
        m_Parent.TouchClose();
        if (m_Language == TemplateHelper.Language)
            return;
        // Set before the events are sent, so that listeners find the new choice.
        SystemMgr.Current.m_MiscMgr.Language = m_Language;
        Events.Language.Send();
        Events.UIFresh.Send();
    }
}
