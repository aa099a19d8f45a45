namespace ZarnGame;

/// <summary>The kinds of what a battle changes for a player.</summary>
public enum EBattleConclusionType
{
    None = 0,
    Basic = 1,
    LastDeck = 2,
    NormalWinLose = 3,
    UpdateCardWeight = 4,
    DisplayPlayer = 5,
    ELO = 6,
    Chest = 7,
    Reward = 8,
    Replay = 9,
    UpdateArenaAndShop = 10,
    PastRivals = 11,
    Mission = 12,
    UnionTerritoryBattle = 100,
    SingleBattle = 101,
    UnionBattle = 102,
    FairBattle = 103,
    Campaign = 104,
    Knockout = 105,
    FFA_Connect = 106,
}
