namespace ZarnGame;

/// <summary>The tabs of the union's screen.</summary>
public enum EUnionSubType
{
    None = -1,
    FindUnion = 0,
    CreateUnion = 1,
    Chat = 2,
    RequireCard = 3,
    Info = 4,
    ShoppingEvent = 5,
    TerritoryFight = 6,
}
