namespace ZarnGame;

/// <summary>For tasks of which only the newest may run: each start renews the token and so ends the one before.</summary>
public static class TaskUtil
{
    public static CancellationToken RefreshToken([System.Diagnostics.CodeAnalysis.NotNull] ref CancellationTokenSource? source)
    {
        CancelToken(ref source);
        source = new CancellationTokenSource();
        return source.Token;
    }

    public static void CancelToken(ref CancellationTokenSource? source)
    {
        var held = source;
        // Cleared first: what cancelling sets off may renew the token at once.
        source = null;
        held?.Cancel();
        held?.Dispose();
    }
}
