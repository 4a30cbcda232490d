/*
 * Checks the condition cells of a table for ones that can't be met. Conditions walks the rows,
 * tests a cell's kind against the list its caller gives, then its length, and then hands it to
 * WhyNeverMet, which compares the numbers with the tables of stages, items, monsters and the camp.
 * The first test that fails reports one slip for the cell, and the later tests rely on the earlier
 * ones having passed.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

// A condition is a list of numbers: first the type (FilterTypeConstVal), last the target value.
public sealed partial class ContentCheck
{
    /// <summary>
    /// Lengths include the kind itself, so kind 11 with an item and an amount has 3. Apart from 0,
    /// a kind added to one of the lists below needs an entry here, or the lookup in Conditions
    /// throws.
    /// </summary>
    static readonly Dictionary<int, int> conditionLengths = new()
    {
        [0] = 1,
        [2] = 2,
        [3] = 2,
        [4] = 2,
        [5] = 3,
        [6] = 2,
        [8] = 2,
        [9] = 2,
        [10] = 3,
        [11] = 3,
        [14] = 3,
        [15] = 3,
        [16] = 1,
        [17] = 2,
        [18] = 2,
        [19] = 3,
    };

    // The types of conditions that are supported in each column.
    static readonly int[] openings = [0, 3, 4, 11, 16, 17, 18],
        steps = [0, 2, 3, 4, 6, 9, 10, 11, 17, 18, 19],
        questGoals = [2, 3, 4, 6, 8, 9],
        taskGoals = [5, 11, 14, 15, 19];

    void Conditions<TRow>(
        IEnumerable<TRow> rows,
        Func<TRow, float[]> column,
        int[] kinds,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(column))] string code = ""
    )
        where TRow : Row
    {
        foreach (var row in rows)
        {
            var condition = column(row);
            // An empty cell holds no condition, and reading its first number would throw.
            if (condition.Length == 0)
                continue;
            int kind = (int)condition[0];
            if (!kinds.Contains(kind))
                Slip(row, code, $"a condition of kind {kind} is never met here, only of {string.Join(", ", kinds)}; FilterTypeConstVal explains them");
            else if (kind != 0 && condition.Length != conditionLengths[kind])
                Slip(row, code, $"a condition of kind {kind} has {conditionLengths[kind]} numbers; FilterTypeConstVal explains them");
            else if (WhyNeverMet(condition) is { } why)
                Slip(row, code, why);
        }
    }

    /// <summary>
    /// Null means that no reason was found. The patterns match by length as well as by kind, so a
    /// kind without a line here passes.
    /// </summary>
    string? WhyNeverMet(float[] condition)
    {
        // With 50 main stages, PASS_ID passes up to 49 and TRY_PASS_ID up to 50.
        int last = Table<Pass>().items.Count(row => row.passType == (int)PassType.MainPass);
        return condition switch
        {
            [FilterTypeConstVal.CHAR_LEVEL, var level] when Table<Hero_data>().Get((int)level) == null => $"the hero never reaches level {level}",
            // The last stage stays the current one after it has been won.
            [FilterTypeConstVal.PASS_ID, var won] when won >= last => $"{last - 1} is the highest number of won stages that can be asked for",
            [FilterTypeConstVal.TRY_PASS_ID, var entered] when entered > last => $"there are only {last} stages",
            [FilterTypeConstVal.KILL_ZOMBIE, not 0 and var kind, _] when Table<Data.Monster>().Get((int)kind) == null => $"there is no monster {kind}",
            [FilterTypeConstVal.CUR_ITEM_NUM or FilterTypeConstVal.GET_ITEM, var id, _] when !item.Knows($"{id}") => item.Missing($"{id}"),
            [FilterTypeConstVal.WEAPON_UNLOCK, var type, var number] when OfType((int)type).Count() < number => $"there aren't {number} items of kind {type}",
            [FilterTypeConstVal.GET_ITEM_BY_TYPE or FilterTypeConstVal.CUR_ITEM_NUM_BY_TYPE, var type, _] when !OfType((int)type).Any() =>
                $"there is no item of kind {type}",
            [FilterTypeConstVal.FINISH_CAMP_STEP, var step] when Table<CampStep>().Get((int)step) == null => $"the camp has no step {step}",
            [FilterTypeConstVal.FINISH_BRANCH_PASS_ID, var story] when Table<PassBranch>().Get((int)story) == null => $"there is no side story {story}",
            _ => null,
        };
    }
}
