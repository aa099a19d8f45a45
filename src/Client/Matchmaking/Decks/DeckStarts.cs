namespace ZarnGame.Client;

/// <summary>The starts that the deck previews and the older panels share. A deck that isn't viable starts nothing.</summary>
public static class DeckStarts
{
    public static void Ranked(int deckKey)
    {
        if (IsViable(deckKey)) new StartMatchmakingRequestAndResponseHandler(deckKey, EGameMode.PvP).Send();
    }

    public static void Training(int deckKey)
    {
        if (IsViable(deckKey)) BattleBridgeController.Instance.Start1v1Battle_Local(deckKey, -1);
    }

    private static bool IsViable(int deckKey) => Player.CheckDeckIsViable(deckKey).IsGeneralSuccsess();
}
