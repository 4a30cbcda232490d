using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Something that a player may count on.</summary>
abstract class AuditCheck(Audit audit)
{
    protected static SystemMgr Profile => SystemMgr.Current;
    protected static FightScene? Fight => General.mg.CurScene as FightScene;

    protected double SinceTap => audit.SinceTap;

    protected void Note(string finding, string details = "") => audit.Note(finding, details);

    /// <summary>The game has been started.</summary>
    public virtual void Begin() { }

    /// <summary>After each frame.</summary>
    public virtual void Look() { }

    /// <summary>He has done all that he wanted to do today.</summary>
    public virtual void EndDay() { }
}
