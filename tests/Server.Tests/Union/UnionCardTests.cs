/*
 * Plays card requests and shared gifts in a union through from asking or buying to collecting and
 * expiry. xUnit builds a new instance for each test, so the constructor gives each its own server,
 * with ann as founder and bo as a plain member. The tests send requests through these clients,
 * move the server's date past a deadline, and then compare refusal codes and totals. The expected
 * totals build on what the fixture hands out: 20 pieces of each card, 1000 coins and 1000
 * diamonds.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class UnionCardTests : UnionFixture
{
    private readonly TestClient ann;
    private readonly TestClient bo;
    private readonly int unionKey;

    /// <summary>
    /// The innermost assignment runs first: ann exists before the union is founded, and its key is
    /// stored before bo enters it.
    /// </summary>
    public UnionCardTests() => bo = Enter(unionKey = Found(ann = Person()));

    [Fact]
    public void DonationsAreLimitedAndCollectedOnceWhenTheTimeIsOver()
    {
        var request = AskForCard(ann);
        Assert.Equal(AlreadyAskingError, ann.Refusal(new UnionCard_AskCardRequest(request.CardID)));
        Assert.Equal(OwnedAskingRecordError, ann.Refusal(new UnionCard_DonateCardRequest(request.Key)));
        Assert.Equal(AskingCardsNotUnlockedError, bo.Refusal(new UnionCard_AskCardRequest(-1)));
        Assert.Equal(CantAskThisCardTodayError, bo.Refusal(new UnionCard_AskCardRequest(bo.Data.playerDeck!.Values.First().CharacterCardId)));

        // Five copies use up what bo may give to this record: his pieces fall from 20 to 15, and
        // each copy pays him coins and the union points. The two donation requests then report the
        // same limit with different codes.
        for (var copy = 0; copy < 5; copy++) bo.Do(new UnionCard_DonateCardRequest(request.Key));
        Assert.Equal(UnionCard_Donate_ThisRecordLimitReachError, bo.Refusal(new UnionCard_DonateCardRequest(request.Key)));
        Assert.Equal(DonateLimitReachError, bo.Refusal(new DonateCardRequest(request.Key)));
        var reward = Server.Run(static () => DonationRewardExcelManager.Instance.GetEntityByRarity(CardRarityType.normal)!);
        Assert.Equal(
            (15, 1000 + 5 * reward.gainMoney, 5 * reward.gainDonationPoint),
            (PiecesOf(bo, request), bo.Player.AccountMoney, UnionOf(bo).unionDB!.DonationPoint));
        Assert.Equal(5, ann.TakeEvents<UnionCard_DonateCardEvent>().Count);
        Assert.Equal(UnionCard_ReceiveReward_NotExpireYet, ann.Refusal(new UnionCard_ReceiveCardRequest(request.Key)));

        // The request has left the union's list by now, yet ann can still collect by its key,
        // once: 20 + 5 = 25 pieces.
        Server.MoveDate(TimeSpan.FromHours(8.1));
        Assert.Empty(UnionOf(bo).askingCards);
        ann.Do(new UnionCard_ReceiveCardRequest(request.Key));
        Assert.Equal(UnionCard_ReceiveReward_AlreadyReceive, ann.Refusal(new UnionCard_ReceiveCardRequest(request.Key)));
        Assert.Equal(25, PiecesOf(ann, request));
    }

    [Fact]
    public void SkippingTheWaitCostsDiamondsAndHandsOutTheCopiesOnce()
    {
        var request = AskForCard(ann);
        bo.Do(new UnionCard_DonateCardRequest(request.Key));
        Server.MoveDate(TimeSpan.FromMinutes(30));

        ann.Do(new UnionCard_ResetCooldownRequest(1));

        // Skipping costs 75 of the 1000 diamonds here and pays out bo's copy at once, 20 + 1 = 21.
        Assert.Equal((925, 21), (ann.Player.AccountDiamond, PiecesOf(ann, request)));
        Assert.Equal(UnionCard_AlreadyBoostError, ann.Refusal(new UnionCard_ResetCooldownRequest(1)));
        Assert.Equal(NoSuchAskingRecordError, bo.Refusal(new UnionCard_DonateCardRequest(request.Key)));
        // Passing the time at which the request would have ended anyway must not pay out a second
        // time.
        Server.MoveDate(TimeSpan.FromHours(8));
        Assert.Equal(UnionCard_ReceiveReward_AlreadyReceive, ann.Refusal(new UnionCard_ReceiveCardRequest(request.Key)));
    }

    [Fact]
    public void TheWaitAfterTheDaysLastRequestCantBeSkipped()
    {
        AskForCard(ann);
        ann.Change(static data =>
        {
            // Counts the full allowance of each of today's rarities, so that no further request is
            // left today to skip the wait for.
            foreach (var (rarity, times) in CardRequestRules.TodaysRarities)
                for (var request = 0; request < times; request++) CardRequestRules.CountRequest(data, rarity);
        });
        var diamonds = ann.Player.AccountDiamond;

        Assert.Equal(ReachAskCardLimitError, ann.Refusal(new UnionCard_ResetCooldownRequest(1)));
        Assert.Equal(diamonds, ann.Player.AccountDiamond);
    }

    [Fact]
    public void WhoeverGoesKeepsTheirCopiesAndTodaysPointsUntilMidnight()
    {
        var (anns, bos) = (AskForCard(ann), AskForCard(bo));
        ann.Do(new UnionCard_DonateCardRequest(bos.Key));
        // Sets the points directly instead of making bo donate for them; at 60 his next donation
        // is refused.
        Server.Run(() => Server.Get<Unions>().Find(unionKey)!.Member(bo.Key)!.DonationPointAcquiredDaily = 60);

        ann.Do(new KickMemberRequest(bo.Key));

        // The copy that ann gave reaches bo although the kick ends his request: 20 + 1 = 21.
        Assert.Equal(21, bo.WaitFor<ReceiveDonationEvent>().card!.CardPiece);
        Assert.Equal([anns.Key], UnionOf(ann).askingCards.Keys);
        Assert.Null(bo.Data.unionAskingCard);
        bo.Do(new JoinUnionRequest(unionKey));
        // Leaving and coming back resets neither the wait for the next request nor the day's
        // points.
        Assert.Equal(UnionCard_CDIsNotArrive, bo.Refusal(new UnionCard_AskCardRequest(bos.CardID)));
        Assert.Equal(UnionCard_Donate_DonatePointrLimitReachError, bo.Refusal(new UnionCard_DonateCardRequest(anns.Key)));
        // The server started at 8:00, so 17 hours lead to 1:00 on the next day.
        Server.MoveDate(TimeSpan.FromHours(17));
        Assert.Equal(0, bo.TakeEvents<UpdateUnionDataEvent>()[^1].memberData!.memberDBEntity!.DonationPointAcquiredDaily);
    }

    [Fact]
    public void MatesFillARequestWhileTheGameIsOffAndAreNamedInTheNextLoadOnly()
    {
        var cy = Enter(unionKey: 1);
        var request = AskForCard(cy);

        Server.Stop();
        Server.Clock.MoveDate(TimeSpan.FromDays(3));
        Server.Start();
        cy.Reconnect();

        // The tuple loads the data once and finds all ten mates; the second load below must find
        // none, so the order of these calls matters.
        Assert.Equal((10, 10), (cy.Data.unionAskingCard!.ReceiveNumber, NamedMates()));
        // The request of cy ran out days ago, so what is listed now was asked by others.
        Assert.NotEmpty(UnionOf(cy).askingCards);
        Assert.Equal(0, NamedMates());
        cy.Do(new UnionCard_ReceiveCardRequest(request.Key));
        Assert.Equal(30, PiecesOf(cy, request));

        int NamedMates() =>
            cy.Ask<GetAllPlayerDataResponse>(new GetAllPlayerDataRequest(cy.Credentials)).retData!.notReceivedDonateCardNotifications?.Count ?? 0;
    }

    [Fact]
    public void ABoughtGiftIsTakenOnceWithinADayByThoseWhoWereThere()
    {
        var (stranger, slot) = (Person(), ann.Data.GetShopByShopId("UnionGifts")!.slotTable.Values.Last());
        Assert.Equal(ShopItemNotExist, stranger.Refusal(new BuyShopItemRequest(slot, "UnionGifts", adTokenKey: AdRules.NoAdKey)));
        ann.Do(new BuyShopItemRequest(slot, "UnionGifts", adTokenKey: AdRules.NoAdKey));
        // Only the log entry sent to the members carries the key of the gift, so it is read from
        // bo's event.
        var take = new UnionGift_ReceiveGiftRequest(((UnionEveryOneGiftLogData)bo.WaitFor<AddUnionLogEvent>().log!).shareGiftID);

        bo.Do(take);

        var coins = Server.AmountOf(RewardType.money, () => UnionSharedGiftExcelManager.Instance.GetDataByID(slot.itemList[0].itemName)!.rewardList);
        Assert.Equal(1000 + coins, bo.Player.AccountMoney);
        Assert.Equal(AlreadyReceiveThisUnionGiftError, bo.Refusal(take));
        // The stranger joins only now, after the purchase, and is refused for that although the
        // gift has not expired.
        Assert.Equal(PlyerJoinTimeLaterThanGiftTimeError, Enter(unionKey, person: stranger).Refusal(take));
        Server.MoveDate(TimeSpan.FromHours(24));
        Assert.Equal(SharedGiftExpireError, ann.Refusal(take));
    }

    private static int PiecesOf(TestClient person, UnionAskingCardDBEntity request) => person.Data.playerCard![request.CardID].CardPiece;
}
