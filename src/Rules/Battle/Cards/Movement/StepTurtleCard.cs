/*
 * Fixes two coming throws of the target at 1.
 */
namespace ZarnGame;

public class StepTurtleCard() : FixedThrowCard(1, 1);
