namespace ZarnGame;

/// <summary>Lies over everything while the connection is restored.</summary>
public partial class ReconnectBar : UIBarBase
{
    private static volatile bool isUp;

    /// <summary>Requests are held back meanwhile. Any thread may ask.</summary>
    public static bool IsUp => isUp;

    public override bool isVeryImportant => true;

    public override void OnShow() => isUp = true;

    public override void OnHide() => isUp = false;

    protected override void OnDestroyed() => isUp = false;
}
