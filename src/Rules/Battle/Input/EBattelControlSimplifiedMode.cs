namespace ZarnGame;

/// <summary>How many steps a player takes to cast a card.</summary>
public enum EBattelControlSimplifiedMode
{
    Normal = 0,
    LittleSimplified = 1,
    TotalSimplified = 2,
}
