namespace Vornic.Tools;

/// <summary>
/// Whether a picture can be painted whole. One painter may serve all names of a pattern ("UI/Icon/Weapon/*"), so that somebody paints
/// a name doesn't mean that he knows it: he throws at a wrong one, or asks for a model that isn't there.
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
            return Sprites.Exists(name) && Sprites.Find(name)!.ModelsUsed().TrueForAll(Models.Exists);
        }
        catch (NullReferenceException) when (TemplateHelper.PassData == null)
        {
            return true; // it shows what the tables say, and no game has loaded them
        }
        catch (Exception)
        {
            return false;
        }
    }
}
