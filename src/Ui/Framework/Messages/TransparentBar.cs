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
    [NotCopied] private float waited;

    private static readonly WorldLocal<Action<GameOPResultCode, string>?> DisconnectedOfWorld = new();

    /// <summary>Raised when an answer doesn't arrive in time; the connection listens.</summary>
    public static Action<GameOPResultCode, string>? Disconnected { get => DisconnectedOfWorld.Value; set => DisconnectedOfWorld.Value = value; }

    public override void OnShow() => waited = 0;

    protected override void OnFrameWhileShown()
    {
        Object.World.Input.TakeDown(Key.Escape);
        if ((waited += Object.World.Clock.FrameTime) < timeout) return;
        Log.Warning($"No answer within {timeout} seconds, asked for by {LastCallShowClassType?.Name ?? "nobody"}");
        OverlapUIManager.Instance.HideBar<TransparentBar>();
        Disconnected?.Invoke(GameOPResultCode.Disconnect_TransparentBarTimeout, nameof(TransparentBar));
    }
}
