/*
 * Starts battles headlessly and checks what the opening steps leave behind. `Setting` cuts a fake
 * four-seat setting down to the wanted players and swaps their cards for `Paper`; `Start` then
 * takes it through `SetData`, `Init` and `StartGame` in that order. Tests of the whole start
 * compare `dataModel` with `runtimeModel`, since both must reach the same result. The others run
 * `InitMapDA` and `InitPlayerDA` directly on a bare model, map first, because players are placed
 * on its slots.
 */
namespace ZarnGame;

public class GameStartTests
{
    private const string Ban = "TestBan";

    /// <summary>
    /// xUnit builds a new instance for each test, so this load comes before the rows that a test
    /// body adds with `Tables.Use`.
    /// </summary>
    public GameStartTests() => ShippedContent.Load();

    private sealed class Paper : AbstractZarnCardBase;

    /// <summary>
    /// Keeps the first `players` entries by cutting the tail; a number above the list's length
    /// makes `RemoveRange` throw. The decks are swapped before `initAsServer`.
    /// </summary>
    private static BattleSetting Setting(int players)
    {
        var setting = BattleSetting.GetFakeData2v2(EBattleConnectionType.Local, 1);
        setting.playerInfoList.RemoveRange(players, setting.playerInfoList.Count - players);
        foreach (var info in setting.playerInfoList)
        {
            // Reading the character parses the deck anew.
            Assert.NotNull(info.characterCard);
            info.deckWithCardClass.Clear();
            foreach (var card in info.playerDeck.GetCardsList()) info.deckWithCardClass.Add(new Paper { cardBaseExcel = card.excelData });
        }
        setting.initAsServer();
        return setting;
    }

    /// <summary>
    /// A step that breaks is rethrown with the fault as inner exception, so it fails the test
    /// instead of leaving a half-started battle to the assertions.
    /// </summary>
    private static HeadlessBattleController Start(BattleSetting setting)
    {
        var battle = new HeadlessBattleController { OnBrokenStep = (action, fault) => throw new InvalidOperationException($"{action}", fault) };
        battle.SetData(setting);
        battle.Init();
        battle.StartGame();
        return battle;
    }

    [Fact]
    public void ABattleStartsWithEverybodyInPlaceAndTheFirstPlayersTurn()
    {
        var setting = Setting(4);
        var battle = Start(setting);

        // `Single` also proves that the start was recorded once; both bounds of the range are
        // allowed.
        Assert.InRange(battle.pastPIAQueue.OfType<InitGamePIAction>().Single().seed, 0, 40319);
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            Assert.Equal((1, 0, EBattleModelState.AcceptInputAction), (model.turnCount, model.currentPlayerIndex, battle.dataModel.modelState));
            // Pairs player i with start point i and stops at the shorter list, so spare start
            // points do no harm.
            foreach (var (player, start) in model.players.Zip(setting.mapData!.startPoints))
            {
                // Compared by reference: the player must stand on a slot of his own model's map,
                // not on an equal one of the other model.
                Assert.Same(model.mapData.getSlot(start.x, start.y), player.currentSlot);
                Assert.Equal(start.startDirection, player.currentDirection);
                Assert.Equal(GameDefinitions.Instance.STARTING_DRAW_CARDS_COUNT, player.cardControl.hands.Count);
            }
        }
        // Equal hand sizes would not reveal models that were dealt different cards.
        Assert.Equal(Hands(battle.dataModel), Hands(battle.runtimeModel));
    }

    private static IEnumerable<string> Hands(BattleModel model) => model.players.Select(player => player.GetPlayerHandsString());

    [Theory]
    [InlineData(1, "0")]
    [InlineData(2, "0 6")]
    [InlineData(3, "0 6 12")]
    [InlineData(4, "0 4 8 12")]
    public void WhoMovesLaterStartsWithMoreMana(int players, string expected)
    {
        var setting = Setting(players);
        var model = new BattleModel();
        new InitMapDA(setting.mapData!).ExcuteOutside(model);
        new InitPlayerDA(setting.playerInfoList, seed: 1).ExcuteOutside(model);
        // Taking off each player's own starting mana leaves the bonus for his place in the order:
        // with three players 0, 6 and 12.
        Assert.Equal(expected, string.Join(' ', model.players.Select(player => player.currentMana - player.info.startingMana)));
    }

    [Fact]
    public void EventBattlesGiveTheirBuffsToThoseTheyAreMeantFor()
    {
        // The second row leaves `bringToBattle` unset, so its number 206 must turn up with nobody.
        Tables.Use<SpecialGeneralBuffExcelEntity>(
            new() { buffID = Ban, buffClass = nameof(BanCardClass), bringToBattle = true },
            new() { buffID = "TestShown", buffClass = nameof(BanCardClass) });
        var setting = Setting(2);
        setting.playerInfoList[1].isAI = true;
        setting.gameMode = EGameMode.PvAISpecialSingleMode;
        setting.nowSingleBattleEvent = new()
        {
            startBuffs =
            [
                new() { specialGeneralBuffId = Ban, buffOwner = OwnerOfBuff_SingleBattle.AI, intParamList = [201, 202, 203] },
                new() { specialGeneralBuffId = Ban, buffOwner = OwnerOfBuff_SingleBattle.Player, intParamList = [204] },
                new() { specialGeneralBuffId = Ban, buffOwner = OwnerOfBuff_SingleBattle.All, intParamList = [205] },
                new() { specialGeneralBuffId = "TestShown", intParamList = [206] },
            ],
        };

        var battle = Start(setting);
        // Each number becomes a buff of its own. Player 1 is the AI and gets 201 to 203 plus the
        // shared 205; player 0 gets 204 and 205.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            Assert.Equal(["204 205", "201 202 203 205"], model.players.Select(player => string.Join(
                ' ', player.buffCarrier.buffDictionary.Values.OfType<BanCardClass>().Select(buff => buff.banCardID))));
    }

    [Fact]
    public void AMapThatDoesNotFitIsABrokenStep()
    {
        string Fault(DisplayActionBase action, BattleModel model) => Assert.Throws<DAExecuteExcetion>(() => action.ExcuteOutside(model)).reason;

        var map = Boards.Ring();
        map.originNPCs = [new StartNPCData(0, 0, "Nobody", 1)];
        Assert.Equal("NPC Exce; is null", Fault(new InitMapDA(map), new()));
        // This name is found where "Nobody" was not, so the check gets as far as the slot, and the
        // ring has none at (1,1).
        map.originNPCs = [new StartNPCData(1, 1, "Banana", 1)];
        Assert.Equal("OriginSlot is null", Fault(new InitMapDA(map), new()));

        var model = new BattleModel { mapData = Boards.Ring() };
        Assert.Equal("Position Not exist", Fault(new InitPlayerDA(Setting(2).playerInfoList, 1), model));
        // The players are already in the list when placing them fails, so a broken step can leave
        // the model partly changed.
        Assert.Equal(2, model.players.Count);
        Assert.Equal("No PlayerInfo input", Fault(new InitPlayerDA([], 1), new()));
    }
}
