namespace Engine;

/// <summary>
/// Numbers for states of things that are drawn: every change takes the next one, so the largest number of several
/// things tells whether any of them changed since a picture was made.
/// </summary>
internal static class ChangeStamp
{
    private static long last;

    public static long Next() => Interlocked.Increment(ref last);
}
