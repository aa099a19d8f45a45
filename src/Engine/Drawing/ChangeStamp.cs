namespace Engine;

/// <summary>
/// A global change counter. Every change takes the next stamp, so the largest stamp of several objects tells whether any of them changed since a picture
/// was cached.
/// </summary>
internal static class ChangeStamp
{
    private static long last;

    public static long Next() => Interlocked.Increment(ref last);
}
