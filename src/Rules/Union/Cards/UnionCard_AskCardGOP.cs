/*
 * Opens a new card request for the player, who must own the card, and counts it for missions.
 */
namespace ZarnGame;

/// <summary>Asks the union for copies of a card.</summary>
public sealed class UnionCard_AskCardGOP(int cardId) : UnionCard_BaseGOP
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (base.check(playerData) is var membership and not GameOPResultCode.Success) return membership;
        if (playerData.playerCard?.ContainsKey(cardId) != true) return GameOPResultCode.AskingCardsNotUnlockedError;
        if (!CardRequestRules.TodaysRarities.ContainsKey(CardRequestRules.RarityOf(cardId))) return GameOPResultCode.CantAskThisCardTodayError;
        // Tests the current request as well as the time of the last one.
        return CardRequestRules.CheckMayAsk(playerData);
    }

    protected override void Apply(PlayerData playerData)
    {
        // Stored on the player too, because the wait must outlast a request that disappears with
        // its union.
        playerData.playerDBEntity!.LastAskCardTime = TimeControl.GetNowTime();
        playerData.unionAskingCard = CardRequestRules.NewRequest(playerData, cardId);
        playerData.missionController?.AddMissionProgress(EMissionRuleType.UnionDonate_AskDonate, 1, "None");
        AbsorbMissionProgress(playerData);
    }
}
