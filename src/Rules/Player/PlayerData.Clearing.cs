/*
 * Resets the player's data between logins and fills gaps after a load. SoftClearData drops the
 * login, the account and the friends, then calls SoftClearServer for further members, which can
 * also run alone. Null then means not loaded; CreateMissingMembers turns many of those nulls into
 * empty objects once a full load is in. A new member may need a line in both the clearing and the
 * creating method.
 */
namespace ZarnGame;

public partial class PlayerData
{
    /// <summary>Clears the data when the player returns to the login.</summary>
    public void SoftClearData()
    {
        loginData = null;
        // NoteBattleGain reads this without a null check, so it must not run until an account is
        // loaded again.
        playerDBEntity = null;
        friendStatus = null;
        SoftClearServer();
    }

    /// <summary>Like <see cref="SoftClearData"/>, but keeps the account and its friends.</summary>
    public void SoftClearServer()
    {
        LastRecordReqResKey = -1;
        playerCard = null;
        playerChest = null;
        // Until decks are loaded again, GetDecksByType returns an empty result and
        // CheckDeckIsViable answers EmptyDeckError.
        playerDeck = null;
        playerLastBattleDeck = null;
        pendingFriend = null;
        waitingFriend = null;
        pendingAIFriend = null;
        playerMail = null;
        playerFlag = null;
        missionController = null;
        playerUnion = null;
        playerEmoji = null;
        playerProfilePhoto = null;
        playerUsingEmoji = null;
        playerSetting = null;
        pastBattleRivals = null;
        serverRecommendPlayer = null;
        missionChain = null;
        fortuneCardList = null;
        unionAskingCard = null;
        campaignDBEntity = null;
        currentAnnouncement = null;
        receivedLevelCardRewardSet = null;
        receivedCardExpertPointRewardSet = null;
        notReceivedDonateCardNotifications = null;
        subscriptionContainer = null;
        subscriptionHistory = null;
        ownedCharSkin = null;
        leaderBoardSocialReward = null;
        ownedDice = null;
        notClaimedPointCardPaymentItem = null;
        playerReceiveAccumulatePayRecord = null;
        playerBuyActivityTicketRecords = null;
        currentPvPFairFightEvent = null;
        playerPvPFairFightOverallData = null;
        playerReceiveLoginRewardData = null;
        invitationCodeList = null;
        intervalPaymentManager = null;
        playerOwnedDecoData = null;
        playerNowUsingDecos = null;
        playerOwnedDecoPiecesData = null;
        playerDecoDeck = null;
        currentLottery = null;
        currentLotteryTickets = null;
        lastLotteryTickets = null;
        // GetBattleGainOfToday reads null as 0, so the day's sums are unknown until they are
        // loaded again. CreateMissingMembers leaves this one null, and NoteBattleGain builds it
        // when needed.
        playerBattleGainResource = null;
        ffaMainData = null;
        ffaPlayerData = null;
    }

    /// <summary>Empty collections and absent records don't travel; this creates them after a full load.</summary>
    public void CreateMissingMembers()
    {
        // Each assignment keeps what the load has brought and fills in only what is null, so
        // running this twice changes nothing more.
        friendStatus ??= [];
        pendingFriend ??= [];
        // Null and empty differ for CheckHasCards: asked about no cards at all, it returns false
        // for null and true for an empty collection.
        playerCard ??= [];
        playerChest ??= [];
        playerDeck ??= [];
        playerMail ??= [];
        playerUnion ??= new();
        unionMemberData ??= new();
        playerFlag ??= [];
        playerLastBattleDeck ??= new();
        playerSetting ??= new();
        waitingFriend ??= [];
        pastBattleRivals ??= [];
        serverRecommendPlayer ??= [];
        missionChain ??= [];
        pendingAIFriend ??= [];
        cardRarityRequestedList ??= [];
        timeTokens ??= [];
        playerArenaData ??= [];
        playerProfilePhoto ??= [];
        notReceivedDonateCardNotifications ??= [];
        subscriptionContainer ??= new();
        receivedLevelCardRewardSet ??= [];
        SingleBattle_Current ??= [];
        highestPointOfEachSingleBattle ??= [];
        highestRewardIndexGetOfEachSingleBattle ??= [];
        ownedDice ??= [];
        ownedCharSkin ??= [];
        playerBuyActivityTicketRecords ??= [];
        notClaimedPointCardPaymentItem ??= [];
        playerReceiveAccumulatePayRecord ??= [];
        participateTimeOfEachSingleBattle ??= [];
        playerPvPFairFightOverallData ??= [];
        playerReceiveLoginRewardData ??= [];
        playerOwnedDecoData ??= [];
        playerNowUsingDecos ??= [];
        knockoutData ??= new();
        invitationCodeList ??= [];
    }
}
