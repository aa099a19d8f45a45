/*
 * Gives Vyx_PassiveBuff a buff type of its own; StackingAttackBuff supplies the behaviour.
 */
namespace ZarnGame;

public class VyxAttackBuff : StackingAttackBuff;
