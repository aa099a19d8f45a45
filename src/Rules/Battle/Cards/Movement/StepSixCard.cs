/*
 * Fixes one coming throw of the target at 6.
 */
namespace ZarnGame;

public class StepSixCard() : FixedThrowCard(6);
