/*
 * Checks the player record as a whole: its trip through protobuf, what the two clearing steps
 * forget, what the copy for other players reveals, and how arena and win streak follow from stored
 * values. Sent does the round trip in memory. Most tests need bare records; the arena test loads
 * the shipped content itself because it compares against a row of the arena table.
 */
using ProtoBuf;

namespace ZarnGame;

public class PlayerDataTests
{
    private static readonly DateTime Day = new(2026, 5, 4);

    [Fact]
    public void AllRecordsComeBackFromTheWire()
    {
        // The records are chosen for their shapes: lists and sets of tuples, tuple keys,
        // dictionaries within dictionaries and lists within dictionaries. The pair (0, 0) and
        // DateTime.MinValue are included because default values are easily lost on the wire.
        var sent = new PlayerData
        {
            playerCard = new() { [7] = new CardDBEntity { CardID = 7, CardPiece = 3 } },
            playerChest = new() { [9] = new ChestDBEntity { Key = 9, ActiveStatus = EChestActiveStatus.IsOpening } },
            pendingAIFriend = [("ai", "Tin")],
            receivedLevelCardRewardSet = [(7, 2), (0, 0)],
            lastTimeVisitShopMain = new() { ["Gift"] = Day, ["never"] = DateTime.MinValue },
            leaderBoardSocialReward =
                new() { [1] = [new SingleBattleSocialRewardDBEntity { strParam = "a" }, new SingleBattleSocialRewardDBEntity { strParam = "b" }] },
            ownedCharSkin = new() { [1011] = new() { ["skin"] = new PlayerOwnedCharSkinDBEntity { charModelID = "skin", IsActive = true } } },
            playerBattleGainResource =
                new() { [Day] = new() { [("res", (FinalRewardType.Soul, "x"))] = new BattleGainResourceRecordDBEntity { intParam = 5 } } },
            knockoutData = new KnockoutForClientData { seasonData = new() { key = 4 }, fightNotifyList = [new() { fightKey = 6 }],
                fightTable = new() { [1] = new() { [2] = new() { key = 8 } } } },
            shopRefreshTable = new() { ["Gift"] = new ShopMainDBEntity { shopId = "Gift",
                slotTable = new() { [2] = new ShopSlotDBEntity { itemList = [new() { ListOfInt = [3, 4] }] } } } },
            tempOpeningChestKey = 9,
        };
        sent.missionController!.AddNewMission(new PlayerMissionDBEntity { Key = 3, mission_type = EMissionType.DailyNormal });
        // The log entry is stored as a specific kind, and that kind must come back, as the type
        // check below shows.
        sent.playerUnion!.unionLogData[1] = new UnionCardRequestLogData(12) { LogKey = 1, Message = "please" };
        sent.playerUnion.donateRecord[12] = new() { ["friend"] = 2 };
        // The order id "A..1" ends up under the key "A". AutoRenewing is false on purpose: a false
        // that is not written would come back as the starting value.
        sent.subscriptionContainer!.AddOneSubscription(new SubscriptionDBEntity { paymentId = "month", OrderId = "A..1", AutoRenewing = false });

        var got = Sent(sent);

        Assert.Equal(3, got.GetCurrentCardPiece(7));
        Assert.Equal(EChestActiveStatus.IsOpening, got.playerChest![9].ActiveStatus);
        Assert.Equal(sent.pendingAIFriend, got.pendingAIFriend);
        Assert.Equal(sent.receivedLevelCardRewardSet, got.receivedLevelCardRewardSet);
        Assert.Equal(sent.lastTimeVisitShopMain, got.lastTimeVisitShopMain);
        Assert.Equal(["a", "b"], got.leaderBoardSocialReward![1].Select(reward => reward.strParam));
        Assert.Equal("skin", got.GetNowActiveCharSkinID(1011));
        Assert.Equal(5, got.playerBattleGainResource![Day][("res", (FinalRewardType.Soul, "x"))].intParam);
        Assert.Equal((4, 6, 8), (got.knockoutData!.seasonData!.key, got.knockoutData.fightNotifyList[0].fightKey, got.knockoutData.fightTable[1][2].key));
        Assert.Equal([3, 4], got.shopRefreshTable!["Gift"].slotTable[2].itemList[0].ListOfInt);
        Assert.Equal([3], got.missionController!.GetMissionsByType(EMissionType.DailyNormal).Keys);
        Assert.Equal(12, Assert.IsType<UnionCardRequestLogData>(got.playerUnion!.unionLogData[1]).askingRecordKey);
        Assert.Equal(2, got.playerUnion.donateRecord[12]["friend"]);
        Assert.False(got.subscriptionContainer!.table["month"]["A"].AutoRenewing);
        // The 9 set above does not travel, so the receiver sees the starting value -1.
        Assert.Equal(-1, got.tempOpeningChestKey);
    }

