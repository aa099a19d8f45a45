/// <summary>Sums up measured times, of frames for the most part.</summary>
internal static class FrameTimes
{
    public static void Report(string what, IEnumerable<double> milliseconds)
    {
        // Sorting runs the lazy sequence, so the measuring itself happens here. Of 300 times,
        // those at index 150, 285 and 299 are printed; an empty sequence throws.
        double[] times = [.. milliseconds.Order()];
        var (median, most) = (times[times.Length / 2], times[^1]);
        Console.WriteLine($"{what}: median {median:0.00} ms, one in twenty above {times[times.Length * 19 / 20]:0.00} ms, most {most:0.0} ms");
    }

    public static double Median(int tries, Action work) => Enumerable.Range(0, tries).Select(_ => ThreadClock.Time(work)).Order().ElementAt(tries / 2);
}
