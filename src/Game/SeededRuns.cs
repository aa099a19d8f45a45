using System.Runtime.InteropServices;

namespace ZarnGame.Game;

/// <summary>Runs the long checks of the developers' commands side by side, with a progress line.</summary>
internal static class SeededRuns
{
    /// <returns>The result of each seed, in their order; the default for those that an interrupt has left out.</returns>
    public static T[] Run<T>(int firstSeed, int count, int atOnce, Func<int, T> run)
    {
        if (count < 1 || atOnce < 1 || firstSeed < 0) throw new FormatException("The numbers must be positive");
        var (results, done, next) = (new T[count], 0, -1);
        // Ctrl+C ends a long batch early, but not without what it has found.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal =>
        {
            signal.Cancel = true;
            Interlocked.Exchange(ref next, count);
        });
        // Threads of their own: the games need the pool for their background work.
        var workers = Enumerable.Range(0, atOnce).Select(_ => new Thread(() =>
        {
            for (int index; (index = Interlocked.Increment(ref next)) < count;)
            {
                results[index] = run(firstSeed + index);
                Console.Error.Write($"\r{Interlocked.Increment(ref done)} of {count} runs, {GC.GetTotalMemory(false) >> 20} MB in use ");
            }
        })).ToList();
        workers.ForEach(static worker => worker.Start());
        workers.ForEach(static worker => worker.Join());
        return results;
    }
}
