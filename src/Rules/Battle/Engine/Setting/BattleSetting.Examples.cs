/*
 * Builds complete settings with made-up players: two or four bots, a bot against a computer
 * player, or a single player on a reward map. The bot battles go through MakeExample, which adds
 * the turn time and makes this side the authority. No method here loads the map, so one of the
 * init methods of BattleSetting must run before isViable is true.
 */
namespace ZarnGame;

// Ready-made settings for local battles and tests.
public partial class BattleSetting
{
    public const int TeamsMap = 7001;
    private const int TeamsLife = 5000;
    private const int WalkingBotCharacter = 1111;
    private const string WalkingBot = "WalkingBot";

    public static BattleSetting GetFakeData(EBattleConnectionType connectionType, int arenaLevel, EArenaType arenaType)
    {
        // The arena level goes into both the choice of map and the players' own data, so that they
        // agree.
        var setting = MakeExample(StandardMap(arenaLevel, arenaType), WithArenaLevel(MakeBots(2), arenaLevel));
        setting.arenaType = arenaType;
        return setting;
    }

    /// <summary>
    /// Takes the map by its id, so the bots keep the arena level they were made with.
    /// </summary>
    public static BattleSetting GetFakeData(int arenaSettingId) => MakeExample(arenaSettingId, MakeBots(2));

    public static BattleSetting GetFakeData2v2(EBattleConnectionType connectionType, int arenaLevel)
    {
        var setting = MakeExample(TeamsMap, WithArenaLevel(MakeBots(4), arenaLevel));
        setting.gameMode = EGameMode.MultiPlayerTest;
        // Gives the four bots the same maximum life, whatever their characters have.
        foreach (var bot in setting.playerInfoList) bot.forceMaxLife = TeamsLife;
        return setting;
    }

    /// <param name="localIndex">With 0 the bot plays first, else the computer player.</param>
    public static BattleSettingAndAI GetFakeAIData(
        int arenaLevel, string personalityId, int localIndex, bool ignoreExcelLv, EAICardUsageLimit cardUsageLimit)
    {
        var bot = BattlePlayerInfo.GetFakeData(WalkingBotCharacter);
        var (ai, aiData) = BattlePlayerInfo.GetAIPlayerInfo(personalityId, ignoreExcelLv, cardUsageLimit);
        // Without a turnTimeSetting, turnTimeRule falls back to unlimited time.
        var setting = new BattleSetting
        {
            overrideMapID = StandardMap(arenaLevel, EArenaType.Standard),
            playerInfoList = localIndex == 0 ? [bot, ai] : [ai, bot],
            shouldDetermineRandomValue = true,
            shouldShufflePlayers = true,
        };
        foreach (var (place, player) in setting.playerInfoList.Index())
        {
            player.playerAccountName = WalkingBot;
            // The place in the list, 0 or 1, becomes the team, so the two are opponents.
            player.belongRace = place;
        }
        return new BattleSettingAndAI(setting, aiData);
    }

    /// <summary>
    /// Leaves both authority flags false and the game mode at its default; only the map comes from
    /// the reward mode. Without a row the id is -1, and GetMapId then chooses a standard map.
    /// </summary>
    public static BattleSetting GetFakeDataForRewardMap(int portraitId, string accountName)
    {
        var player = BattlePlayerInfo.GetFakeData(portraitId);
        player.playerAccountName = accountName;
        return new BattleSetting
        {
            overrideMapID = GameModeExcelManager.Instance.GetRandomSetting(EGameMode.AdRewardGame)?.id ?? -1,
            playerInfoList = [player],
        };
    }

    /// <summary>
    /// The two flags hold only until an init method runs, since Init sets both anew.
    /// </summary>
    private static BattleSetting MakeExample(int mapId, List<BattlePlayerInfo> players) => new()
    {
        overrideMapID = mapId,
        playerInfoList = players,
        turnTimeSetting = new() { basicTurnTime = GameDefinitions.Instance.PLAYER_ACTION_TIME_SERVER },
        shouldDetermineRandomValue = true,
        shouldShufflePlayers = true,
    };

    /// <summary>
    /// Gives -1 when no row fits, the value that means "no map named".
    /// </summary>
    private static int StandardMap(int arenaLevel, EArenaType arenaType) =>
        ArenaSettingExcelManager.Instance.GetMapFileNameByArenaLv(arenaLevel, arenaType)?.id ?? -1;

    /// <summary>Two teams, whose members take turns.</summary>
    private static List<BattlePlayerInfo> MakeBots(int count)
    {
        // Distinct ids keep several cards of one character from raising its chance. At least one
        // card must match, because the count is used as a divisor below.
        List<int> characters = [.. BaseCardExcelManager.Instance.GetList()
            .Where(static card => card is { cardType: ECardType.Character, functionalType: ECardFunctionalType.Normal })
            .Select(static card => card.OriginalId).Distinct()];
        RandomGenerator.GetRandomSortList(characters);
        var bots = new List<BattlePlayerInfo>();
        for (var i = 0; i < count; i++)
        {
            // Wraps round when there are fewer characters than bots: with 3 characters, the fourth
            // bot gets the first again.
            var bot = BattlePlayerInfo.GetFakeData(characters[i % characters.Count]);
            bot.playerAccountName = $"Bot{i + 1}";
            // Bots 1 and 3 are on team 0, bots 2 and 4 on team 1.
            bot.belongRace = i % 2;
            bots.Add(bot);
        }
        return bots;
    }

    /// <summary>
    /// Changes the given players and returns the same list, to allow use inside a call.
    /// </summary>
    private static List<BattlePlayerInfo> WithArenaLevel(List<BattlePlayerInfo> players, int arenaLevel)
    {
        foreach (var player in players) player.thisBattleArenaLv = arenaLevel;
        return players;
    }
}
