namespace ZarnGame;

/// <summary>Lies over everything while the connection is restored.</summary>
public partial class ReconnectBar : UIBarBase
{
    /// <summary>Requests are held back meanwhile. Any thread of this client may ask.</summary>
    public static bool IsUp => Shown.IsUp;

    public override bool isVeryImportant => true;

    private static State Shown => GameContext.Current.Get<State>();

    public override void OnShow() => Shown.IsUp = true;

    public override void OnHide() => Shown.IsUp = false;

    protected override void OnDestroyed() => Shown.IsUp = false;

    private sealed class State
    {
        public volatile bool IsUp;
    }
}
