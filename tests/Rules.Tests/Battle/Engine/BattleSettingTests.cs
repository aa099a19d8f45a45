/*
 * Checks that a BattleSetting gives the participants of a battle the same map, and that its
 * ready-made variants can be played. The constructor loads the shipped content before each test,
 * since maps and heroes are looked up there. Server, client and servant server are prepared by
 * different init methods, and the copies pass through protobuf, so whatever they need to agree on
 * must survive serialization.
 */
using ProtoBuf;

namespace ZarnGame;

public class BattleSettingTests
{
    private const int LotteryMap = 9901;

    public BattleSettingTests() => ShippedContent.Load();

    [Fact]
    public void EverySideDrawsTheSameMap()
    {
        // The table row and the map file must be in place before initAsServer looks for them.
        ShipLottery();
        var server = new BattleSetting { overrideMapID = LotteryMap };
        server.initAsServer();
        // The copy is taken after the server's setup, so it carries what the server has settled.
        var client = Serializer.DeepClone(server);
        client.initAsClient();
        var servant = Serializer.DeepClone(server);
        servant.initAsServantServer();

        // With three candidates for each of forty slots, two independent draws would hardly ever
        // agree by chance.
        Assert.Equal(Effects(server), Effects(client));
        Assert.Equal(Effects(server), Effects(servant));
        Assert.Equal((true, true, true), (server.isServer, server.shouldDetermineRandomValue, server.shouldShufflePlayers));
        Assert.Equal((false, false, false), (client.isServer, client.shouldDetermineRandomValue, client.shouldShufflePlayers));
        Assert.Equal((true, true, false), (servant.isServer, servant.shouldDetermineRandomValue, servant.shouldShufflePlayers));
    }

    /// <summary>A map whose forty slots all have a drawn effect.</summary>
    private static void ShipLottery()
    {
        var map = Boards.Draw(new string('#', 40));
        // The slot names a group rather than an effect; which of the group's three effects it gets
        // shows up later in realEffect.
        foreach (var slot in map.originListData) slot.slotEffect = new MapSlotEffect_PreEffect { mainGroupName = "all" };
        map.effectByGroup["all"] = [new MapSlotEffect_Add30Mana(), new MapSlotEffect_Add50Mana(), new MapSlotEffect_Portal()];
        var file = new MemoryStream();
        Serializer.Serialize(file, map);

        Tables.Use(new ArenaSettingExcelEntity { id = LotteryMap, mapFileName = "Lottery" });
        // Answers with the same bytes whatever file is asked for, and with a new array per call.
        GameContext.Current.Tables = GameContext.Current.Tables with { MapBytes = _ => file.ToArray() };
    }

    /// <summary>
    /// Lists the drawn effects in slot order. A slot without a draw has no realEffect, and the test
    /// then fails here with an exception.
    /// </summary>
    private static string Effects(BattleSetting setting) => string.Join(
        ' ', setting.mapData!.originListData.Select(slot => ((MapSlotEffect_PreEffect)slot.slotEffect!).realEffect!.GetType().Name));

    [Fact]
    public void WithoutAnArenaItIsPlayedOnTheFirstStandardMap()
    {
        var setting = new BattleSetting();
        Assert.Equal(("metaV2", 1, 1), (setting.MapName, setting.arenaLevel, setting.GetMapId(EBattleConnectionType.Local)));
        // The map can be named before the setting is ready for a battle: nothing has been
        // initialised and nobody has joined.
        Assert.False(setting.isViable);
        setting.overrideMapID = 3;
        Assert.Equal(("MetaV3_2", 3, 3), (setting.MapName, setting.arenaLevel, setting.GetMapId(EBattleConnectionType.Local)));
    }

    /// <summary>
    /// The settings are wrapped in functions because xUnit reads this data before the constructor
    /// has loaded the content. A null map stands for one the test doesn't check.
    /// </summary>
    public static TheoryData<string, int?, Func<BattleSetting>> Examples => new()
    {
        { "Bot1 0, Bot2 1", 4, () => BattleSetting.GetFakeData(EBattleConnectionType.Local, 4, EArenaType.Standard) },
        { "Bot1 0, Bot2 1", 2, () => BattleSetting.GetFakeData(2) },
        { "Bot1 0, Bot2 1, Bot3 0, Bot4 1", 7001, () => BattleSetting.GetFakeData2v2(EBattleConnectionType.Local, 1) },
        { "me 0", null, () => BattleSetting.GetFakeDataForRewardMap(1011, "me") },
    };

    [Theory]
    [MemberData(nameof(Examples))]
    public void ReadyMadeSettingsHaveAMapWithRoomForTheirPlayers(string players, int? map, Func<BattleSetting> make)
    {
        var setting = make();
        Assert.Equal(players, string.Join(", ", setting.playerInfoList.Select(info => $"{info.playerAccountName} {info.belongRace}")));
        // With null the value is compared with itself, which passes for any map.
        Assert.Equal(map ?? setting.overrideMapID, setting.overrideMapID);
        setting.initAsServer();
        Assert.True(setting.isViable);
        Assert.True(setting.mapData!.startPoints.Count >= setting.playerInfoList.Count);
        Assert.All(setting.playerInfoList, info => Assert.NotNull(info.characterCard));
    }

    [Theory]
    [InlineData(0, "fake AI")]
    [InlineData(1, "AI fake")]
    public void TheComputerPlayerSitsAcrossFromTheLocalOne(int localIndex, string order)
    {
        var (setting, ai) = BattleSetting.GetFakeAIData(1, "Pe00001", localIndex, false, EAICardUsageLimit.Rank1);
        Assert.NotNull(ai);
        Assert.Equal(order, string.Join(' ', setting.playerInfoList.Select(info => info.playerAccountId == "AI" ? "AI" : "fake")));
        // The teams go by seat, not by who sits there: the first seat has team 0 whether the
        // computer takes it or not.
        Assert.Equal([0, 1], setting.playerInfoList.Select(info => info.belongRace));
    }
}
