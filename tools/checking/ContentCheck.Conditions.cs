using Vornic.Data;

namespace Vornic.Tools;

// A condition is a list of numbers: first the type (FilterTypeConstVal), last the target value.
public sealed partial class ContentCheck
{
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
            if (condition.Length == 0)
                continue;
            int kind = (int)condition[0];
            if (!kinds.Contains(kind))
                Slip(row, code, $"a condition of kind {kind} is never met here, only of {string.Join(", ", kinds)}; FilterTypeConstVal explains them");
            else if (kind != 0 && condition.Length != conditionLengths[kind])
                Slip(row, code, $"a condition of kind {kind} has {conditionLengths[kind]} numbers; FilterTypeConstVal explains them");
            else if (kind is 11 or 14 && !item.Knows(condition[1].ToString()))
                Slip(row, code, $"there is no item {condition[1]}");
        }
    }
}
