using System.Reflection;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>How tools and tests open a window out of turn. What they need to know stands beside its template.</summary>
static class Samples
{
    static Assembly Here => typeof(Samples).Assembly;

    public static bool InFight(string id) =>
        AttributedMethods
            .Find<TemplateAttribute>(Here)
            .Any(t => t.Method.IsDefined(typeof(InFightAttribute)) && t.Mark.Path.Equals(Wndid.gWndInfo[id].ResPath, StringComparison.OrdinalIgnoreCase));

    /// <summary>The one that the player carries.</summary>
    public static ItemItem Gun => TemplateHelper.GetItemDataByName(SystemMgr.Current.m_WeaponMgr.GetCurMainWeapon())!;

    public static void Show(string id)
    {
        var sample = AttributedMethods.Find<SampleAttribute>(Here).FirstOrDefault(sample => sample.Mark.Window == id).Method;
        bool fillsIt = sample?.GetParameters().Length == 1;
        UIManager.Instance.Show(id, (fillsIt ? null : sample?.Invoke(null, null)) ?? 0);
        if (fillsIt)
            sample!.Invoke(null, [UIManager.Instance.GetPanelCompent(id)]);
    }
}

/// <summary>On the template of a window that opens only over a fight.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class InFightAttribute : Attribute;

/// <summary>
/// On a static method that returns what the window is told at its opening, or that takes the open window and fills it.
/// It may first give the profile what the window shows.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class SampleAttribute(string window) : Attribute
{
    public string Window { get; } = window;
}
