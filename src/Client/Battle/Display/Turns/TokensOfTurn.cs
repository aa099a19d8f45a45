namespace ZarnGame;

/// <summary>The tokens show whose turn it is.</summary>
public static class TokensOfTurn
{
    /// <returns>The token of the player whose turn begins.</returns>
    public static BattleCharacter ShowTurnOf(this ClientBattleControllerBase controller, int playerIndex)
    {
        foreach (var (index, character) in controller.playerBehaList.Index())
        {
            if (index == playerIndex) character.TurnStart();
            else character.TurnEnd();
        }
        var current = controller.FindCharacter(playerIndex);
        DisplayerHandler.Instance.SetCurrentPlayerDisplayer(current.headPos, playerIndex == DisplayerHandler.Instance.thisClientIndex);
        return current;
    }

    /// <summary>He steps forward at his first turn, and gets ready at the others.</summary>
    public static void PerformTurnStart(this ClientBattleControllerBase controller, BattleCharacter current) => DisplayerHandler.Instance.PerformanceAll(
        current.playerBaseData.info.playerDeck.CharacterCardId, current,
        controller.dataModel.turnCount == 1 ? CharacterEvent.RoleDebut : CharacterEvent.TurnStart);
}
