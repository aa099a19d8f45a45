/*
 * Carries one dummy step as its own type, to signal a jump.
 */
namespace ZarnGame;

public class JumpMovePlayerCharacterDummyDA(
    Guid playerDummyGuid, int startX, int startY, int endX, int endY, EDirection direction)
    : MovePlayerCharacterDummyDA(playerDummyGuid, startX, startY, endX, endY, direction);
