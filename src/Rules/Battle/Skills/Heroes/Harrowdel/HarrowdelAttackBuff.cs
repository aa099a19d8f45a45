/*
 * Gives Harrowdel_PassiveBuff a stack type of its own, behaving as StackingAttackBuff.
 */
namespace ZarnGame;

public class HarrowdelAttackBuff : StackingAttackBuff;
