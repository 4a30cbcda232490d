using Vornic.Weapon;

namespace Vornic.Tools;

/// <summary>
/// What building a template shows: the widgets that its views lack, names that it asks for in vain, a window that the table of windows
/// doesn't have. The texts that it shows, and the items from which its guns take their speed, are left to be looked up in the tables.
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
            faults.AddRange(Templates.FaultsOf(path));
            foreach (var part in root.GetAll<Component>(hidden: true))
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

    // Names that a part looks up only when it is used. A slip in one would be silence, or a thing that isn't seen.
    static (Kind Kind, string Name)[] NamesIn(Component part) =>
        part switch
        {
            SkillAct act => [(Kind.Sound, act.Cry)],
            Content.SoundAndShake thud => [(Kind.Sound, thud.Sound)],
            Content.Cue cue => [(Kind.Sound, cue.Sound)],
            Content.Stamp stamp => [(Kind.Sound, stamp.Sound)],
            Particles particles => [(Kind.Recipe, particles.Effect)],
            Image image => [(Kind.Picture, image.Sprite?.Name ?? "")],
            SpriteView view => [(Kind.Picture, view.Sprite?.Name ?? "")],
            Model figure => [(Kind.Model, figure.Shape)],
            Animator animator => [(Kind.Clips, animator.Clips)],
            Gun gun => [(Kind.Bullet, gun.BulletName)],
            BaseBullet shot => [(Kind.PooledEffect, shot.HittedEffectName), (Kind.PooledEffect, shot.HittedWallEffectName)],
            _ => [],
        };
}
