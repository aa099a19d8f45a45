namespace ZarnGame;

/// <summary>Finds what mana the start of a player's next turn will bring: on a copy of the battle, the turns until then end, and theirs starts.</summary>
public static class IncomeForecast
{
    /// <returns>0 if no turn of theirs is left.</returns>
    public static int NextOf(BattleModel model, int playerIndex, int lastRound)
    {
        if (model.players[playerIndex].currentSlot is null) return 0;
        var ahead = model.CopyLazilyToPlayOn();
        ahead.storedRandomValues = model.storedRandomValues;
        var player = ahead.players[playerIndex];
        if (model.TurnOwner >= 0) EndTurn(ahead, player);
        while (PassTurn(ahead) != playerIndex) EndTurn(ahead, player);
        if (ahead.turnCount > lastRound) return 0;

        var before = player.currentMana;
        Run(player.CreateTurnStartDA(ahead), ahead);
        PlayerStartTurnPIAction.IncomeOf(player, ahead.turnCount).ExcuteOutside(ahead);
        return player.currentMana - before;
    }

    /// <returns>Whose turn it is now.</returns>
    private static int PassTurn(BattleModel model)
    {
        if (model.nextPlayer(out var next)) model.turnCount++;
        return model.currentPlayerIndex = next;
    }

    /// <summary>Only the player's own buffs notice, some of which end then.</summary>
    private static void EndTurn(BattleModel model, PlayerBase player)
    {
        Run(player.buffCarrier.GodBuffTurnCountDown(model, model.currentPlayerIndex), model);
        if (player.playerIndex == model.currentPlayerIndex) Run(player.buffCarrier.OnTurnEnd(model), model);
    }

    private static void Run(List<DisplayActionBase>? actions, BattleModel model) => actions?.ForEach(action => action.ExcuteOutside(model));
}
