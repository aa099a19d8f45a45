/*
 * Adds no behaviour to DynamicManaBuff, only a type of its own that type tests can tell apart.
 */
namespace ZarnGame;

public class DynamicManaGainBuff(int baseValue, int offsetValue) : DynamicManaBuff(baseValue, offsetValue);
