namespace ZarnGame;

// What an AI takes a bomb for: nothing when its holder will pass it on in time, else the life that it costs.
public partial class TimeBombBuff
{
    // How far players walk until the holder's next step is sure.
    private const int StepsOfOneThrow = 7;
    private const int StepsTowardsHolder = 5;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) =>
        CheckPossibleToPass(battleModel, player, battleModel.GetNextPlayer(battleModel.currentPlayerIndex).playerIndex) ? 0 : -Cost(battleModel, player);

    public override float GetBuffPointForTreeSearchAI(BattleModel model, PlayerBase player) =>
        CheckPossibleToPass(model, player, model.currentPlayerIndex) ? Cost(model, player) : -Cost(model, player);

    /// <summary>Of the older way to decide.</summary>
    public float GetBuffPoint_Old(BattleModel model, PlayerBase player) => CheckPossibleToPass_Old(model, player) ? 0 : -Cost(model, player);

    private float Cost(BattleModel model, PlayerBase holder)
    {
        var damage = GetDamageData(casterIndex);
        damage.receiverIndex = holder.playerIndex;
        return BuffDescDisplayer.ShownValue(damage, model) * GameDefinitions.Instance.VALUE_HEALTH_RATIO;
    }

    public bool CheckPossibleToPass(BattleModel model, PlayerBase holder, int nextPlayerIndex)
    {
        if (nextPlayerIndex == holder.playerIndex) return MeetsEnemyWithin(stepCount - 1, model, holder);
        bool sameWay = model.players[nextPlayerIndex].currentClockDirection == holder.currentClockDirection;
        return MeetsEnemyWithin(Math.Max(0, sameWay ? stepCount - StepsOfOneThrow : stepCount + StepsTowardsHolder), model, holder);
    }

    public bool CheckPossibleToPass_Old(BattleModel model, PlayerBase holder) => MeetsEnemyWithin(
        model.currentPlayerIndex == holder.playerIndex ? stepCount + StepsTowardsHolder : stepCount - 1, model, holder);

    private static bool MeetsEnemyWithin(int reach, BattleModel model, PlayerBase holder)
    {
        var ahead = MapDistanceComputer.GetAllowPosition(
            model.mapData, holder.currentSlot!.GetCoordinate(), holder.currentDirection, new DistanceStruct(EDistanceRule.Front, reach));
        return model.getEnemyPlayer(holder.playerIndex).Exists(enemy => !enemy.StandsWith(holder) && ahead.Contains(enemy.currentSlot!));
    }
}
