using ProtoBuf;

namespace ZarnGame;

/// <summary>
/// All records of a player's account. Collections that were not loaded, or were cleared at logout, are <c>null</c>; the queries treat them as empty.
/// </summary>
[ProtoContract]
public partial class PlayerData
{
    [ProtoMember(10)] public LoginData? loginData;
    [ProtoMember(20)] public PlayerDBEntity? playerDBEntity;

    [ProtoMember(70)] public Dictionary<int, CardDBEntity>? playerCard = [];
    [ProtoMember(80)] public SortedDictionary<int, ChestDBEntity>? playerChest = [];
    [ProtoMember(90)] public SortedDictionary<int, DeckDBEntity>? playerDeck = [];
    /// <summary>What other players see.</summary>
    [ProtoMember(95)] public LastBattleDeckDBEntity? playerLastBattleDeck;

    /// <summary>Friends by key.</summary>
    [ProtoMember(100)] public Dictionary<string, SmallPlayerData>? friendStatus = [];
    /// <summary>Invitations received, by their sender.</summary>
    [ProtoMember(110)] public Dictionary<string, PendingFriendDBEntity>? pendingFriend = [];
    /// <summary>Players who haven't answered yet.</summary>
    [ProtoMember(111)] public HashSet<string>? waitingFriend = [];
    /// <summary>Invited computer players: their ids and names.</summary>
    [ProtoMember(112)] public HashSet<(string, string)>? pendingAIFriend = [];
    [ProtoMember(120)] public SortedDictionary<int, MailDBEntity>? playerMail = [];

    [ProtoMember(130)] public Dictionary<string, PlayerFlagDBEntity>? playerFlag = [];
    [ProtoMember(140)] public PlayerMissionController? missionController;

    [ProtoMember(150)] public UnionData? playerUnion;
    /// <summary>The player's own membership.</summary>
    [ProtoMember(155)] public UnionMemberData? unionMemberData;
    [ProtoMember(156)] public Dictionary<CardRarityType, UnionCardRarityRequestedDBEntity>? cardRarityRequestedList;

    [ProtoMember(158)] public Dictionary<string, PlayerItemDBEntity> playerItems = [];
    /// <summary>Timed reward bonuses.</summary>
    [ProtoMember(159)] public Dictionary<string, PlayerBuffDBEntity> playerBuffs = [];
    [ProtoMember(160)] public Dictionary<string, EmojiDBEntity>? playerEmoji = [];
    [ProtoMember(161)] public Dictionary<int, ProfilePhotoDBEntity>? playerProfilePhoto = [];
    /// <summary>By the id of the medal.</summary>
    [ProtoMember(162)] public Dictionary<string, List<PlayerOwnedMedalDBEntity>> playerMedals = [];
    /// <summary>By loadout slot.</summary>
    [ProtoMember(165)] public Dictionary<int, UsingEmojiDBEntity>? playerUsingEmoji = [];

    [ProtoMember(170)] public PlayerSettingDBEntity? playerSetting;
    [ProtoMember(190)] public Dictionary<int, PastBattleRivalsDBEntity>? pastBattleRivals = [];
    [ProtoMember(200)] public Dictionary<string, SmallPlayerData>? serverRecommendPlayer = [];

    /// <summary>Shops that the server has filled.</summary>
    [ProtoMember(225)] public Dictionary<string, ShopMainDBEntity>? shopRefreshTable;
    /// <summary>Shops that each device fills by itself.</summary>
    [Stored(1)] public Dictionary<string, ShopMainDBEntity>? shopRegularTable;
    [ProtoMember(230)] public Dictionary<EMissionChainType, PlayerMissionChainDBEntity>? missionChain = [];
    [ProtoMember(240)] public List<FortuneCardDBEntity>? fortuneCardList = [];
    /// <summary>By the type of the chest.</summary>
    [ProtoMember(245)] public Dictionary<string, List<ChestFixCardDBEntity>>? chestFixCardTable;
    [ProtoMember(250)] public BattleEventData? battleEventData;
    [ProtoMember(260)] public UnionAskingCardDBEntity? unionAskingCard;
    /// <summary>By campaign.</summary>
    [ProtoMember(270)] public SortedDictionary<string, PlayerCampaignDBEntity>? campaignDBEntity = [];
    /// <summary>By arena level.</summary>
    [Stored(2)] public Dictionary<int, PlayerArenaDataDBEntity>? playerArenaData;
    [ProtoMember(280)] public Dictionary<string, ShopTimeTokenDBEntity>? timeTokens;

