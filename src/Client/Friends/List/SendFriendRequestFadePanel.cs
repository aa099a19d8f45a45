namespace ZarnGame.Client;

/// <summary>Says that an invitation is on its way, and closes as soon as it has faded in. The game uses a toast instead.</summary>
public class SendFriendRequestFadePanel : SocialPopupBase
{
    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        Screens.ClosePopupAfterSecond<SendFriendRequestFadePanel>(0);
    }
}
