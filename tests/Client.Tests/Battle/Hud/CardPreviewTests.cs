/*
 * Checks which display actions are created as the preview of a card, without playing them. Show
 * builds a card from the type of its card function, aims it from player 0 at the rival and passes
 * it with a command to SimulationDACreater; the tests then count the kinds of actions in the
 * returned list.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class CardPreviewTests : IDisposable
{
    /// <summary>
    /// Field initializers run in the order of the text, so the host exists before the battle is
    /// made.
    /// </summary>
    private readonly HeadlessHost host = new();
    private readonly BattleController battle = MakeBattle();

    private PlayerBase Caster => battle.runtimeModel.players[0];

    private PlayerBase Rival => battle.runtimeModel.players[1];

    public void Dispose() => host.Dispose();

    [Fact]
    public void AnAttackStrikesItsAreaAndQuestionsAUselessUse()
    {
        var shown = Show<AttackRearCard_Front_attack>(needsAlert: true);
        Assert.NotEmpty(shown.OfType<CreateSmokeDA>());
        Assert.Single(shown.OfType<SendEventDA>());
        Assert.Empty(Show<AttackRearCard_Front_attack>().OfType<SendEventDA>());
    }

    [Fact]
    public void AVehicleTakesItsFigureAwayAgain()
    {
        var shown = Show<BusCard_Car_Red>();
        var (made, removed) = (Assert.Single(shown.OfType<CreatePlayerCharacterDummyDA>()), Assert.Single(shown.OfType<RemovePlayerCharacterDummyDA>()));
        // The figure is removed by the id under which it was made; with another id it would stay
        // on the board.
        Assert.Equal(made.PlayerDummyGuid, removed.PlayerDummyGuid);
        Assert.IsType<SimulationDelayDA>(shown[^1]);
    }

    [Fact]
    public void DiceShowWhereTheyLeadAndThenTheWalk()
    {
        var command = new UICardDiceCommand { SelfPlayerIndex = 0, UseableNumbers = [1, 3] };
        // No choices are shown until the command's PlayerIndex is set to 1. Then there is one for
        // each useable number, 1 and 3, so two.
        Assert.Empty(Show<RemoteDiceAndAttackCard>(command).OfType<DiceChooseDA>());
        command.PlayerIndex = 1;
        Assert.Equal(2, Show<RemoteDiceAndAttackCard>(command).OfType<DiceChooseDA>().Count());
        command.Number = 3;
        var shown = Show<RemoteDiceAndAttackCard>(command);
        // A chosen 3 gives three single moves. The walking figure belongs to player 1 while the
        // viewer is player 0, hence the opponent's team.
        Assert.Equal(3, shown.OfType<MovePlayerCharacterDummyDA>().Count());
        Assert.Equal(TeamType.Opponent, shown.OfType<CreatePlayerCharacterDummyDA>().Single().TeamType);
    }

    [Fact]
    public void OtherCardsPauseOnly() => Assert.IsType<SimulationDelayDA>(Assert.Single(Show<BananaCard>()));

    private static BattleController MakeBattle()
    {
        var battle = new HeadlessBattleController();
        // The fixed seed makes the random setup the same in every run.
        RandomGenerator.RunWith(new SeededRandom(5), () => battle.StartWithoutAnswers(new RandomSetup(Players: 2).Make()));
        return battle;
    }

    private List<DisplayActionBase> Show<T>(bool needsAlert = false) where T : AbstractZarnCardBase =>
        Show<T>(new UICardConfirmCommand { IsNeedAlert = needsAlert });

    private List<DisplayActionBase> Show<T>(IUICardCommand command) where T : AbstractZarnCardBase
    {
        // Cards are found by the name of their class, so First throws if no row has it as
        // cardFunctionID. The card then gets the lowest level in the table.
        var row = BaseCardExcelManager.Instance.GetList().First(static row => row.cardFunctionID == typeof(T).Name);
        var card = battle.dataModel.GetCardDataByID(row.id, CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(row.id)!.cardLevel);
        var input = new UsingCardInput { casterIndex = 0, targetPlayerIndex = Rival.playerIndex, targetSlot = Caster.Place };
        return SimulationDACreater.Instance.CreateSimulations(card, battle, input, command);
    }
}
