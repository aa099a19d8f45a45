namespace ZarnGame;

public sealed class GetFriendListEventHandler : TemplateEventHandler<GetFriendListEvent>
{
    protected override void Handle(GetFriendListEvent message)
    {
        Player.friendStatus = message.friendDic ?? [];
        ClientDataController.Instance.NotifyChanged(PlayerChange.Friends);
    }
}
