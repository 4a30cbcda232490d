/*
 * Checks that the templates, pictures and sounds named by tables and code can be found. Assets
 * hands table columns to Names with a Kind, whose pattern turns a cell into a full path. It then
 * calls methods for what no single cell shows, such as paths completed with a quality or number,
 * references inside templates, and strings in the compiled assembly. Slips are gathered in a list,
 * so one missing file doesn't hide the next.
 */
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Vornic.Data;

namespace Vornic.Tools;

// Checks the templates, pictures and sounds that tables and code refer to.
public sealed partial class ContentCheck
{
    /// <summary>
    /// The order counts: static fields are set from top to bottom, and face is built from picture.
    /// </summary>
    static readonly Kind template = Kind.Template,
        picture = Kind.Picture,
        sound = Kind.Sound,
        face = picture.In("UI/Icon/Camp/face_{0}");

    void Assets()
    {
        var items = Table<Item>().items;
        Names(items, row => row.image_grow, picture);
        // Skins use the same columns for other things: image_time holds a whole path instead of a
        // name in the fight atlas, openBoxImg a role template and closeBoxImg a figure in the main
        // menu. So the general checks leave them out, and they get their own further down.
        var skins = OfType(ItemTypeConstVal.SKIN).ToList();
        Names(items.Except(skins), row => row.image_time, picture.In(ResPathDef.FightUIAtlas + "/{0}"));
        Names(items.Except(skins), row => row.openBoxImg, picture);
        Names(items.Except(skins), row => row.closeBoxImg, picture);
        Names(items, row => row.skillIcon, picture);
        Names(items, row => row.skillIcon2, picture);
        Names(items, row => row.propEffect, template);
        var damages = Table<GunsPass_data>().items.FirstOrDefault();
        // The label of a pickup is found by this name, and so is the damage of a turret, vehicle or gadget in each stage.
        Names(
            OfType(ItemTypeConstVal.DROP_ASSIST).Where(row => !Enum.IsDefined((FightNpcPlayer.FightDropNPC)row.id)),
            row => row.name,
            new("value of GameProp, and no column of GunsPass_data.csv, called", name => Enum.TryParse<GameProp>(name, out _) || damages?.Column(name) != null)
        );
        Names(items.Where(row => SpecialItemIdConstVal.CHIPS.Contains(row.id)), row => row.name, template.In(Pickups + "{0}Prop"));
        var guns = OfType(ItemTypeConstVal.BASE_MAIN_WEAPON).ToList();
        var seconds = OfType(ItemTypeConstVal.SUB_WEAPON).ToList();
        Names(guns.Concat(seconds), row => row.image_grow, picture.In("{0}_s"));
        // One name leads to several templates: a gun called X needs X and X_s, a second weapon X
        // and X_1.
        Names(guns.Concat(seconds), row => row.name, template.In("Prefabs/Weapon/{0}"));
        Names(guns, row => row.name, template.In("Prefabs/Weapon/{0}_s"));
        Names(seconds, row => row.name, template.In("Prefabs/Weapon/{0}_1"));
        Names(seconds, row => row.image_time, picture.In(ResPathDef.FightUIAtlas + "/{0}_s"));
        Names(skins, row => row.image_time, picture);
        Names(skins, row => row.openBoxImg, template.In("Prefabs/Role/{0}"));
        // Skins are compared with the children of Hero in the real menu template, so that template
        // and its MenuHero have to exist before this check can go on.
        var inMenu = Templates.Find(Wndid.gWndInfo[Wndid.MainPanel].ResPath)!.GetBelow<MenuHero>(includeInactive: true)!.Node;
        Names(skins, row => row.closeBoxImg, new("figure in the main menu called", name => inMenu.Find("Hero/" + name) != null));
        foreach (bool raised in new[] { false, true })
            Names(OfType(TemplateHelper.Arms), row => MenuHero.ModelOf(row, raised), template, "row.name");

        Names(Table<Pass>().items, row => row.scene, template.In("Scenes/{0}"));
        Names(Table<Pass>().items, row => row.scene, template.In("Prefabs/MapData/{0}_BornNode"));
        Names(Table<Pass>().items, row => row.scene, template.In("Prefabs/MapData/MapBorder/{0}_border"));
        Names(Table<Pass>().items, row => row.collider, template);
        Names(Table<Pass>().items, row => row.mainUIeffect, template);
        Names(Table<Pass>().items, row => row.mainUIbg, picture);
        // The level picture is numbered by the digits in the background's path, so renaming
        // mainUIbg can also change which level picture is needed.
        Names(Table<Pass>().items, row => Digits(row.mainUIbg), picture.In(ResPathDef.RESOURCE_LEVEL_DETAIL_ICON));
        Names(Table<Data.Monster>().items, row => row.path, template);
        Names(Table<Scene>().items, row => row.bgmName, sound);
        Names(Table<Scene>().items, row => row.ID, picture.In(ResPathDef.RESOURCE_LEVEL_DETAIL_ICON));
        // The column prop mixes numbers and names. The names are pickup templates, so whole
        // numbers are passed over here.
        Names(Table<Drop>().items.Where(row => !TemplateHelper.IsBox(row)), row => row.prop.Where(name => !Parse.IsInt(name)), template.In("Prefabs/Prop/{0}"));

        // The label and the countdown of a buff come from the item with the same name as its pickup.
        foreach (string path in Templates.Paths.Where(path => path.StartsWith("Prefabs/Prop/")))
            if (Templates.Find(path)!.Get<BuffProp>() is { } buff && !items.Any(row => row.name == $"{buff.m_PropName}" && row.image_time != ""))
                slips.Add($"{path}: Item.csv has no row {buff.m_PropName} with an image_time");

        Names(Table<Shop>().items, row => row.itemIcon, picture);
        Names(Table<Shop>().items, row => row.bgLight, picture);
        Names(Table<Shop_gaming_data>().items, row => row.skillIcon, picture);
        // The type decides where skillId is looked up: 3 in Support, 5 in Carrie, and 6 as the _s
        // template of a weapon.
        Names(Table<Shop_gaming_data>().items.Where(row => row.SkillType == 3), row => row.skillId, template.In("Prefabs/Support/{0}"));
        Names(Table<Shop_gaming_data>().items.Where(row => row.SkillType == 5), row => row.skillId, template.In("Prefabs/Carrie/{0}"));
        Names(Table<Shop_gaming_data>().items.Where(row => row.SkillType == 6), row => row.skillId, template.In("Prefabs/Weapon/{0}_s"));
        Names(Table<Skill>().items, row => row.icon, picture);
        Names(Table<Skill>().items, row => row.iconPositive, picture);
        Names(Table<Quest>().items, row => row.awardIcon, picture);
        Names(Table<Quest>().items, row => row.awardOpen, picture);
        Names(Table<Dialogue>().items, row => row.person1, picture);
        Names(Table<Dialogue>().items, row => row.person2, picture);

        Names(Table<CampNpc>().items, row => row.NpcPath, template);
        // The word lists mix faces and texts. Here the number 12 needs the picture
        // UI/Icon/Camp/face_12, while CampPeople looks up the numbers above 1000 as texts.
        Names(Table<CampNpc>().items, row => row.warmWords.Where(IsFace), face);
        Names(Table<CampNpc>().items, row => row.taletellingWords.Where(IsFace), face);
        Names(Table<CampNpc>().items, row => row.movieWords.Where(IsFace), face);
        Names(Table<CampNpc>().items, row => row.sliderWords.Where(IsFace), face);
        Names(Table<CampNpc>().items, row => row.autoWords.Where(IsFace), face);
        Names(Table<CampNpc>().items, row => row.cookWords.Where(IsFace), face);
        Names(Table<CampBadge>().items, row => row.activeIcon, picture);
        Names(Table<CampBadge>().items, row => row.noActiveIcon, picture);
        Names(Table<CampBuff>().items, row => row.icon, picture);
        var slots = Templates.Find(Wndid.gWndInfo[Wndid.CampBUFF].ResPath)!.GetAll<Button>(includeInactive: true);
        Names(Table<CampBuff>().items, row => row.id, new("button in BuffsWindow called", id => slots.Exists(slot => slot.Node.Name == id)));
        Names(Table<CampSkill>().items, row => row.icon, picture);

        Effects();
        Numbered();
        Named();
        Widgets();
        Objectives();
        Reach();
    }

