/*
 * Fetches the friends' data and replaces the whole list, with null leaving it empty. The base
 * class announces the change.
 */
namespace ZarnGame.Client;

public sealed class GetFriendsSmallDataRequestAndResponseHandler(Action<GetFriendsSmallDataResponse>? callback = null)
    : FriendRequestHandler<GetFriendsSmallDataResponse>(callback)
{
    public override void Send() => Send(new GetFriendsSmallDataRequest());

    protected override void OnSuccess(GetFriendsSmallDataResponse response) => Player.friendStatus = response.friendDic ?? [];
}
