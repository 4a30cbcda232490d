using Vornic.Weapon;

namespace Vornic.Tools;

/// <summary>
/// The errors found by building a template: missing widgets, references to things that don't exist, a window without a row in Wndid.
/// Texts and items are only collected here, and are looked up in the tables later.
/// </summary>
sealed record TemplateBuild(IReadOnlyList<string> Faults, IReadOnlyList<(string Widget, int Id)> Texts, IReadOnlyList<string> Items)
{
    static readonly HashSet<string> windows = new(Wndid.gWndInfo.Values.Select(window => window.ResPath), StringComparer.OrdinalIgnoreCase);

    public static TemplateBuild Of(string path)
    {
        List<string> faults = [];
        List<(string, int)> texts = [];
        List<string> items = [];
        try
        {
            var root = Templates.Find(path)!;
            faults.AddRange(Templates.ErrorsOf(path));
            foreach (var part in PartsOf(root, []))
            {
                if (part is LanguageTip tip)
                    texts.Add((part.Node.Name, tip.TipId));
                if (part is MultilingualText text)
                    texts.Add((part.Node.Name, text.TextId));
                if (part is SecondSupportGun turret)
                    items.Add(turret.ItemName);
                if (part is CampSoldierGun soldier)
                    items.Add(soldier.ItemName);
                faults.AddRange(
                    NamesIn(part).Where(asked => asked.Name != "" && !asked.Kind.Knows(asked.Name)).Select(asked => asked.Kind.Missing(asked.Name))
                );
            }
            if (root.Get<BaseUi>() != null && !windows.Contains(path))
                faults.Add("this window has no row in Wndid");
        }
        catch (Exception e)
        {
            faults.Add(e.Message);
        }
        return new([.. faults.Select(fault => $"{path}: {fault}")], texts, items);
    }

    // The components of a node, and those of the effects and bullets that they hold outside of the template's tree, to be copied later.
    static IEnumerable<Component> PartsOf(Node root, HashSet<Node> seen) =>
        seen.Add(root)
            ? root.GetAll<Component>(includeInactive: true)
                .SelectMany(part =>
                    part.GetType()
                        .GetFields()
                        .Select(field => field.GetValue(part))
                        .OfType<Node>()
                        .Where(held => held.Parent == null)
                        .SelectMany(held => PartsOf(held, seen))
                        .Prepend(part)
                )
            : [];

    // Names that a component looks up only when it uses them. With a wrong one a sound or picture would be missing without an error.
    static (Kind Kind, string Name)[] NamesIn(Component part) =>
        part switch
        {
            SkillAct act => [(Kind.Sound, act.Cry)],
            Content.SoundAndShake thud => [(Kind.Sound, thud.Sound)],
            Content.PositionalSound effect => [(Kind.Sound, effect.Sound)],
            Content.Stamp stamp => [(Kind.Sound, stamp.Sound)],
            Particles particles => [(Kind.Recipe, particles.EffectName)],
            Image image => [(Kind.Picture, image.Sprite?.Name ?? "")],
            SpriteView view => [(Kind.Picture, view.Sprite?.Name ?? "")],
            Model figure => [(Kind.Model, figure.ModelName)],
            Animator animator => [(Kind.Clips, animator.ClipSetName)],
            Gun gun => [(Kind.Bullet, gun.BulletName)],
            BaseBullet shot => [(Kind.PooledEffect, shot.HittedEffectName), (Kind.PooledEffect, shot.HittedWallEffectName)],
            _ => [],
        };
}
