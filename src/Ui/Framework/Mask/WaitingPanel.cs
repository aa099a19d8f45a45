using Engine;

namespace ZarnGame.Ui;

/// <summary>Shown until the server answers; the caller closes it. An answer that doesn't come in time counts as a lost connection.</summary>
public class WaitingPanel : UIPopupBase
{
    public float timeout = 5;

    [NotCopied] private float waited;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>The player can't leave while a request is under way.</summary>
    public override void OnPress_SmartphonePrev() { }

    public override void OnShow() => waited = 0;

    protected override void OnFrame()
    {
        if (!IsOpen || (waited += Object.World.Clock.FrameTime) < timeout) return;
        OverlapUIManager.Instance.ClosePopupDirectly<WaitingPanel>();
        TransparentBar.Disconnected?.Invoke(GameOPResultCode.Disconnect_TransparentBarTimeout, nameof(WaitingPanel));
    }
}
