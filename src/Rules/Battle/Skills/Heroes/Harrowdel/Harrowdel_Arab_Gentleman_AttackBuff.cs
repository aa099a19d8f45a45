/*
 * A separate stack type for Harrowdel_Arab_Gentleman_PassiveBuff, behaving as StackingAttackBuff.
 */
namespace ZarnGame;

public class Harrowdel_Arab_Gentleman_AttackBuff : StackingAttackBuff;
