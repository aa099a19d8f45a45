namespace ZarnGame;

public sealed class GetOtherPlayerInfoHandler : RequestHandler<GetOtherPlayerInfoRequest, GetOtherPlayerInfoResponse>
{
    protected override GameOPResultCode Handle(GetOtherPlayerInfoRequest request, GetOtherPlayerInfoResponse response, Account sender)
    {
        if (Accounts.Peek(request.playerID ?? "") is not { } other)
            return GameOPResultCode.CantFindPlayerError;
        response.OtherPlayerData = other.Player.GetPublicPlayerDBEntityData();
        if (request.shouldOverridePlayerName && !string.IsNullOrEmpty(request.aiPlayerName))
            response.OtherPlayerData.AccountName = request.aiPlayerName;
        response.OtherLastBattleDeckDBEntity = other.Data.playerLastBattleDeck;
        response.OtherOwnCard = other.Data.playerCard;
        response.OtherOwnMedal = other.Data.playerMedals;
        return GameOPResultCode.Success;
    }
}
