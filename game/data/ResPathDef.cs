/*
 * Holds the names of pictures and of two sprite atlases as constants, without any logic. A name
 * with a place like {0} is a format string and names no picture until that is filled in; the
 * others are complete.
 */
namespace Vornic;

/// <summary>Names of pictures. {0} is filled in by whoever shows one.</summary>
public static class ResPathDef
{
    public const string RESOURCE_PATH = "UI/Icon/t_{0}";
    public const string WEAPON_BG_PATH = "UI/Icon/Weapon/propl{0}";
    public const string RESOURCE_LEVEL_DETAIL_ICON = "UI/bg/icon{0}";
    public const string MAIN_UI_WEAPON_DOWN_PATH = "UI/bg/quality_{0}";
    /// <summary>
    /// Needs two values: 2 and 3 give "UI/LevelDetail/dt2_bg3". With only one, string.Format
    /// throws.
    /// </summary>
    public const string LEVEL_DETAIL_BG_PATH = "UI/LevelDetail/dt{0}_bg{1}";
    public const string BOX_OPEN_PATH = "UI/Icon/boxopen{0}";
    public const string BOX_CLOSE_PATH = "UI/Icon/boxclose{0}";
    public const string SUB_BOTTOM = "UI/Icon/Weapon/Sub/bottom_{0}";
    public const string SUB_BG = "UI/Icon/Weapon/Sub/itemBg_{0}";
    public const string CAMP_LEVEL = "UI/Icon/Camp/campsite{0}";
    public const string CAMP_KILL_ICON = "UI/Icon/Camp/zombie";
    public const string CAMP_GET_TYPE_ITEM_ICON = "UI/Icon/Camp/people";
    public const string CAMP_SKILL_BG = "UI/Main/bg{0}";
    public const string SKILL_ITEM_BG = "UI/Icon/Skill/skill_bg{0}";
    /// <summary>
    /// The 1 belongs to the name itself: 4 gives "skill_1bg4".
    /// </summary>
    public const string SKILL_ITEM_LV_BG = "UI/Icon/Skill/skill_1bg{0}";
    public const string SKILL_ITEM_POSITIVE_BG = "UI/Icon/Skill/positive/skill_bg{0}";
    public const string CAMP_SKILL_BG_HAVE = "UI/Icon/Camp/bg5";
    public const string CAMP_SKILL_BG_NONE = "UI/Icon/Camp/bg";
    /// <summary>
    /// Four values are joined without a separator: 1, 2, 3 and 4 give "UI/Icon/Quality/1234".
    /// </summary>
    public const string QUALITY_ITEM_ICON = "UI/Icon/Quality/{0}{1}{2}{3}";
    public const string QUALITY_ITEM_ICON_NONE = "UI/Icon/Quality/bg3";
    public const string DEFAULT_MAIN_BG = "UI/bg/bg1";
    /// <summary>
    /// The atlases are named by full asset path and extension, unlike the pictures above.
    /// </summary>
    public const string TestAtlas = "Assets/GameRes/Test/Atlas/test.spriteatlas";
    public const string FightUIAtlas = "Assets/GameRes/SpriteAtlas/atlas_FightUI.spriteatlas";
}
