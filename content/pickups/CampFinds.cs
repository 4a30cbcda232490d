/*
 * Registers a template per camp item, each a take-home pickup from Pickups.Find that is then told
 * which item it is.
 */
using static Vornic.FightNpcPlayer;

namespace Vornic.Content;

/// <summary>Materials and photographs for the camp. In Drop.csv each is called "Camp_" and its item's name.</summary>
static class CampFinds
{
    [Registers]
    static void Register()
    {
        // Both ends are included, so the enum's order decides what is registered.
        for (var find = FightDropNPC.bread; find <= FightDropNPC.medicalKits; find++)
            Add<CampResProp>(find, (prop, item) => prop.m_Npc = item);
        for (var find = FightDropNPC.photo1; find <= FightDropNPC.photo6; find++)
            Add<CampPhotoProp>(find, (prop, item) => prop.m_ResProp = item);
    }

    /// <summary>
    /// The builder captures this parameter; a captured loop variable would have moved on before a
    /// later call.
    /// </summary>
    static void Add<T>(FightDropNPC item, Action<T, FightDropNPC> set)
        where T : ResProp, new() =>
        Templates.Register(
            $"Prefabs/Prop/Camp_{item}",
            () =>
            {
                var root = Pickups.Find(GameProp.DropRes, out T prop);
                set(prop, item);
                return root;
            }
        );
}
