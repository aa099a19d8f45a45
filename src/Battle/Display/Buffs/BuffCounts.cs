namespace ZarnGame.Battle;

public static class BuffCounts
{
    /// <summary>Updates the remaining duration of a buff on the player's token.</summary>
    public static void ShowBuffCount(this ClientBattleControllerBase controller, int playerIndex, int buffId)
    {
        if (controller.GetCharacter(playerIndex) is { } character && character.playerBaseData.buffCarrier.buffDictionary.TryGetValue(buffId, out var buff))
            character.ShowBuffCount(buffId, buff);
    }
}
