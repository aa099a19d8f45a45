using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Holds back all presses and the back key while an answer of the server is awaited. One that doesn't come in time counts as a lost
/// connection.
/// </summary>
public class TransparentBar : UIBarBase
{
    private static readonly WorldLocal<Type?> LastCallShowClassTypeOfWorld = new();

    /// <summary>Who put the bar up last, for the report of a lost connection.</summary>
    public static Type? LastCallShowClassType { get => LastCallShowClassTypeOfWorld.Value; set => LastCallShowClassTypeOfWorld.Value = value; }

    public float timeout = 5;
    [NotCopied] private Routine? coroutine;

    private static readonly WorldLocal<Action<GameOPResultCode, string>?> DisconnectedOfWorld = new();

    /// <summary>Raised when an answer doesn't arrive in time; the connection listens.</summary>
    public static Action<GameOPResultCode, string>? Disconnected { get => DisconnectedOfWorld.Value; set => DisconnectedOfWorld.Value = value; }

    public override void OnShow()
    {
        StopRoutine(coroutine);
        coroutine = StartRoutine(TimeoutCoroutine());
    }

    public override void OnHide()
    {
        StopRoutine(coroutine);
        coroutine = null;
    }

    protected override void OnFrameWhileShown() => Object.World.Input.TakeDown(Key.Escape);

    private IEnumerator TimeoutCoroutine()
    {
        yield return Wait.Seconds(timeout);
        Log.Warning($"No answer within {timeout} seconds, asked for by {LastCallShowClassType?.Name ?? "nobody"}");
        // Hiding stops the running time-out, which is this one.
        coroutine = null;
        OverlapUIManager.Instance.HideBar<TransparentBar>(() =>
            Disconnected?.Invoke(GameOPResultCode.Disconnect_TransparentBarTimeout, nameof(TransparentBar)));
    }
}
