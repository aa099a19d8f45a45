namespace ZarnGame.Battle;

/// <summary>Makes the tokens show whose turn it is.</summary>
public static class TokensOfTurn
{
    /// <returns>The token of the player whose turn begins; <c>null</c> if they have none.</returns>
    public static BattleCharacter? ShowTurnOf(this ClientBattleControllerBase controller, int playerIndex)
    {
        foreach (var (index, character) in controller.playerBehaList.Index())
        {
            if (character == null) continue;
            if (index == playerIndex) character.TurnStart();
            else character.TurnEnd();
        }

        var current = controller.GetCharacter(playerIndex);
        if (current != null) DisplayerHandler.Instance.SetCurrentPlayerDisplayer(current.headPos, playerIndex == DisplayerHandler.Instance.thisClientIndex);
        return current;
    }

    /// <summary>Plays the hero's debut in the first round, and the turn-start reaction later.</summary>
    public static void PerformTurnStart(this ClientBattleControllerBase controller, BattleCharacter? current)
    {
        if (current == null) return;
        var reaction = controller.dataModel.turnCount == 1 ? CharacterEvent.RoleDebut : CharacterEvent.TurnStart;
        DisplayerHandler.Instance.PerformanceAll(current.playerBaseData.info.playerDeck.CharacterCardId, current, reaction);
    }
}
