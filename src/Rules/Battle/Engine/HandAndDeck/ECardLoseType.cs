namespace ZarnGame;

/// <summary>Why a card was lost; only the display reads it.</summary>
public enum ECardLoseType
{
    Other = 0,
    BadEvent = 1,
    SlotDeckFull = 2,
    AdvancedDemon = 3,
    CardEffect = 4,
}
