namespace ZarnGame;

/// <summary>An angel of its own, which may stand beside the common one.</summary>
public class GodAngelPlusBuff(int casterIndex, int roundCount, DistanceStruct area, int healValue, int manaValue)
    : AngelBuffBase(EGodType.AngelPlus, casterIndex, roundCount, area, healValue, manaValue);
