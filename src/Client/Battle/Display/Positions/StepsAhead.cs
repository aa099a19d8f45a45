namespace ZarnGame;

public static class StepsAhead
{
    /// <summary>Numbers the slots before a player whose turn it is.</summary>
    public static void ShowStepsAhead(this ClientBattleControllerBase controller, BattleCharacter character)
    {
        if (character.playerBaseData.playerIndex == controller.runtimeModel.currentPlayerIndex) controller.CreateStepNumbers(character);
    }
}