    // Checks that every template can be built, and that everything it refers to exists.
    void Widgets()
    {
        foreach (string path in Templates.Paths)
        {
            // A build is reused once it is there, but its item names and text ids are compared
            // with the tables on each run.
            if (!builds.TryGetValue(path, out var build))
                builds[path] = build = TemplateBuild.Of(path);
            slips.AddRange(build.Faults);
            slips.AddRange(build.Items.Where(name => !itemName.Knows(name)).Select(name => $"{path}: {itemName.Missing(name)}"));
            slips.AddRange(
                build.Texts.Where(text => Table<Tips>().Get(text.Id) == null).Select(text => $"{path}: there is no text {text.Id} for '{text.Widget}'")
            );
        }
    }

    /// <summary>
    /// Static, so that builds outlive one check and a later one in the same process finds them
    /// ready.
    /// </summary>
    static readonly Dictionary<string, TemplateBuild> builds = [];

    /// <summary>
    /// Joins all digits wherever they stand: a2_b13 gives 213, and a text without digits gives an
    /// empty string.
    /// </summary>
    static string Digits(string text) => new([.. text.Where(char.IsAsciiDigit)]);

    // Checks the paths in Effect.csv. They may contain {0} for a quality or a number.
    void Effects()
    {
        // The number in the icon path of a type 2 row is also the number of its gold effect, so a
        // new icon number there needs a template too.
        string[] gold = [.. Table<Shop>().items.Where(row => row.type == 2).Select(row => Digits(row.itemIcon))];
        string[] QualitiesAnd(params string[] more) => [.. Enumerable.Range(0, 6).Select(level => level.ToString()), .. more];
        Names(
            Table<Effect>().items,
            row =>
                row.id switch
                {
                    EffectConstVal.QUALITY => QualitiesAnd("common").Select(level => string.Format(row.path, level)),
                    EffectConstVal.QUALITY_BG => QualitiesAnd().Select(level => string.Format(row.path, level)),
                    EffectConstVal.SUB_EFFECT => new[] { "1", "2" }.Select(level => string.Format(row.path, level)),
                    EffectConstVal.SHOP_GOLD => gold.Select(number => string.Format(row.path, number)),
                    _ => row.path,
                },
            template,
            "row.path"
        );
    }

