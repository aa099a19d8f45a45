/*
 * Inherits drawing order and visibility unchanged from the clock bomb base.
 */
namespace ZarnGame.Battle;

public class PossessBombTime : PossessClockBombBase;
