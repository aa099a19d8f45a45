/*
 * Gives Tobrick_PassiveBuff a buff type of its own; StackingAttackBuff supplies the behaviour.
 */
namespace ZarnGame;

public class TobrickAttackBuff : StackingAttackBuff;
