/*
 * Answers questions about direction, wonder and blessing at once, without asking the player.
 */
namespace ZarnGame;

// Answers for questions that have no screen of their own yet, so that the battle goes on.
public partial class BattleInputPanel1
{
    /// <summary>
    /// Keeps the current direction if it is offered; otherwise the list needs at least one entry.
    /// </summary>
    private static void GoStraight(BattleInputExecutorBase executor, PlayerBase player, List<EDirection> directions) =>
        executor.ChooseDirection(directions.Contains(player.currentDirection) ? player.currentDirection : directions[0]);

    private static void BuildFirstType(BattleInputExecutorBase executor, SelectBuildWonderDA question)
    {
        var (wonder, level) = (question.targetWonderIndex, question.originLevel);
        // From level 1 it tries the first allowed type at level 2; if that is refused or no type
        // is allowed, Empty goes out with level 1.
        if (question.allowWonderType is [var type, ..] && executor.buildWonder(wonder, type, level + 1).IsGeneralSuccsess()) return;
        executor.buildWonder(wonder, EWonderType.Empty, level);
    }

    private static void TakeFirstBlessing(BattleInputExecutorBase executor)
    {
        var offered = executor.controller.battleSetting.startRule?.byPlayersParams.GetValueOrDefault(executor.ownPlayer.playerIndex);
        executor.ChooseBless(offered?.FirstOrDefault() ?? GameDefinitions.Instance.EMPTY_BLESS_NAME);
    }
}
