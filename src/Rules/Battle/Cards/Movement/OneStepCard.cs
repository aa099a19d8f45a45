/*
 * Fixes one coming throw of the target at 1.
 */
namespace ZarnGame;

public class OneStepCard() : FixedThrowCard(1);
