namespace Vornic.DataMgr;

/// <summary>The kinds of stage, as their rows name them.</summary>
public enum PassType
{
    MainPass = 1,
    CampPass = 3,
    BranckPass = 4,
    HardPass = 5,
    Challenge = 6,
    CarPass = 9,
}
