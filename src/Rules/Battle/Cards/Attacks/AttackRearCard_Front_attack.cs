/*
 * Keeps the defaults of AttackRearCard under a type of its own.
 */
namespace ZarnGame;

public class AttackRearCard_Front_attack : AttackRearCard;
