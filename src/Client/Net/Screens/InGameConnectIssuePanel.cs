using Engine;

namespace ZarnGame.Client;

/// <summary>Shown while an online battle gets back in step with its room. If that takes long, it offers the way back to the login.</summary>
public class InGameConnectIssuePanel : UIBarBase
{
    [Part] public SceneObject disconnectButton = null!;

    /// <summary>Seconds until the button appears.</summary>
    public float timeout = 5;
    public bool callReconnect;

    /// <summary>If <see cref="callReconnect"/> is set, this runs once, a second after the bar appears.</summary>
    public Action? callBackWhenReceiveReconnect;

    private float nowCountTime;
    private bool startCount;

    public override void OnShow()
    {
        disconnectButton.Active = false;
        nowCountTime = 0;
        startCount = true;
        callBackWhenReceiveReconnect = null;
    }

    public override void OnHide() => startCount = false;

    public void Onclick_BackToLogin() => ConnectionController.Instance.BackToLogin();

    protected override void OnFrame()
    {
        if (!startCount || !IsShow) return;
        Object.World.Input.TakeDown(Key.Escape);
        nowCountTime += Clock.FrameTime;
        if (nowCountTime >= timeout) disconnectButton.Active = true;
        if (!callReconnect || nowCountTime < 1 || callBackWhenReceiveReconnect is not { } reconnect) return;
        callBackWhenReceiveReconnect = null;
        reconnect();
    }
}
