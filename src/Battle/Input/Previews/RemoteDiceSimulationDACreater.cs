/*
 * Builds the preview for a dice command that names a player. With a number chosen, a dummy walks
 * the first forecast way; without one, the end of each way is marked for each useable number. Both
 * branches get their ways from the same forecast.
 */
namespace ZarnGame.Battle;

/// <summary>Shows where each dice value would lead a player, and then the walk.</summary>
public class RemoteDiceSimulationDACreater : CardSimulationDACreaterBase
{
    /// <summary>Milliseconds for which the dummy stays at its destination.</summary>
    private const int Stay = 1000;

    public override List<DisplayActionBase> CreateSimulations(AbstractCardBase card, BattleController controller, UsingCardInput input, IUICardCommand command)
    {
        // The cast throws for another kind of command, so a card registered with this class must
        // come with a dice command.
        var dice = (UICardDiceCommand)command;
        // No chosen player, or one who stands on no slot, gives an empty preview.
        if (dice.PlayerIndex is not { } index || controller.dataModel.getPlayer(index) is not { currentSlot: not null } player) return [];
        return dice.Number is { } number
            ? ShowWalk(player, number, dice.IsSelf, controller.dataModel)
            : ShowChoices(player, dice.UseableNumbers, controller.dataModel);
    }

    /// <summary>
    /// Two numbers with three ways each give six marks. Ways that share an end slot mark it once
    /// each.
    /// </summary>
    private static List<DisplayActionBase> ShowChoices(PlayerBase player, IEnumerable<int> numbers, BattleModel model) =>
        [.. numbers.SelectMany(number => WaysOf(player, number, model)).Select(static way => new DiceChooseDA(way[^1]))];

    private static List<DisplayActionBase> ShowWalk(PlayerBase player, int number, bool isSelf, BattleModel model)
    {
        // Further ways are ignored here; having none gives an empty list.
        if (WaysOf(player, number, model) is not [var way, ..]) return [];
        // The new id ties creation, moves and removal to one dummy. A way of four slots gives
        // three moves.
        var (dummy, start) = (Guid.NewGuid(), way[0]);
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

    /// <summary>Each of the player's dice will show the number.</summary>
    private static List<List<MapGridSlot>> WaysOf(PlayerBase player, int number, BattleModel model) =>
        WalkForecast.WaysOf(model, player.playerIndex, new DiceBuff(number).StepsOf(player));
}
