using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>An endless fight on an empty square. The hero can't be hurt, and his own gun reaches nothing.</summary>
public abstract class ProvingGround : RunningGame
{
    protected const int Worker = 1003;

    protected FightScene scene = null!;

    protected ProvingGround() => StartInFirstStage();

    protected Player Hero => scene.m_MainPlayerComp;
    protected static SystemMgr Profile => SystemMgr.Current;

    /// <param name="health">The monsters' health, as a multiple of the usual one.</param>
    private protected void Enter(Action<Content.StageBuilder>? more = null, int health = 100)
    {
        scene = TrialStage.Enter(
            stage =>
            {
                stage.Objective<KillMonstersMode>(10, line: [6731]);
                more?.Invoke(stage);
            },
            ["90001,1;0,RNode,1001,2,9999,1,9999,0,0,0,1"],
            ("hpParam1", $"{health}")
        );
        Steps(5);
        Hero.m_PlayerData.SetProtectTime(1e6f);
        Hero.m_Fight.SetRadius(0);
    }

    /// <summary>Monsters in rows of four that begin at this distance up the street.</summary>
    protected List<Monster> Crowd(int count, float distance, int kind = Worker)
    {
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        for (int i = 0; i < count; i++)
            wave.CreateFassionMonster(kind, Hero.Node.Position + new Vector3((i + 1) % 4 * .8f - .8f, distance + i / 4 * .8f, 0));
        return [.. wave.m_Monsters.TakeLast(count)];
    }

    protected bool Within(float seconds, Func<bool> happens)
    {
        for (; seconds > 0 && !happens(); seconds -= Frame)
            Steps(1);
        return happens();
    }

    protected static double Loss(Monster monster) => monster.m_MaxHp - monster.m_Hp;

    protected HashSet<string> NumbersShownWithin(float seconds)
    {
        HashSet<string> shown = [];
        for (; seconds > 0; seconds -= Frame)
        {
            Steps(1);
            shown.UnionWith(General.gameRoot.GetAll<HitNumber>().Select(number => number.Get<WorldText>()!.Text));
        }
        return shown;
    }

    /// <summary>All bullets that can still hurt somebody.</summary>
    protected static List<BaseBullet> Live => General.bulletLayer.GetAll<BaseBullet>(includeInactive: true).FindAll(bullet => bullet.Enabled);
}
