namespace ZarnGame;

/// <summary>What a client of an online battle has finished showing.</summary>
public enum EAckType
{
    None = 0,
    StartGame = 1,
    StartTurn = 2,
    SelectBuildWonder = 3,
    EndTurn = 4,
    SelectBuyIngredient = 5,
}
