namespace ZarnGame;

/// <summary>The parts of the battle view that must be refreshed.</summary>
[Flags]
public enum EUIType
{
    None = 0,
    GameStart = 1,
    Hand = 2,
    FitHand = 4,
    Skill = 8,
    Dice = 16,
    Info = 32,
    BlockInput = 64,
    StartTurn = 128,
    EndTurn = 256,
    Init = 1024,
    GameOver = 2048,
    Mana = 4096,
    Position = 8192,
}