    // Checks the pictures whose names the code completes with a number.
    void Numbered()
    {
        void Each(string format, IEnumerable<int> numbers)
        {
            // The number is passed four times because string.Format throws when a place has no
            // argument, while spare arguments do no harm. A format may thus repeat it as {0} to
            // {3}.
            foreach (int number in numbers)
                if (!Sprites.Exists(string.Format(format, number, number, number, number)))
                    slips.Add($"pictures: there is no {string.Format(format, number, number, number, number)}");
        }
        var qualities = Enumerable.Range(0, 6);
        // Both ends belong to the range, hence the added 1: from 3 to 5 there are 5 - 3 + 1 = 3
        // pictures.
        Each(ResPathDef.RESOURCE_PATH, Enumerable.Range(Currencies, LastCurrency - Currencies + 1));
        Each(ResPathDef.WEAPON_BG_PATH, qualities);
        Each(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, qualities);
        Each(ResPathDef.SUB_BOTTOM, [1, 2]);
        Each(ResPathDef.SUB_BG, [1, 2]);
        Each(ResPathDef.BOX_OPEN_PATH, [2, 3]);
        Each(ResPathDef.BOX_CLOSE_PATH, [2, 3]);
        Each(ResPathDef.SKILL_ITEM_BG, Enumerable.Range(0, 7));
        Each(ResPathDef.SKILL_ITEM_LV_BG, Enumerable.Range(0, 7));
        Each(ResPathDef.SKILL_ITEM_POSITIVE_BG, qualities);
        Each(ResPathDef.QUALITY_ITEM_ICON, Enumerable.Range(1, 6));
        Each(ResPathDef.CAMP_LEVEL, [1, 2, 3]);
        Each(ResPathDef.CAMP_SKILL_BG, Enumerable.Range(1, OfType(ItemTypeConstVal.SKIN).Count()));
        Each("UI/Icon/Camp/icon{0}", Table<CampSkill>().items.Select(row => row.level));
        // The doubled braces survive the interpolation as {0}, so style 2 yields
        // UI/LevelDetail/dt2_bg{0}, which Each then completes with 0 to 3.
        for (int style = 1; style <= 4; style++)
            Each($"UI/LevelDetail/dt{style}_bg{{0}}", Enumerable.Range(0, 4));
    }

    // Checks the names that are written in the code. They are read from the compiled assembly, so that none is forgotten.
    void Named()
    {
        using var file = new PEReader(File.OpenRead(typeof(Game).Assembly.Location));
        var texts = file.GetMetadataReader();
        // Constants that aren't strings turn into null here, which does no harm, as no string read
        // from the assembly is null.
        var clips = typeof(AudioConfig).GetFields().Where(field => field.IsLiteral).Select(field => field.GetValue(null) as string).ToHashSet();
        // Wndid also lists windows that aren't built yet. They have neither a class nor a template.
        var coming = Wndid
            .gWndInfo.Values.Select(window => window.ResPath)
            .Where(path => typeof(BaseUi).Assembly.GetType("Vornic." + path[(path.LastIndexOf('/') + 1)..], false, true) == null)
            .ToHashSet();
        // Offset 0 of this heap is the reserved empty entry, so the walk begins at 1. It ends when
        // GetNextHandle returns a nil handle.
        for (var at = MetadataTokens.UserStringHandle(1); !at.IsNil; at = texts.GetNextHandle(at))
        {
            string name = texts.GetUserString(at);
            // Format strings and prefixes are checked elsewhere, together with the tables that complete them.
            if (name.Contains('{') || name.EndsWith('/') || name.EndsWith('_'))
                continue;
            // A literal with this beginning is taken for a path, whatever the code uses it for. A
            // window in coming is let through until a class named like the last part of its path
            // exists; from then on its template is required.
            if (name.StartsWith("Prefabs/") && !Templates.Exists(name) && !coming.Contains(name))
                slips.Add($"templates: there is no {name}");
            if (name.StartsWith("UI/") && !Sprites.Exists(name))
                slips.Add($"pictures: there is no {name}");
            // Clip constants needn't begin with TrySounds/, so they are recognised by their value
            // in AudioConfig.
            if ((name.StartsWith("TrySounds/") || clips.Contains(name)) && Sounds.Find(name) == null)
                slips.Add($"sounds: there is no {name}");
        }
    }
}
