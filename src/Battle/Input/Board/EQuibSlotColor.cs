namespace ZarnGame.Battle;

/// <summary>What a mark on the board tells.</summary>
public enum EQuibSlotColor
{
    NotShow = 0,
    /// <summary>Would be hit, but there is no slot.</summary>
    Grey = 1,
    /// <summary>The card may be used here.</summary>
    Blue = 2,
    /// <summary>It will hit here.</summary>
    Red = 3,
    /// <summary>The card can't be used here.</summary>
    Black = 4,
}
