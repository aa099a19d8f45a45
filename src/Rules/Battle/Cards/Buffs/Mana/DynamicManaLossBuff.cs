/*
 * Passes both numbers on to DynamicManaBuff unchanged; only its type sets it apart.
 */
namespace ZarnGame;

public class DynamicManaLossBuff(int baseValue, int offsetValue) : DynamicManaBuff(baseValue, offsetValue);
