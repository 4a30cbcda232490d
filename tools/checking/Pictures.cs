namespace Vornic.Tools;

/// <summary>
/// Checks whether a picture can be painted completely. One painter may serve a whole pattern of names ("UI/Icon/Weapon/*"), so a name can have a
/// painter and still be wrong: the painter then throws an exception, or uses a model that doesn't exist.
/// </summary>
static class Pictures
{
    static readonly Dictionary<string, bool> known = new(StringComparer.OrdinalIgnoreCase);

    public static bool CanBePainted(string name)
    {
        if (!known.TryGetValue(name, out bool whole))
            known[name] = whole = Paint(name);
        return whole;
    }

    static bool Paint(string name)
    {
        try
        {
            return Sprites.Exists(name) && Sprites.Find(name)!.ModelNames.TrueForAll(Models.Exists);
        }
        catch (NullReferenceException) when (TemplateHelper.PassData == null)
        {
            return true; // the picture shows values of the tables, which aren't loaded here
        }
        catch (Exception)
        {
            return false;
        }
    }
}
