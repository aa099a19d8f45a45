namespace ZarnGame.Client;

/// <summary>The kinds of seat in a simulated battle. The simulator shows these names as they are.</summary>
public enum AIType
{
    Origin = 0,
    Origin_StrongCounterDeck = 1,
    Origin_MiddileCounterDeck = 2,
    Origin_WeakCounterDeck = 3,
    Origin_OldTimeBomb = 4,
    ML = 5,
    MMTree = 6,
    MMTree_Depth3 = 7,
    MMTree_Depth3_OneCardRound1 = 8,
    MMTree_Depth3_OneCardRound2 = 9,
    MMTree_Depth3_OneCardRound2_OldScore = 10,
    MMTree_Depth4 = 11,
    MMTree_Depth4_OneCardRound2 = 12,
}
