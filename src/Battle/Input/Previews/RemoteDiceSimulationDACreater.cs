namespace ZarnGame.Battle;

/// <summary>Shows where each dice value would lead a player, and then the walk.</summary>
public class RemoteDiceSimulationDACreater : CardSimulationDACreaterBase
{
    /// <summary>Milliseconds for which the dummy stays at its destination.</summary>
    private const int Stay = 1000;

    public override List<DisplayActionBase> CreateSimulations(AbstractCardBase card, BattleController controller, UsingCardInput input, IUICardCommand command)
    {
        var dice = (UICardDiceCommand)command;
        if (dice.PlayerIndex is not { } index || controller.runtimeModel.getPlayer(index) is not { currentSlot: not null } player) return [];
        return dice.Number is { } number
            ? ShowWalk(player, number, dice.IsSelf, controller.runtimeModel)
            : ShowChoices(player, dice.UseableNumbers, controller.runtimeModel);
    }

    private static List<DisplayActionBase> ShowChoices(PlayerBase player, IEnumerable<int> numbers, BattleModel model) =>
    [
        .. numbers.SelectMany(number => MapDistanceComputer.GetAllowPosition_Step(
            model.mapData, player.Place, player.currentDirection, new(EDistanceRule.Front_NoSelf, number + 1))).Select(static slot => new DiceChooseDA(slot)),
    ];

    private static List<DisplayActionBase> ShowWalk(PlayerBase player, int steps, bool isSelf, BattleModel model)
    {
        var (dummy, start) = (Guid.NewGuid(), player.currentSlot!);
        List<MapGridSlot> way = [start,
            .. MapDistanceComputer.GetAllowPosition(model.mapData, player.Place, player.currentDirection, new(EDistanceRule.Front_NoSelf, steps))];
        return
        [
            new CreatePlayerCharacterDummyDA(
                dummy, player.characterCard.cardId, player.info.charModelID, start.x, start.y,
                    player.currentDirection, isSelf ? TeamType.Alliance : TeamType.Opponent),
            .. way.Zip(way.Skip(1), (from, to) => new MovePlayerCharacterDummyDA(
                dummy, from.x, from.y, to.x, to.y, model.mapData.GetTargetDirection_WithClockwise(to, player.currentClockDirection))),
            new DelayMillisecondDA(Stay),
            new RemovePlayerCharacterDummyDA(dummy),
        ];
    }
}
