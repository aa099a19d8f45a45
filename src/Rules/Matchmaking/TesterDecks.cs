namespace ZarnGame;

/// <summary>Deck keys with which a tester asks for a certain opponent in a ladder search. The tester fights with the deck used last.</summary>
public static class TesterDecks
{
    public const int AgainstAI = -100;
    public const int AgainstComputerAccount = -200;
}
