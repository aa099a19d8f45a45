using Engine;

namespace ZarnGame;

/// <summary>Measures how loud 16-bit stereo samples of the mixer's rate are heard, after ITU-R BS.1770.</summary>
/// <param name="lowest">Hertz below which the loudspeaker plays nothing.</param>
internal sealed class LoudnessMeter(double lowest = 1)
{
    /// <summary>Loudness is taken over 400 ms, in steps of 100 ms.</summary>
    private const int StepFrames = Mixer.Rate / 10;
    private const int StepsOfAMoment = 4;
    private const double Silence = -70;

    private readonly Ear left = new(lowest), right = new(lowest);
    private readonly List<double> steps = [];
    private double power;
    private int frames;

    /// <summary>LUFS over everything that isn't a pause.</summary>
    public double Whole
    {
        get
        {
            var heard = Moments().Where(static moment => Level(moment) > Silence).ToArray();
            if (heard.Length == 0) return Silence;
            var gate = Level(heard.Average()) - 10;
            return Level(heard.Where(moment => Level(moment) > gate).Average());
        }
    }

    /// <summary>LUFS of the loudest 400 ms.</summary>
    public double Loudest => Level(Moments().Max());

    /// <summary>In dB below full scale, also between two samples.</summary>
    public double TruePeak => 20 * Math.Log10(Math.Max(left.Peak, right.Peak));

    public void Add(ReadOnlySpan<short> stereo)
    {
        for (var i = 0; i < stereo.Length; i += 2)
        {
            power += left.Hear(stereo[i]) + right.Hear(stereo[i + 1]);
            if (++frames % StepFrames != 0) continue;
            steps.Add(power / StepFrames);
            power = 0;
        }
    }

    private IEnumerable<double> Moments() => Enumerable.Range(0, Math.Max(0, steps.Count - StepsOfAMoment + 1))
        .Select(at => steps.Skip(at).Take(StepsOfAMoment).Average());

    private static double Level(double power) => -0.691 + 10 * Math.Log10(Math.Max(power, 1e-12));

    /// <summary>One channel: weighs frequencies as hearing does, and finds peaks between the samples.</summary>
    private sealed class Ear(double lowest)
    {
        private const int Taps = 12, Phases = 4;

        private static readonly double[][] Between = [.. Enumerable.Range(1, Phases - 1).Select(static phase => Interpolation((double)phase / Phases))];

        // The head's shelf, then the low cut; both for 48 kHz.
        private readonly Biquad head = new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
        private readonly Biquad lowCut = new(1, -2, 1, -1.99004745483398, 0.99007225036621);
        private readonly Biquad speaker = Biquad.LowCut(lowest);

        /// <summary>The last samples, twice in a row, so that they can always be read in one piece.</summary>
        private readonly double[] last = new double[2 * Taps];
        private int at;

        public double Peak { get; private set; } = 1e-6;

        /// <summary>Returns the weighted power of the sample.</summary>
        public double Hear(short sample)
        {
            var value = sample / 32768.0;
            last[at] = last[at + Taps] = value;
            at = (at + 1) % Taps;
            Peak = Math.Max(Peak, Math.Abs(value));
            if (Math.Abs(last[at + Taps / 2]) > Peak / 2) FindPeak(last.AsSpan(at, Taps));
            var heard = lowCut.Pass(head.Pass(speaker.Pass(value)));
            return heard * heard;
        }

        private void FindPeak(ReadOnlySpan<double> samples)
        {
            foreach (var weights in Between)
            {
                var sum = 0.0;
                for (var i = 0; i < Taps; i++) sum += samples[i] * weights[i];
                Peak = Math.Max(Peak, Math.Abs(sum));
            }
        }

        private static double[] Interpolation(double share) => [.. Enumerable.Range(0, Taps).Select(i =>
        {
            var x = Math.PI * (i - (Taps / 2 - 1) - share);
            return Math.Sin(x) / x * Math.Pow(Math.Cos(x / Taps), 2);
        })];
    }

    private sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double first, second;

        public static Biquad LowCut(double frequency)
        {
            var (sin, cos) = Math.SinCos(Math.Tau * frequency / Mixer.Rate);
            var alpha = sin / Math.Sqrt(2);
            var a0 = 1 + alpha;
            return new((1 + cos) / 2 / a0, -(1 + cos) / a0, (1 + cos) / 2 / a0, -2 * cos / a0, (1 - alpha) / a0);
        }

        public double Pass(double value)
        {
            var passed = b0 * value + first;
            first = b1 * value - a1 * passed + second;
            second = b2 * value - a2 * passed;
            return passed;
        }
    }
}
