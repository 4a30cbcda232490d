/*
 * Names templates by path, and sets numeric limits, as compile-time constants. The paths start at
 * Prefabs, use forward slashes and have no file extension. The compiler checks the name of a
 * constant but not the path in it, so moving or renaming a template calls for changing its text
 * here. The values are copied into the code that uses them, so another assembly must be rebuilt to
 * see a change.
 */
namespace Vornic;

/// <summary>Paths of templates that the rules load, and limits for the number of effects on the screen.</summary>
public static partial class EffectConfig
{
    /// <summary>
    /// Separate limits that happen to have the same value, so one can be changed without the other.
    /// </summary>
    public const int HittedEffectLimitCount = 10;
    public const int SpecialDeadtLimitCount = 10;

    [Kept]
    public const int SpecialDeadtBulletLimitCount = 10;

    public const string OilPath = "Prefabs/MapData/Pitfall/Office__oilDrum";

    public const string MainRoleHittedEffect = "Prefabs/UI/BeHitted";
    public const string DizzUIEffect = "Prefabs/UI/DizzEffect";
    public const string BossHpUi = "Prefabs/UI/BossHP";
    public const string CrystalHpUi = "Prefabs/UI/CrystalHpUi";
    public const string CrystalTaskModeHpUi = "Prefabs/UI/CrystalTaskModeHpUi";
    /// <summary>
    /// Name and path differ here: the template is CrystalTotalHp, without TaskMode or Ui. Search
    /// for both when tracing its use.
    /// </summary>
    public const string CrystalTaskModeTotalHpUi = "Prefabs/UI/CrystalTotalHp";
    public const string PetNameUi = "Prefabs/UI/PetNameUi";
    public const string CanvasPath = "Prefabs/UI/Canvas";
    public const string TouchMaskUi = "Prefabs/UI/TouchMask";
    public const string BossWarning = "Prefabs/UI/BossWarning";

    public const string UI_Skill_1 = "Prefabs/Effect/UI/ui_skill_1";
    public const string UI_Skill_2 = "Prefabs/Effect/UI/ui_skill_2";

    /// <summary>
    /// The folder is written ui here but UI in the two paths above. A case-sensitive comparison
    /// takes them for different folders, so keep the spelling when copying a path.
    /// </summary>
    public const string Camp_buff_up = "Prefabs/Effect/ui/ui_buff_skill_2";
    public const string Ui_anniuchuxian_1 = "Prefabs/Effect/ui/ui_anniuchuxian_1";
    public const string Ui_anniuchuxian_2 = "Prefabs/Effect/ui/ui_anniuchuxian_2";

    public const string Hgrenade_baozha = "Prefabs/Effect/weapon/hgrenade_baozha";
    public const string Triumph = "Prefabs/Effect/common/triumph";
    public const string ShieldBuffEffect = "Prefabs/Effect/weapon/Shield_role_01";
    public const string Shotgun_Dandao_Beijing = "Prefabs/Effect/weapon/shotgun_dandao_beijing";

    public const string PylonWallEffect = "Prefabs/Effect/Common/PylonWall";
    public const string PylonChargingEffect = "Prefabs/Effect/Common/eletower_02_chongdian";
    public const string PylonChargFullEffect = "Prefabs/Effect/Common/eletower_02_chongman";
    public const string Eletower_02_zhiyin = "Prefabs/Effect/Common/eletower_02_zhiyin";
    public const string Eletower_02_quan = "Prefabs/Effect/Common/eletower_02_quan";
    public const string Xiayu_01 = "Prefabs/Effect/Common/xiayu_01";
    public const string Build_1 = "Prefabs/Effect/Common/build_1";
    public const string Binansuo_shengji = "Prefabs/Effect/Common/binansuo_shengji";
    public const string JiGuan_huoyan_1 = "Prefabs/Effect/Common/jiguan_huoyan_1";
    public const string JiGuan_Electromagnetic = "Prefabs/Effect/Common/jiguan_Electromagnetic";
    /// <summary>
    /// The constant lacks the h that its path has, so a search for chuansongmen doesn't find the
    /// places that use it.
    /// </summary>
    public const string Cuansongmen_1 = "Prefabs/Effect/Common/chuansongmen_1";
    public const string Chuansong_1 = "Prefabs/Effect/Common/chuansong_1";
    public const string Fighttips_miss = "Prefabs/Effect/Common/fighttips_miss";
    public const string Fighttips_heart = "Prefabs/Effect/Common/fighttips_heart";
    /// <summary>
    /// Breaks the pattern of its neighbours, whose constants repeat the file name: the template
    /// here is fighttips_crit.
    /// </summary>
    public const string CritEffect = "Prefabs/Effect/Common/fighttips_crit";
    public const string Fighttips_Zhansha = "Prefabs/Effect/Common/fighttips_zhansha";
    public const string Fighttips_Miaosha = "Prefabs/Effect/Common/fighttips_miaosha";

    /// <summary>
    /// The paths of this group write common in small letters, whereas the group that begins with
    /// PylonWallEffect writes Common.
    /// </summary>
    public const string HarmRangeEffect = "Prefabs/Effect/common/harmrange";
    public const string InvincibleEffect = "Prefabs/Effect/common/invincible";
    public const string Camp_RepairEfect = "Prefabs/Effect/common/binansuo_weixiu";
    public const string Yingdiyanhua_1 = "Prefabs/Effect/common/yingdiyanhua_1";

    /// <summary>
    /// A C# identifier can't begin with a digit, so the leading number moves behind the skill:
    /// 2021_skill01_1 becomes Skill01_2021_1. The last number tells the two templates of 2021
    /// apart; 2018 has two as well, while 2011 and 2004 have one each and no such ending.
    /// </summary>
    public const string Skill01_2021_1 = "Prefabs/Effect/enemy/2021_skill01_1";
    public const string Skill01_2021_2 = "Prefabs/Effect/enemy/2021_skill01_2";
    public const string Skill01_2018_1 = "Prefabs/Effect/enemy/2018_skill01_1";
    public const string Skill01_2018_2 = "Prefabs/Effect/enemy/2018_skill01_2";
    public const string Skill01_2011 = "Prefabs/Effect/enemy/2011_skill01";
    public const string Skill01_2004 = "Prefabs/Effect/enemy/2004_skill01";
    public const string Yujing_3001 = "Prefabs/Effect/enemy/3001_yujing";
    public const string Skill02_3009 = "Prefabs/Effect/enemy/3009_skill02";
    public const string Npc_BoyCry = "Prefabs/Effect/enemy/npc_boy_cry";
    public const string Npc_worker_work = "Prefabs/Effect/enemy/npc_worker_work";
    public const string Shirenhua_dandao = "Prefabs/Effect/enemy/shirenhua_dandao";

    public const string Npc_chixuEffect = "Prefabs/Effect/prop/npc_chixu";
    public const string Npc_xiaoshiEffect = "Prefabs/Effect/prop/npc_xiaoshi";
    public const string NanoboosuffEffect = "Prefabs/Effect/prop/Nanoboostrole_chixu";

    /// <summary>
    /// Lies under Prefabs/Campsite and not under Prefabs/Effect like the effects above, so a search
    /// by that folder misses it.
    /// </summary>
    public const string NpcRecycleEffect = "Prefabs/Campsite/NpcRecycleEffect";
}
