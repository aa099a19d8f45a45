using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>
/// What the player is pressing, and what they read. The panel keeps it, because its states change in the middle of both when the turn does.
/// </summary>
public struct BoardPress
{
    /// <summary>What lay under the pointer when it went down; <c>null</c> if no state saw that.</summary>
    public BoardPointer? Down;

    /// <summary>The card that is held.</summary>
    public BattleCardBehaviourBase? Card;

    /// <summary>Seconds since the pointer went down.</summary>
    public float HoldTime;
    public bool IsOnInterface;

    /// <summary>Released at the same place, it closes the open card.</summary>
    public bool ClosesCard;

    /// <summary>Where the right button opened the information that is still shown, and the screen's version then.</summary>
    public (Vector2 Place, int Screen)? InfoOpenedAt;
}
