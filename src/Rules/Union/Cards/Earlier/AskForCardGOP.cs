namespace ZarnGame;

/// <summary>The earlier way to ask for a card, bound by the last request's time and by today's counts.</summary>
public sealed class AskForCardGOP(int cardID) : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (!HasOwnMembership(playerData)) return GameOPResultCode.NotUnionMemberError;
        // A new request would replace one whose cards are not collected yet.
        if (!CardRequestRules.WaitAfter(playerData.playerDBEntity!.LastAskCardTime).IsOver
            || playerData.unionAskingCard is { isAlreadyRecieve: false, HasSpeedUp: false }) return GameOPResultCode.AlreadyAskingError;
        if (playerData.playerCard?.ContainsKey(cardID) != true) return GameOPResultCode.AskingCardsNotUnlockedError;
        var rarity = CardRequestRules.RarityOf(cardID);
        if (!CardRequestRules.TodaysRarities.ContainsKey(rarity)) return GameOPResultCode.CantAskThisCardTodayError;
        return CardRequestRules.HasRequestsLeft(playerData, rarity) ? GameOPResultCode.Success : GameOPResultCode.ReachAskCardLimitError;
    }

    protected override void Apply(PlayerData playerData)
    {
        playerData.playerDBEntity!.LastAskCardTime = TimeControl.GetNowTime();
        CardRequestRules.CountRequest(playerData, CardRequestRules.RarityOf(cardID));
    }
}
