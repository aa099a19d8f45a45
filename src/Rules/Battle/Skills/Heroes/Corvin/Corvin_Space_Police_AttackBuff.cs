/*
 * Gives these attack stacks a type of their own; the behaviour is StackingAttackBuff's.
 */
namespace ZarnGame;

public class Corvin_Space_Police_AttackBuff : StackingAttackBuff;
