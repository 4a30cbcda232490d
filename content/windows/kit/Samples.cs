using System.Reflection;

namespace Vornic.Content;

/// <summary>How tools and tests open a window out of turn. What they need to know stands beside its template.</summary>
static class Samples
{
    static Assembly Here => typeof(Samples).Assembly;

    public static bool InFight(string id) =>
        Marked
            .Methods<TemplateAttribute>(Here)
            .Any(t => t.Method.IsDefined(typeof(InFightAttribute)) && t.Mark.Path.Equals(Wndid.gWndInfo[id].ResPath, StringComparison.OrdinalIgnoreCase));

    public static object Argument(string id) =>
        Marked.Methods<SampleAttribute>(Here).FirstOrDefault(sample => sample.Mark.Window == id).Method?.Invoke(null, null) ?? 0;
}

/// <summary>On the template of a window that opens only over a fight.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class InFightAttribute : Attribute;

/// <summary>On a static method that returns what the window is told at its opening. It may first give the profile what the window shows.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class SampleAttribute(string window) : Attribute
{
    public string Window { get; } = window;
}
