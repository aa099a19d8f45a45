/*
 * Replaces the whole friend list with the one received, or with an empty one for null. A loaded
 * player menu is refreshed if its player is in the new list.
 */
namespace ZarnGame.Client;

public sealed class GetFriendListEventHandler : TemplateEventHandler<GetFriendListEvent>
{
    protected override void Handle(GetFriendListEvent incomeEvent)
    {
        Player.friendStatus = incomeEvent.friendDic ?? [];
        ClientDataController.Instance.NotifyChanged(PlayerChange.Friends);
        if (Screens.FindLoaded(nameof(ClickPlayerSubPanel)) is ClickPlayerSubPanel { storeSmallData: { } shown } menu
            && Player.friendStatus.TryGetValue(shown.playerKey, out var friend)) menu.RefreshPanel(friend);
    }
}
