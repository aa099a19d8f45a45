/*
 * Shows a client another player's profile, last battle deck and cards. The id is first looked up
 * among the accounts; if none has it, ShowPersonality tries it as the id of an AI personality and
 * builds the same kind of answer from the tables. The client gets an error only if both fail.
 */
namespace ZarnGame.Server;

public sealed class GetOtherPlayerInfoHandler : RequestHandler<GetOtherPlayerInfoRequest, GetOtherPlayerInfoResponse>
{
    protected override GameOPResultCode Handle(GetOtherPlayerInfoRequest request, GetOtherPlayerInfoResponse response, Account sender)
    {
        if (Accounts.Peek(request.playerID ?? "") is not { } other) return ShowPersonality(request, response);
        response.OtherPlayerData = other.Player.GetPublicPlayerDBEntityData();
        // The name from the request replaces the account's only if the client asks for it and
        // sends one that isn't empty.
        if (request.shouldOverridePlayerName && !string.IsNullOrEmpty(request.aiPlayerName)) response.OtherPlayerData.AccountName = request.aiPlayerName;
        response.OtherLastBattleDeckDBEntity = other.Data.playerLastBattleDeck;
        // Each card goes through PublicProfile first; without a collection the answer holds null.
        response.OtherOwnCard = other.Data.playerCard?.ToDictionary(static card => card.Key, static card => PublicProfile.Of(card.Value));
        response.OtherOwnMedal = other.Data.GetNowActiveMedal();
        return GameOPResultCode.Success;
    }

    /// <summary>Replays also show opponents without account, whom the client knows by their personality's id.</summary>
    private static GameOPResultCode ShowPersonality(GetOtherPlayerInfoRequest request, GetOtherPlayerInfoResponse response)
    {
        if (AI_PersonalityExcelManager.Instance.GetDataByID(request.playerID ?? "") is not { } personality) return GameOPResultCode.CantFindPlayerError;
        var equipment = new AIPlayerDataPlusDeck(personality.personalityID, ignoreExcelLv: false, shouldShuffle: false);
        // A negative table rating becomes 0, and the result serves as both current and highest
        // rating.
        var rating = Math.Max(0, personality.AI_ELO);
        response.OtherPlayerData = new PlayerDBEntity
        {
            PlayerKey = personality.personalityID, AccountName = request.aiPlayerName ?? "", PortraitID = equipment.deck.CharacterCardId,
            AccountLevel = personality.AccountLv, ELO = rating, HighestELO = rating,
        };
        response.OtherLastBattleDeckDBEntity = new LastBattleDeckDBEntity(equipment.deck);
        response.OtherOwnCard = equipment.playerOwnCard;
        return GameOPResultCode.Success;
    }
}
