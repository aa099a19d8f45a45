/*
 * Keeps a player's account: login data, profile, rating, battle counts, currencies and the times
 * of past refreshes. Most members are plain storage that callers set, but a few carry rules.
 * Setting ELO drops the cached arena row that ArenaLV reads, CrownMissionParam never reads as
 * empty, and AddWinCount updates the streak and the wins together. Members marked ProtoMember are
 * serialized under their number, so a number must keep its meaning; those marked only Stored are
 * left out by protobuf. GetPublicPlayerDBEntityData gives the reduced copy for other players,
 * while Clone copies everything.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's account.</summary>
[ProtoContract]
public class PlayerDBEntity
{
    private const string NoMission = "None";
    /// <summary>
    /// The share of the streak that is left after each battle, won or lost.
    /// </summary>
    private const float straightWinDecreaseRate = 0.8f;

    private int mELO;
    private string mCrownMissionParam = "";
    /// <summary>
    /// The row for the current ELO, filled by ArenaLV at its first read. When no row is found this
    /// stays null, so ArenaLV answers 1 and searches again next time.
    /// </summary>
    private ArenaExcelEntity? arenaExcel;

    [ProtoMember(10)] public string PlayerKey { get; set; } = "";
    /// <summary>Known to the server alone, as are the email address, the push token and the previous login.</summary>
    [Stored(1)] public bool isFrozen { get; set; }
    [ProtoMember(20)] public LoginType LoginMethod { get; set; }
    [ProtoMember(30)] public string AccountUniqueID { get; set; } = "";
    [ProtoMember(35)] public string ConnectedSNID_OnlyForSNFriend { get; set; } = "";
    [ProtoMember(40)] public string AccountPwdHashed { get; set; } = "";
    [ProtoMember(50), EndTime] public DateTime LongTokenExpireTime { get; set; }
    [ProtoMember(60)] public string LongToken { get; set; } = "";
    [Stored(2)] public string email { get; set; } = "";
    /// <summary>The client's version number when the account was made, or a mark of the time before it was kept.</summary>
    [ProtoMember(70)] public string startGameVersion { get; set; } = "";

    [ProtoMember(1010)] public DateTime registerTime { get; set; }
    [ProtoMember(1020)] public string lastMachineCode { get; set; } = "";
    [ProtoMember(1030)] public string lastIP { get; set; } = "";
    [ProtoMember(1040)] public string lastCountry { get; set; } = "";
    [ProtoMember(1050)] public string lastGameVersion { get; set; } = "";
    [ProtoMember(1060)] public DateTime lastLoginTime { get; set; }
    [ProtoMember(1061)] public DateTime lastLoginOrLogoutTime { get; set; }
    [ProtoMember(1065)] public DateTime missionCheckTime { get; set; }
    /// <summary>An account of the game's makers: test functions work for it.</summary>
    [ProtoMember(1070)] public bool IsMakerData { get; set; }
    /// <summary>
    /// Has no ProtoMember, so it isn't part of the serialized message.
    /// </summary>
    [Stored(3), DoNotRecord] public string beaconToken { get; set; } = "";

    [ProtoMember(2010)] public string AccountName { get; set; } = "";
    /// <summary>
    /// Card level-ups that are paid in souls also need this to reach the level that the table row
    /// asks for.
    /// </summary>
    [ProtoMember(2020)] public int AccountLevel { get; set; }
    [ProtoMember(2030)] public int AccountExp { get; set; }
    [ProtoMember(2040)] public string SelfIntroduction { get; set; } = "";
    [ProtoMember(2050)] public int PortraitID { get; set; }
    [ProtoMember(2060)] public bool IsFirstTimeToChangeName { get; set; }
    /// <summary>
    /// Other players get -1 here, as in RoomID and ChestMissionCycleIndex, in place of the real
    /// value.
    /// </summary>
    [ProtoMember(2070)] public int tutorialType { get; set; }
    [ProtoMember(2072)] public int tutorialFightLine { get; set; }
    [ProtoMember(2080)] public string invitationCode { get; set; } = "";
    [ProtoMember(2090)] public bool hasUsedInvitation { get; set; }
    [ProtoMember(2091)] public int oldTutorialType { get; set; }
    [ProtoMember(2092)] public int oldTutorialFightLine { get; set; }

    /// <summary>The battle room the player is in; -1 for none.</summary>
    [ProtoMember(3010)] public int RoomID { get; set; }

    [ProtoMember(3020)]
    public int ELO
    {
        get => mELO;
        set
        {
            mELO = value;
            // The row may belong to another arena now. Code that writes mELO directly would leave
            // ArenaLV at the old one.
            arenaExcel = null;
        }
    }

    /// <summary>
    /// Setting ELO doesn't raise this; whoever changes the rating has to keep it up to date.
    /// </summary>
    [ProtoMember(3030)] public int HighestELO { get; set; }
    [ProtoMember(3040)] public int WinCount { get; set; }
    /// <summary>
    /// AddWinCount leaves this alone, so the caller counts the battle itself.
    /// </summary>
    [ProtoMember(3050)] public int TotalPlayCount { get; set; }
    [ProtoMember(3060)] public int LastUsedDeckID { get; set; }
    [ProtoMember(3065)] public int LastUsedDeckIDForSingleMode { get; set; }
    [ProtoMember(3066)] public int LastUsedDeckIDForGuildBoss { get; set; }
    /// <summary>For the kinds of battle that have no member of their own; see <see cref="DeckChoice"/>.</summary>
    [ProtoMember(3067)] public Dictionary<LastDeckType, int> LastUsedDecks { get; set; } = [];
    /// <summary>Grows with each win and fades with each battle.</summary>
    [ProtoMember(3070)] public float StraightWinIndicator { get; set; }
    [ProtoMember(3080)] public EAICardUsageLimit AICardUsageLimit { get; set; }

    /// <summary>
    /// Pays for the level-ups of normal cards, except legendary ones. The cost of several levels is
    /// added up before it is compared with this.
    /// </summary>
    [ProtoMember(4010)] public int AccountMoney { get; set; }
    [ProtoMember(4020)] public int AccountDiamond { get; set; }
    [ProtoMember(4025)] public int AccountGachaTicket { get; set; }
    [ProtoMember(4030)] public int ChestCycleIndex { get; set; }
    [ProtoMember(4040)] public int ObtainWinGoldRewardCount { get; set; }
    /// <summary>
    /// Pays for the level-ups of characters and of legendary cards, in place of gold.
    /// </summary>
    [ProtoMember(4050)] public int AccountSoul { get; set; }
    [ProtoMember(4060)] public int PVEStoryPermissionCount { get; set; }
    [ProtoMember(4070)] public DateTime PVEStoryPermissionUpdateTime { get; set; }

    [ProtoMember(5010)] public int MissionPoint { get; set; }
    [ProtoMember(5020)] public int RemainRefreshDailyMissionTime { get; set; }
    [ProtoMember(5030)] public DateTime LatestObtainDailyFreeTime { get; set; }
    [ProtoMember(5040)] public int ChestMissionCycleIndex { get; set; }
    [ProtoMember(5050)] public bool haveCrownUpdate { get; set; }

    [ProtoMember(5060)]
    public string CrownMissionParam
    {
        // The first read of an empty value also stores the mark, so callers and the serializer get
        // "None" and needn't test for null or empty text.
        get => string.IsNullOrEmpty(mCrownMissionParam) ? mCrownMissionParam = NoMission : mCrownMissionParam;
        set => mCrownMissionParam = string.IsNullOrEmpty(value) ? NoMission : value;
    }

    [ProtoMember(5070)] public int rewardMapTotalStep { get; set; }
    [ProtoMember(5071)] public int remainTimesToUseRewardMapToday { get; set; }
    [ProtoMember(5072)] public DateTime lastRefreshRewardMapRemainsTime { get; set; }
    [ProtoMember(5080)] public DateTime lastPrivilegeNewMissionWorkTime { get; set; }
    [ProtoMember(5081)] public DateTime lastPrivilegeDailyDiamondReceiveTime { get; set; }

    [ProtoMember(6010)] public DateTime LastShopItemRefreshTime { get; set; }
    [ProtoMember(6012)] public DateTime LastFortuneChestRefreshTime { get; set; }
    [ProtoMember(6020)] public int LastRefreshArenaLv { get; set; }
    [ProtoMember(6030)] public int LastRefreshedPlayerLv { get; set; }
    [ProtoMember(6040)] public int LastArenaGiftRank { get; set; }
    [ProtoMember(6050)] public int totalPaymentValue { get; set; }

    [ProtoMember(7010)] public DateTime LastAskCardTime { get; set; }
    [ProtoMember(7020)] public DateTime LastReadUnionMsgTime { get; set; }
    [ProtoMember(7021)] public DateTime LastReadUnionCardMsgTime { get; set; }

    [ProtoMember(8001)] public int totalReplayView { get; set; }
    [Stored(4)] public DateTime prevLoginTime { get; set; }
    [ProtoMember(8011)] public int loginDaysCount { get; set; }

    /// <summary>The standard arena of the player's rating.</summary>
    public int ArenaLV =>
        (arenaExcel ??= ArenaExcelManager.Instance.GetDataByELO(ELO, EArenaType.Standard))?.arenaLv ?? 1;

    /// <summary>Counts a finished battle toward the player's streak.</summary>
    public void AddWinCount(bool isWin)
    {
        // The fading comes before the new win is added, so the latest win counts in full. From 0,
        // two wins give 1 and then 1.8, and a defeat after them gives 1.44. From a start below 5
        // the value stays below 5 however long the streak, since 5 × 0.8 + 1 is 5 again.
        StraightWinIndicator *= straightWinDecreaseRate;
        // A defeat only fades the streak; it doesn't reset it to 0.
        if (!isWin) return;
        StraightWinIndicator++;
        WinCount++;
    }

    /// <summary>A copy of what other players may see.</summary>
    public PlayerDBEntity GetPublicPlayerDBEntityData() => PublicProfile.Of(this);

    /// <summary>
    /// A shallow copy: LastUsedDecks is the same dictionary in both, so a deck choice written to it
    /// in one shows in the other. Numbers, texts and times are independent. Private members come
    /// along too, unlike in the public copy.
    /// </summary>
    public PlayerDBEntity Clone() => (PlayerDBEntity)MemberwiseClone();
}