    [ProtoMember(290)] public List<AnnouncementDBEntity>? currentAnnouncement = [];
    /// <summary>Card and level.</summary>
    [ProtoMember(295)] public HashSet<(int, int)>? receivedLevelCardRewardSet = [];
    /// <summary>Card and step.</summary>
    [ProtoMember(296)] public HashSet<(int, int)>? receivedCardExpertPointRewardSet = [];
    /// <summary>Donations that the player was not told of yet.</summary>
    [ProtoMember(300)] public List<DonateCardRecordData>? notReceivedDonateCardNotifications = [];
    [ProtoMember(305)] public SubscriptionContainer? subscriptionContainer;
    /// <summary>What was ever subscribed.</summary>
    [ProtoMember(311)] public List<string>? subscriptionHistory = [];

    [ProtoMember(330)] public PayRankLeaderBoardMainDBEntity? current_PayRankLeaderBoard;
    /// <summary>The player's rank on each of its boards.</summary>
    [ProtoMember(340)] public Dictionary<string, int>? current_PayRankLeaderBoardSelfRankDic;
    /// <summary>Running events.</summary>
    [ProtoMember(350)] public Dictionary<string, SingleBattleMainDBEntity>? SingleBattle_Current;
    /// <summary>The best fight of each run.</summary>
    [ProtoMember(355)] public Dictionary<int, SingleBattleFightDBEntity>? highestPointOfEachSingleBattle;
    /// <summary>The highest reward of each run.</summary>
    [ProtoMember(356)] public Dictionary<int, int>? highestRewardIndexGetOfEachSingleBattle;
    /// <summary>The battles in each run.</summary>
    [ProtoMember(357)] public Dictionary<int, int>? participateTimeOfEachSingleBattle;
    [ProtoMember(358)] public Dictionary<string, SingleBattleLeaderboardRewardDBEntity> singleBattleLeaderboardData = [];

    [ProtoMember(400)] public Dictionary<string, DateTime> lastTimeVisitShopMain = [];
    [ProtoMember(410)] public HashSet<int> hasClickShopSlotInfoButtonSet = [];
    [ProtoMember(420)] public Dictionary<int, List<SingleBattleSocialRewardDBEntity>>? leaderBoardSocialReward = [];

    [ProtoMember(500)] public Dictionary<string, PlayerOwnedDiceDBEntity>? ownedDice = [];
    /// <summary>By character, then by look.</summary>
    [ProtoMember(501)] public Dictionary<int, Dictionary<string, PlayerOwnedCharSkinDBEntity>>? ownedCharSkin = [];
    [ProtoMember(502)] public Dictionary<EWonderType, Dictionary<string, PlayerOwnedWonderDBEntity>> ownedWonderSkin = [];
    [ProtoMember(520)] public Dictionary<int, PointCardShopDonePaymentDBEntity>? notClaimedPointCardPaymentItem = [];
    [ProtoMember(530)] public Dictionary<int, ReceiveAccumulatePayRewardDBEntity>? playerReceiveAccumulatePayRecord = [];

    [ProtoMember(600)] public Dictionary<EUnionActivityType, UnionActivityDBEntity> currentUnionActivity = [];
    [ProtoMember(601)] public ShoppingActivityDBEntity? unionShoppingActivity;
    [ProtoMember(602)] public Dictionary<int, UnionActivityLeaderboardRewardDBEntity>? unionActivityLeaderboardRewardData;
    /// <summary>The player's battles in the union's shopping event.</summary>
    [ProtoMember(603)] public List<UnionShoppingActMemberRecordDBEntity> myPlayRecordList = [];
    /// <summary>By run of the shopping event.</summary>
    [ProtoMember(610)] public Dictionary<int, List<PlayerBuyActivityTicketRecordDBEntity>>? playerBuyActivityTicketRecords = [];

