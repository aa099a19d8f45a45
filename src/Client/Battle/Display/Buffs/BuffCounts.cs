namespace ZarnGame;

public static class BuffCounts
{
    /// <summary>The player's token tells how long his buff lasts now.</summary>
    public static void ShowBuffCount(this ClientBattleControllerBase controller, int playerIndex, int buffId)
    {
        if (controller.GetCharacter(playerIndex) is { } character && character.playerBaseData.buffCarrier.buffDictionary.TryGetValue(buffId, out var buff))
            character.ShowBuffCount(buffId, buff);
    }
}
