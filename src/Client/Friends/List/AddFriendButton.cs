using Engine;

namespace ZarnGame.Client;

/// <summary>Invites the player beside whom it stands. It hides itself for friends, for oneself and for opponents without account.</summary>
[NeedsRect]
public class AddFriendButton : Component
{
    [Part] private ButtonAnimationComponent button = null!;

    [NotCopied] private SmallPlayerData card = new();

    /// <param name="playerKey"><c>null</c> hides the button.</param>
    public void Show(string? playerKey)
    {
        card = new SmallPlayerData { playerKey = playerKey ?? "" };
        var hasAccount = card.playerKey != "" && card.playerKey.All(char.IsAsciiDigit) && ConnectionController.Instance.isLogin;
        var state = hasAccount ? SubPanelManager.StateOf(SubMenuButtonType.AddFriend, card) : ShowButtonEnum.NotShow;
        Object.Active = state != ShowButtonEnum.NotShow;
        button.SetInteractableAndGrey(state == ShowButtonEnum.Interatable);
    }

    public void OnClick_Add()
    {
        var invited = card;
        ConnectionController.Instance.SendAddFriendRequest(invited.playerKey, response =>
        {
            if (this != null && card == invited && response.Result.IsGeneralSuccsess()) button.SetInteractableAndGrey(false);
        });
    }
}
