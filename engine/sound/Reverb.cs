namespace Vornic.Engine;

/// <summary>A small room: what sounds in it lives on a little, left and right apart.</summary>
sealed class Reverb
{
    static readonly int[] lengths = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617],
        folds = [556, 441, 341, 225];

    readonly Side left,
        right;

    public Reverb(float seconds)
    {
        left = new(seconds, 0);
        right = new(seconds, 23);
    }

    public (float Left, float Right) Run(float x) => (left.Run(x), right.Run(x));

    sealed class Side(float seconds, int wider)
    {
        readonly float[][] lines = [.. lengths.Select(n => new float[n + wider])],
            passes = [.. folds.Select(n => new float[n + wider])];
        readonly float[] again = [.. lengths.Select(n => MathF.Pow(.001f, n / (seconds * Synth.Rate)))],
            dull = new float[lengths.Length];
        readonly int[] at = new int[lengths.Length],
            passAt = new int[folds.Length];

        public float Run(float x)
        {
            float sum = 0;
            for (int i = 0; i < lines.Length; i++)
            {
                var line = lines[i];
                ref int place = ref at[i];
                float y = line[place];
                sum += y;
                dull[i] += (y - dull[i]) * .6f;
                line[place] = x + dull[i] * again[i] + 1e-20f;
                if (++place == line.Length)
                    place = 0;
            }
            sum *= .125f;
            for (int i = 0; i < passes.Length; i++)
            {
                var line = passes[i];
                ref int place = ref passAt[i];
                float y = line[place];
                line[place] = sum + y * .5f;
                sum = y - sum;
                if (++place == line.Length)
                    place = 0;
            }
            return sum;
        }
    }
}
