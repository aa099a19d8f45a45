/*
 * Runs once each evening, after the cards are raised, and joins a union first if the player has
 * none. Received cards and gifts are claimed after a check by Do, while donations are checked here
 * and then sent through Gets, because the server may still refuse them.
 */
namespace ZarnGame.Game;

// The union's everyday life: asking for cards, giving some, taking gifts.
public sealed partial class DailyPlayer
{
    private void MeetUnion()
    {
        if (!IsUnlocked("union")) return;
        if (Known.playerUnion is not { hasUnionData: true }) Join();
        // Read again, because Join drops the cached data when it succeeds. If no union took the
        // player, the visit ends here.
        if (Known.playerUnion is not { hasUnionData: true } union) return;
        report.Meet("Union");
        if (Known.unionAskingCard is { } own) Do("union cards", new UnionCard_ReceiveRewardGOP(own.Key), new UnionCard_ReceiveCardRequest(own.Key));
        var deck = Deck;
        // The lowest card level asks first, so the card most behind gets the request if only one
        // is allowed.
        foreach (var card in deck.GetCardsList().Select(static card => card.CardId).OrderBy(id => Known.playerCard![id].CardLevel))
            if (Do("union cards", new UnionCard_AskCardGOP(card), new UnionCard_AskCardRequest(card))) report.Join("Union");
        // Only cards outside the player's own deck are given away. The inner loop repeats until
        // the check or the server refuses.
        foreach (var request in union.askingCards.Values.Where(request => request.IsOpen && !deck.CheckDeckHasSpecificCard(request.CardID)).ToList())
            while (new UnionCard_DonateCardGOP(request.Key).check(Known).IsGeneralSuccsess()
                && Gets("Union donations", new UnionCard_DonateCardRequest(request.Key))) { }
        foreach (var gift in union.sharedGifts.Keys.ToList())
            if (Do("union gifts", new UnionGift_ReceiveGiftGOP(gift), new UnionGift_ReceiveGiftRequest(gift))) report.Join("Union gifts");
    }

    private void Join()
    {
        var filter = new SearchUnionConstraintData { canJoinOnly = true, maxMemberCount = GameDefinitions.Instance.MAX_UNION_MEMBER };
        var open = client.Ask<SearchUnionResponse>(new SearchUnionRequest("", filter)).Require().unions!;
        // Unions that don't accept everybody are passed over. If one refuses, the next is tried.
        foreach (var key in open.Where(static entry => entry.Value.unionDB!.JoinType == (int)UnionJoinType.AcceptAll).Select(static entry => entry.Key))
        {
            if (!client.Ask<JoinUnionResponse>(new JoinUnionRequest(key)).ResultCode.IsGeneralSuccsess()) continue;
            Book("union");
            return;
        }
    }
}
