/*
 * Estimates from the holder's position and direction whether an enemy comes within reach before
 * the countdown ends. GetBuffPoint takes the player after the current one as next to move,
 * GetBuffPointForTreeSearchAI the current player, and both pass that index to CheckPossibleToPass.
 * Cost is the shown damage on the holder times the health ratio; the tree search counts a bomb
 * that can be passed as a gain of that size.
 */
namespace ZarnGame;

// The AI's value of a bomb: zero if its holder will pass it on in time, otherwise the life it costs.
public partial class TimeBombBuff
{
    // The steps assumed for one throw when estimating who will hold the bomb.
    private const int StepsOfOneThrow = 7;
    /// <summary>
    /// Added to the reach when the next player walks the other way round from the holder.
    /// </summary>
    private const int StepsTowardsHolder = 5;

    public override bool GrowsWithItsNumbers => true;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) =>
        CheckPossibleToPass(battleModel, player, battleModel.GetNextPlayer(battleModel.currentPlayerIndex).playerIndex) ? 0 : -Cost(battleModel, player);

    public override float GetBuffPointForTreeSearchAI(BattleModel model, PlayerBase player) =>
        CheckPossibleToPass(model, player, model.currentPlayerIndex) ? Cost(model, player) : -Cost(model, player);

    /// <summary>The older valuation, kept for comparison in training.</summary>
    public float GetBuffPoint_Old(BattleModel model, PlayerBase player) => CheckPossibleToPass_Old(model, player) ? 0 : -Cost(model, player);

    private float Cost(BattleModel model, PlayerBase holder)
    {
        var damage = GetDamageData(casterIndex);
        damage.receiverIndex = holder.playerIndex;
        return BuffDescDisplayer.ShownValue(damage, model) * GameDefinitions.Instance.VALUE_HEALTH_RATIO;
    }

    /// <summary>
    /// The last step explodes instead of passing, so a holder who moves next has stepCount - 1
    /// steps. With stepCount 10 the reach is 9 for the holder, 3 if the next player walks the same
    /// way and 15 if not; with stepCount 4 and the same way, -3 is raised to 0.
    /// </summary>
    public bool CheckPossibleToPass(BattleModel model, PlayerBase holder, int nextPlayerIndex)
    {
        if (nextPlayerIndex == holder.playerIndex) return MeetsEnemyWithin(stepCount - 1, model, holder);
        var sameWay = model.players[nextPlayerIndex].currentClockDirection == holder.currentClockDirection;
        return MeetsEnemyWithin(Math.Max(0, sameWay ? stepCount - StepsOfOneThrow : stepCount + StepsTowardsHolder), model, holder);
    }

    public bool CheckPossibleToPass_Old(BattleModel model, PlayerBase holder) => MeetsEnemyWithin(
        model.currentPlayerIndex == holder.playerIndex ? stepCount + StepsTowardsHolder : stepCount - 1, model, holder);

    /// <summary>
    /// Looks only in the holder's current direction, and leaves out enemies who already stand with
    /// the holder.
    /// </summary>
    private static bool MeetsEnemyWithin(int reach, BattleModel model, PlayerBase holder)
    {
        var ahead = MapDistanceComputer.GetAllowPosition(
            model.mapData, holder.currentSlot!.GetCoordinate(), holder.currentDirection, new DistanceStruct(EDistanceRule.Front, reach));
        return model.getEnemyPlayer(holder.playerIndex).Exists(enemy => !enemy.StandsWith(holder) && ahead.Contains(enemy.currentSlot!));
    }
}
