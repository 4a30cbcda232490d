/*
 * Turns one mono sample at a time into a left and a right sample of reverb. Each channel adds up
 * eight damped echoes and blurs them in four all-pass steps. The delay lines carry state between
 * calls, so every sample must go through Process once and in order.
 */
namespace Vornic.Engine;

/// <summary>A reverb effect made of parallel comb filters, followed by all-pass filters. Left and right each have their own.</summary>
sealed class Reverb
{
    static readonly int[] combLengths = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617],
        allPassLengths = [556, 441, 341, 225];

    readonly Channel left,
        right;

    public Reverb(float seconds)
    {
        left = new(seconds, 0);
        // Lines that are 23 samples longer make the right echoes arrive at other times than the
        // left ones, which gives a mono input width.
        right = new(seconds, 23);
    }

    public (float Left, float Right) Process(float x) => (left.Process(x), right.Process(x));

    sealed class Channel(float seconds, int extraLength)
    {
        readonly float[][] combs = [.. combLengths.Select(n => new float[n + extraLength])],
            allPasses = [.. allPassLengths.Select(n => new float[n + extraLength])];
        /// <summary>
        /// Makes an echo fall to a thousandth, or −60 dB, after the given seconds: a line lasting a
        /// tenth of that time gets .001^.1, about .5, and ten rounds multiply to .001.
        /// </summary>
        readonly float[] feedbackGains = [.. combLengths.Select(n => MathF.Pow(.001f, n / (seconds * Synth.SampleRate)))],
            dampedOutputs = new float[combLengths.Length];
        readonly int[] combPositions = new int[combLengths.Length],
            allPassPositions = new int[allPassLengths.Length];

        public float Process(float x)
        {
            float sum = 0;
            for (int i = 0; i < combs.Length; i++)
            {
                var line = combs[i];
                ref int place = ref combPositions[i];
                float y = line[place];
                sum += y;
                // A low-pass filter in the feedback, so high frequencies die away sooner than low
                // ones.
                dampedOutputs[i] += (y - dampedOutputs[i]) * .6f;
                // The tiny constant keeps fading values out of the subnormal range, where
                // arithmetic can be much slower.
                line[place] = x + dampedOutputs[i] * feedbackGains[i] + 1e-20f;
                if (++place == line.Length)
                    place = 0;
            }
            sum *= .125f;
            for (int i = 0; i < allPasses.Length; i++)
            {
                var line = allPasses[i];
                ref int place = ref allPassPositions[i];
                float y = line[place];
                // Needs y read beforehand, since this overwrites the oldest sample.
                line[place] = sum + y * .5f;
                sum = y - sum;
                if (++place == line.Length)
                    place = 0;
            }
            return sum;
        }
    }
}
