using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>A check of one promise that the game makes to the player.</summary>
abstract class AuditCheck(Audit audit)
{
    protected Audit Audit => audit;

    protected static SystemMgr Profile => SystemMgr.Current;
    protected static FightScene? Fight => General.mg.CurScene as FightScene;
    protected static UIManager Windows => UIManager.Instance;

    protected void Add(string finding, string details = "") => audit.Add(finding, details);

    public virtual void OnStart() { }

    public virtual void OnFrame() { }

    public virtual void OnDayEnd() { }
}
