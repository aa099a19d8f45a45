using Engine;

namespace ZarnGame.Ui;

public static class TweenExt
{
    /// <summary>
    /// True when the tween has come to either end; false when the token was cancelled, which pauses it. A tween has one
    /// callback of each kind, so this takes the place of others.
    /// </summary>
    public static Task<bool> AsTask(this Tween tween, CancellationToken ct)
    {
        var over = new TaskCompletionSource<bool>(TaskCreationOptions.RunContinuationsAsynchronously);
        tween.Rewound = tween.Completed = () => over.TrySetResult(true);
        tween.Killed = () => over.TrySetCanceled(CancellationToken.None);
        if (ct.CanBeCanceled)
        {
            ct.Register(() =>
            {
                if (over.TrySetResult(false)) tween.Pause();
            });
        }
        return over.Task;
    }
}
