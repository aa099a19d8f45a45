using ZarnGame.MiniMaxAI;

namespace ZarnGame;

/// <summary>Suggests an action to the local player. Before suggesting the dice it looks for a ride that brings an enemy into range of another card.</summary>
public class AIDecisionMaker_BattleAssistant : AIDecisionMakerBaseV2
{
    public override Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        // The player may have done something else than what was suggested, so the rest of that plan means nothing.
        Plan.Clear();
        return base.DecideActionFunction(
            ownPlayer, battleInputClass, action => callBack?.Invoke(CheckUseBusCombo(ownPlayer, battleInputClass.controller, action)));
    }

    /// <summary>Nobody understands the advice to play a card that does nothing.</summary>
    protected override Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass) =>
        Task.FromResult<PlayerInputActionBase?>(null);

    public PlayerInputActionBase CheckUseBusCombo(PlayerBase ownPlayer, BattleController controller, PlayerInputActionBase action)
    {
        if (action is not RollDicePIAction) return action;
        var hand = ownPlayer.cardControl.hands.Values;
        var ride = GetBusCombos(Shown(ECardDisplayType.Move), Shown(ECardDisplayType.Attack), ownPlayer, controller.dataModel).FirstOrDefault();
        var input = ride == null ? null : CardTargetGenerator.AtPlayers(controller.dataModel, ownPlayer, ride)
            .FirstOrDefault(input => input.targetPlayerIndex == ownPlayer.playerIndex);
        return input == null ? action : new UseCardPIAction(ownPlayer.playerIndex, input);

        List<AbstractZarnCardBase> Shown(ECardDisplayType type) => [.. hand.Where(card => card.cardBaseExcel!.CardDisplayType == type)];
    }

    /// <returns>The first affordable pair of cards that together reach the first enemy, or an empty list.</returns>
    public List<AbstractZarnCardBase> GetBusCombos(
        List<AbstractZarnCardBase> rides, List<AbstractZarnCardBase> attacks, PlayerBase ownPlayer, BattleModel model)
    {
        if (ownPlayer.currentSlot == null || model.getEnemyPlayer(ownPlayer.playerIndex) is not [var enemy, ..]) return [];
        foreach (var ride in rides)
            foreach (var attack in attacks)
            {
                if (ownPlayer.currentMana < GetManaCost(ride) + GetManaCost(attack)) continue;
                var range = GetRange(ride.cardBaseExcel!, attack.cardBaseExcel!);
                var direction = range > 0 ? ownPlayer.currentDirection : ownPlayer.currentDirection.GetOppositeDirection();
                var way = MapDistanceComputer.GetAllowPosition_Front(
                    model.mapData, ownPlayer.Place, direction, new(EDistanceRule.Front, Math.Abs(range)), includeSelf: true);
                if (way.Contains(enemy.currentSlot!)) return [ride, attack];
            }
        return [];
    }

    /// <summary>The combined range; negative means backwards.</summary>
    public static int GetRange(BaseCardExcelEntity ride, BaseCardExcelEntity attack) =>
        ride.areaDistance + (ride.areaRule == attack.areaRule ? attack.areaDistance : -attack.areaDistance);
}
