namespace ZarnGame;

/// <summary>Seats the player where their earlier visits to the reward map have left them.</summary>
public class InitPlayerForRewardMapDA(List<BattlePlayerInfo> playerInfoList, int seed, int previousMoveStep) : InitPlayerDA(playerInfoList, seed)
{
    public int preStep = previousMoveStep;

    /// <summary>No cards are dealt on the reward map.</summary>
    public override void PrepareSubActions(BattleModel model) { }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        foreach (var player in model.players)
        {
            player.currentSlot = RewardMapRing.Walk(model.mapData, model.mapData.startPoints[player.playerIndex], preStep, out var direction);
            player.currentDirection = direction;
            player.SetCircularDirection(model.mapData);
        }
        model.currentPlayerIndex = 0;
        model.modelState = EBattleModelState.AcceptInputAction;
    }
}
