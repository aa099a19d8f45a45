using ProtoBuf;

namespace ZarnGame;

/// <summary>Describes one battle before it starts, and says which side is its authority.</summary>
[ProtoContract]
public partial class BattleSetting
{
    [ProtoMember(5)] public int roomId;
    /// <summary>The arena setting row that names the map; -1 to use the arena's standard map.</summary>
    [ProtoMember(9, IsRequired = true)] public int overrideMapID = -1;
    [ProtoMember(20)] public List<BattlePlayerInfo> playerInfoList = [];
    [ProtoMember(22)] public SingleBattleMainDBEntity? nowSingleBattleEvent;
    [ProtoMember(23)] public UnionBossFightStageDBEntity? guildBossFightData;
    [ProtoMember(24)] public PvPFairFightEventMainDBEntity? fairBattleMain;
    [ProtoMember(25)] public KnockoutFightDBEntity? KnockOutFightData;
    [ProtoMember(26)] public TerritoryStageDBEntity? unionTerritoryStageDBEntity;
    [ProtoMember(27)] public MultiFFA_MainDBEntity? multiFFAMainDBEntity;
    [ProtoMember(30)] public BattleSetting_TurnTimeSetting? turnTimeSetting;
    [ProtoMember(40, IsRequired = true)] public EGameMode gameMode = EGameMode.Normal;
    /// <summary>The version of the rules.</summary>
    [ProtoMember(50)] public int gameVersion;
    [ProtoMember(70)] public string targetCampaignId = "";
    /// <summary>The throws of scripted fights: player index, then turn.</summary>
    [ProtoMember(80)] public Dictionary<int, Dictionary<int, CustomFightForceStepExcelEntity>> forceStepData = [];
    [ProtoMember(90, IsRequired = true)] public BattleSetting_StartRule startRule = new();
    [ProtoMember(100)] public int mapSeed;
    [ProtoMember(110)] public PlayerHomeLand? playerHomeLand;
    [ProtoMember(130)] public EArenaType arenaType;

    public FullMapData? mapData;
    /// <summary>This side draws the random values.</summary>
    public bool shouldDetermineRandomValue;
    /// <summary>This side decides the players' order.</summary>
    public bool shouldShufflePlayers;
    public bool isServer;

    private ArenaSettingExcelEntity? mapArenaSetting => ArenaSettingExcelManager.Instance.GetDataByID(overrideMapID);

    public string MapName => mapArenaSetting?.mapFileName ?? "metaV2";

    public int arenaLevel => mapArenaSetting?.arenaLv ?? 1;

    /// <summary>Says which wonders can be built, and the level of cards that slots give. It goes by the board, not by the players' ratings.</summary>
    public ArenaExcelEntity? Arena => ArenaExcelManager.Instance.GetDataByLv(arenaLevel, arenaType);

    /// <summary>What kind of battle this is, in the player's language: the campaign's name, or that of the game mode.</summary>
    public string Title =>
        CampaignExcelManager.Instance.GetDataByID(targetCampaignId)?.name ?? Localizer.GetLocalization("BattleResultText", $"{gameMode}");

    public string BoardName => mapArenaSetting?.arenaStyleName ?? "";

    /// <returns>The standard map of the arena level if the setting names no map; -1 if there is no such map either.</returns>
    public int GetMapId(EBattleConnectionType connectionType) => overrideMapID >= 0
        ? overrideMapID
        : StandardMap(arenaLevel, EArenaType.Standard);

    public BattleSetting_TurnTimeBase turnTimeRule => field ??= turnTimeSetting?.GenerateClass() ?? new BattleSetting_UnlimitedTime();

    /// <summary>The server may act for a player whose time is up.</summary>
    public bool forceAction => turnTimeRule.AllowServerForceAction();

    public float FIX_TURN_TIME => GameDefinitions.Instance.PLAYER_ACTION_TIME_SERVER;

    public bool sendGameOverEventFromClient => false;

    /// <summary>False for campaigns, unless they are played like normal battles: they count for neither the player's wins nor their missions.</summary>
    public bool CountsForAccount =>
        targetCampaignId == "" || CampaignExcelManager.Instance.GetDataByID(targetCampaignId) is { IsLikeNormalBattle: true };

    /// <summary>Whether a battle can start with it.</summary>
    public bool isViable => mapData != null;

    public void initAsServer()
    {
        mapSeed = RandomGenerator.nextInt(0, int.MaxValue);
        Init(isServer: true, decidesOrder: true);
    }

    /// <summary>Sets up a server that hosts a battle for others; it draws the same pre-effects as the clients.</summary>
    public void initAsServantServer() => Init(isServer: true, decidesOrder: false);

    public void initAsClient() => Init(isServer: false, decidesOrder: false);

    private void Init(bool isServer, bool decidesOrder)
    {
        // All sides draw the map's pre-effects with the same seed.
        mapData = MapLoader.Instance.LoadMap(MapName, new SeededRandom(mapSeed));
        this.isServer = shouldDetermineRandomValue = isServer;
        shouldShufflePlayers = decidesOrder;
    }
}
