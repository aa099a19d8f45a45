namespace ZarnGame;

/// <summary>Finds on the stage what a handler can't do without.</summary>
public static class StageSearch
{
    public static BattleCharacter FindCharacter(this ClientBattleControllerBase controller, int playerIndex, IDAHandlerBase? handler = null) =>
        controller.GetCharacter(playerIndex) is { } found ? found : throw new BattleDisplayException(handler, "Cannot found Character");
}
