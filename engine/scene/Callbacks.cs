/*
 * Finds by reflection which callbacks a component's type overrides and caches the result per type,
 * so that Component.Attach can store it and CallOnStart can test a flag before calling.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic.Engine;

/// <summary>Flags for those callbacks of <see cref="Component"/> that the engine calls only if the component's type overrides them.</summary>
[Flags]
enum Callbacks
{
    None = 0,
    /// <summary>
    /// Each name from here on needs a method in Component called "On" plus that name, or the lookup
    /// below fails on null.
    /// </summary>
    Start = 1,
    Update = 2,
    LateUpdate = 4,
    TriggerEnter = 8,
    TriggerStay = 16,
    TriggerExit = 32,
    CollisionEnter = 64,
    Visible = 128,
    Hidden = 256,
    Focus = 512,
    Quit = 1024,
}

[OutlivesHost]
static class CallbacksExtensions
{
    static readonly ConcurrentDictionary<Type, Callbacks> overriddenByType = new();

    extension(Callbacks)
    {
        public static Callbacks OverriddenBy(Type type) =>
            overriddenByType.GetOrAdd(
                type,
                static t =>
                {
                    var found = Callbacks.None;
                    // Overriding OnStart and OnUpdate gives 1 | 2 = 3. Overrides inherited from a
                    // class between count too, as their declaring type isn't Component.
                    foreach (var one in Enum.GetValues<Callbacks>())
                        if (
                            one != Callbacks.None
                            && t.GetMethod("On" + one, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component)
                        )
                            found |= one;
                    return found;
                }
            );
    }
}
