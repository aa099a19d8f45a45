/// <summary>Runs code where a recursion that grows with the work overflows at once.</summary>
internal static class SmallStack
{
    public static void Run(Action action)
    {
        Exception? failure = null;
        var thread = new Thread(() =>
        {
            try { action(); }
            catch (Exception exception) { failure = exception; }
        }, maxStackSize: 256 * 1024);
        thread.Start();
        thread.Join();
        if (failure != null) throw new InvalidOperationException("Failed on a small stack", failure);
    }
}