    [ProtoMember(625)] public PvPFairFightEventMainDBEntity? currentPvPFairFightEvent;
    /// <summary>Rounds by event.</summary>
    [ProtoMember(630)] public Dictionary<int, List<PvPFairFightPlayerMainDBEntity>>? playerPvPFairFightOverallData = [];
    /// <summary>By event, one for each board.</summary>
    [ProtoMember(635)] public Dictionary<int, List<PvPFairFightPlayerLeaderboardDBEntity>> playerPvPFairFightleaderboardData = [];

    [ProtoMember(650)] public List<ReceiveLoginNthDayRewardDBEntity>? playerReceiveLoginRewardData = [];
    [ProtoMember(651)] public List<ReceiveLoginNActivityRewardDBEntity> playerReceiveLoginActivityRewardData = [];
    [ProtoMember(660)] public IntervalPaymentManager? intervalPaymentManager;

    [ProtoMember(670)] public Dictionary<string, PlayerOwnedDecoDBEntity>? playerOwnedDecoData = [];
    [ProtoMember(671)] public List<PlayerUsingDecoDBEntity>? playerNowUsingDecos = [];
    [ProtoMember(672)] public Dictionary<string, PlayerOwnedDecoPiecesDBEntity>? playerOwnedDecoPiecesData = [];
    /// <summary>Layouts of the homeland by index.</summary>
    [ProtoMember(673)] public SortedDictionary<int, PlayerDecoDeckDBEntity>? playerDecoDeck = [];

    [ProtoMember(674)] public LotteryMainDBEntity? currentLottery;
    [ProtoMember(675)] public List<LotteryTicketDBEntity>? currentLotteryTickets = [];
    [ProtoMember(676)] public List<LotteryTicketDBEntity>? lastLotteryTickets = [];
    /// <summary>By day.</summary>
    [ProtoMember(700)] public Dictionary<DateTime, Dictionary<(
        string Resource, (FinalRewardType Type, string Item) Reward), BattleGainResourceRecordDBEntity>>? playerBattleGainResource = [];

    /// <summary>Refreshes of the shop that advertisements paid for.</summary>
    [ProtoMember(801)] public int AdRefreshShopCount;
    [ProtoMember(802)] public RefreshWithAdRecordDBEntity? playerLastAdFreeGacha;
    [ProtoMember(901)] public List<string>? invitationCodeList = [];
    [ProtoMember(810)] public KnockoutForClientData? knockoutData;
    [ProtoMember(900)] public MultiFFA_MainDBEntity? ffaMainData;
    [ProtoMember(910)] public MultiFFA_PlayerDBEntity? ffaPlayerData;

    // Members that are never serialised.
    /// <summary>Whether all of the player's data has arrived.</summary>
    public bool isGetAllFinish;
    /// <summary>Is called for each subscription when privileges are looked at anew.</summary>
    public Action<PlayerData, SubscriptionDBEntity>? recheckSubscriptionCallBack;
    public int LastRecordReqResKey = -1;
    public int lastLogRoundTripTime;
    public long lastLogHandlerTime;
    /// <summary>-1 if no player caused it.</summary>
    public int tempOpeningChestKey = -1;
    public bool isFullyLoadedFromDataBase;
    public bool alreadyCheckShop;
    /// <summary>Recent opponents to avoid in match-making, by mode.</summary>
    [Stored(3)] public Dictionary<EGameMode, List<string>> blockPlayerTable = [];
    /// <summary>The dictionary reused by <see cref="GetAllShowedShopData"/>.</summary>
    public Dictionary<string, ShopMainDBEntity> _allShopMainDataTableTemp = [];

    public PlayerData()
    {
        loginData = new LoginData();
        playerDBEntity = new PlayerDBEntity();
        playerLastBattleDeck = new LastBattleDeckDBEntity();
        missionController = new PlayerMissionController();
        playerUnion = new UnionData();
        playerSetting = new PlayerSettingDBEntity();
        subscriptionContainer = new SubscriptionContainer();
        intervalPaymentManager = new IntervalPaymentManager();
        currentLottery = new LotteryMainDBEntity();
        ffaMainData = new MultiFFA_MainDBEntity();
        ffaPlayerData = new MultiFFA_PlayerDBEntity();
    }
}
