namespace Vornic.DataMgr;

/// <summary>The kinds of stages, with their numbers in the stages' table.</summary>
public enum PassType
{
    MainPass = 1,
    CampPass = 3,
    BranckPass = 4,
    HardPass = 5,
    Challenge = 6,
    CarPass = 9,
}