    [Fact]
    public void ReturningToTheLoginForgetsTheAccount()
    {
        var data = new PlayerData { shopRefreshTable = [], LastRecordReqResKey = 5 };
        data.playerItems["key"] = new PlayerItemDBEntity();

        // The first step drops the cards and resets the request key but keeps the account entity
        // and the friend status.
        data.SoftClearServer();
        Assert.Null(data.playerCard);
        Assert.NotNull(data.playerDBEntity);
        Assert.NotNull(data.friendStatus);
        Assert.Equal(-1, data.LastRecordReqResKey);

        // The second step goes further and drops login data and friend status too. The shop table
        // and the items outlive both steps, so code that runs after a new login cannot take them
        // to be empty.
        data.SoftClearData();
        Assert.Null(data.loginData);
        Assert.Null(data.friendStatus);
        Assert.NotNull(data.shopRefreshTable);
        Assert.Single(data.playerItems);
        // Whoever still asks gets nothing, not an exception.
        Assert.Equal((0, -1, "Default"), (data.GetCurrentCardPiece(7), data.UnionKey, data.GetNowActiveDiceModelID()));
        // CheckHasCards is false even for an empty list, because no card table is left to ask.
        Assert.False(data.isFullyLogin || data.HasFlag("any") || data.hasCompleteCampaign("any") || data.CheckHasCards([]));
        Assert.Equal(GameOPResultCode.EmptyDeckError, data.CheckDeckIsViable(0));
    }

    [Fact]
    public void TheCopyForOthersHoldsOnlyWhatProfilesShow()
    {
        // The private members get values other than their starting ones, so a member copied by
        // accident would show up in the comparison.
        var player = new PlayerDBEntity { AccountName = "Ada", ELO = 300, LoginMethod = LoginType.Quick,
            LongToken = "token", AccountPwdHashed = "hash", RoomID = 8, AccountDiamond = 9 };
        var shown = player.GetPublicPlayerDBEntityData();

        Assert.Equal(("Ada", 300, LoginType.None, "", "", -1, 0),
            (shown.AccountName, shown.ELO, shown.LoginMethod, shown.LongToken, shown.AccountPwdHashed, shown.RoomID, shown.AccountDiamond));
        // Blanking must happen on the copy; if it reached the player's own entity, the login token
        // would be lost.
        Assert.Equal("token", player.LongToken);
    }

    [Fact]
    public void TheArenaFollowsTheRating()
    {
        ShippedContent.Load();
        // The rating is set to exactly the minimum of level 2, so the lower bound belongs to the
        // higher arena. A new player is in level 1.
        var second = ArenaExcelManager.Instance.GetDataByLv(2, EArenaType.Standard)!;
        var player = new PlayerDBEntity();
        Assert.Equal(1, player.ArenaLV);
        player.ELO = second.minELO;
        Assert.Equal(2, player.ArenaLV);
    }

    /// <summary>
    /// Starting from 2, both outcomes lose 0.4 and a win then adds 1, which gives 1.6 or 2.6. The
    /// floats are compared exactly, so reordering the arithmetic can break the test.
    /// </summary>
    [Theory]
    [InlineData(true, 2.6f, 1)]
    [InlineData(false, 1.6f, 0)]
    public void AStreakFadesWithEachBattle(bool isWin, float indicator, int wins)
    {
        var player = new PlayerDBEntity { StraightWinIndicator = 2 };
        player.AddWinCount(isWin);
        Assert.Equal((indicator, wins), (player.StraightWinIndicator, player.WinCount));
    }

    private static PlayerData Sent(PlayerData data)
    {
        var wire = new MemoryStream();
        Serializer.Serialize(wire, data);
        // Without the rewind the reader would find an empty stream and return a record with
        // nothing but starting values.
        wire.Position = 0;
        return Serializer.Deserialize<PlayerData>(wire);
    }
}
