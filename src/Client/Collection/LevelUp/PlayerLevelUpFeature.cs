/*
 * Opens the congratulation popup when the account level rises, provided CanShow accepts the level,
 * and then fills it.
 */
namespace ZarnGame.Client;

internal sealed class PlayerLevelUpFeature : LobbyFeature
{
    public override void OnLevelUp(int level)
    {
        if (PlayerLevelUpPopup.CanShow(level) && Screens.PopupDirectly<PlayerLevelUpPopup>() is { } popup) popup.Initial(level);
    }
}
