namespace ZarnGame.Server;

/// <summary>Recommends the computer accounts of the nearest ratings. Only these are made, since making all of them takes long.</summary>
public sealed class GetServerRecommendFriendDataHandler : RequestHandler<GetServerRecommendFriendDataRequest, GetServerRecommendFriendDataResponse>
{
    private const int Recommended = 30;

    protected override Preparation? Missing(GetServerRecommendFriendDataRequest request, Account sender) =>
        Get<ComputerPlayers>().Missing(Get<ComputerFriends>().ProfilesNearestTo(sender).Take(Recommended));

    protected override GameOPResultCode Handle(GetServerRecommendFriendDataRequest request, GetServerRecommendFriendDataResponse response, Account sender)
    {
        var strangers = Get<ComputerFriends>().NearestTo(sender).Except(Get<Friendships>().Of(sender.Key));
        response.serverRecommendPlayer = Accounts.SmallDataOf(strangers.Take(Recommended));
        return GameOPResultCode.Success;
    }
}
