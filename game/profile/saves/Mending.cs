using System.Reflection;

namespace Vornic.DataMgr;

/// <summary>Helpers to correct saved data that are readable but don't fit, for example from another version of the game.</summary>
static class Mending
{
    static readonly double LatestMoment = DateTimeUtil.GetMills(new(3000, 1, 1));

    /// <summary>
    /// Replaces nulls in non-nullable fields by their initial values and removes nulls from lists and maps. Returns whether there were any.
    /// </summary>
    public static bool FillNulls(object record) => FillNulls(record, new());

    static bool FillNulls(object record, NullabilityInfoContext nullability)
    {
        bool found = false;
        switch (record)
        {
            case string or ValueType:
                return false;
            case IDictionary map:
                foreach (var key in map.Keys.Cast<object>().ToList())
                {
                    if (map[key] is { } value)
                        found |= FillNulls(value, nullability);
                    else
                    {
                        map.Remove(key);
                        found = true;
                    }
                }
                return found;
            case IList list:
                for (int i = list.Count - 1; i >= 0; i--)
                {
                    if (list[i] is { } value)
                        found |= FillNulls(value, nullability);
                    else
                    {
                        list.RemoveAt(i);
                        found = true;
                    }
                }
                return found;
        }
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (field.GetValue(record) is { } value)
                found |= FillNulls(value, nullability);
            else if (nullability.Create(field).ReadState == NullabilityState.NotNull)
            {
                field.SetValue(record, field.GetValue(Activator.CreateInstance(record.GetType())));
                found = true;
            }
        }
        return found;
    }

    /// <summary>Sets an impossible time to the present. Small negative values mean "not set" and are kept.</summary>
    public static void Moment(ref double mills) => Moment(ref mills, DateTimeUtil.Now);

    /// <summary>Sets an impossible day to today.</summary>
    public static void Day(ref double mills) => Moment(ref mills, Calendar.Today);

    static void Moment(ref double mills, double present)
    {
        if (mills < -DateTimeUtil.m_Day_Mills || mills > LatestMoment)
            mills = present;
    }

    public static void Within(ref int value, int least, int most = int.MaxValue) => value = Math.Clamp(value, least, Math.Max(least, most));

    public static bool IsItem(string? name, int itemType) => name != null && TemplateHelper.GetItemDataByName(name)?.showtype == itemType;
}
