using System.Reflection;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>
/// Opens any window for tools and tests, with sample data. Methods marked with <see cref="SampleAttribute"/>, beside the windows' templates,
/// provide the data.
/// </summary>
static class Samples
{
    static Assembly Here => typeof(Samples).Assembly;

    public static bool InFight(string id) =>
        AttributedMethods
            .Find<TemplateAttribute>(Here)
            .Any(t => t.Method.IsDefined(typeof(InFightAttribute)) && t.Mark.Path.Equals(Wndid.gWndInfo[id].ResPath, StringComparison.OrdinalIgnoreCase));

    /// <summary>The gun that the player carries.</summary>
    public static ItemItem Gun => TemplateHelper.GetItemDataByName(SystemMgr.Current.m_WeaponMgr.GetCurMainWeapon())!;

    static MethodInfo? Of(string id) => AttributedMethods.Find<SampleAttribute>(Here).FirstOrDefault(sample => sample.Mark.Window == id).Method;

    /// <summary>Gives the player what a page of the menu shows. The page itself opens by its button.</summary>
    public static void Prepare(string page) => Of(page)?.Invoke(null, null);

    public static void Show(string id)
    {
        UIManager.Instance.Show(id, (FillsIt(id) ? null : Of(id)?.Invoke(null, null)) ?? 0);
        Fill(id);
    }

    /// <summary>Fills an open window, if its sample does that.</summary>
    public static void Fill(string id)
    {
        if (FillsIt(id))
            Of(id)!.Invoke(null, [UIManager.Instance.GetPanelCompent(id)]);
    }

    static bool FillsIt(string id) => Of(id)?.GetParameters().Length == 1;
}

/// <summary>Marks the template of a window that can only be opened during a fight.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class InFightAttribute : Attribute;

/// <summary>
/// Marks a static method with sample data for a window. It returns the argument for opening the window, or takes the open window and fills it.
/// It may also change the player's profile, so that the window has something to show.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class SampleAttribute(string window) : Attribute
{
    public string Window { get; } = window;
}
