namespace ZarnGame.Ui;

/// <summary>The layers of the stage, from the back to the front. Renderers name them by their members' names.</summary>
public enum SortingLayerNames
{
    NPC = 0,
    BattleDecoFloor = 1,
    BattleDecoTerrain = 2,
    InactivePlayer = 10,
    ActivePlayer = 11,
    BattleDecoBack = 20,
    BackBlackMask = 40,
    BackEffect = 41,
    BackObjectLayer = 42,
    MiddleEffect = 43,
    FrontObjectLayer = 44,
    FrontEffect = 45,
    BattleDecoFront = 50,
}
