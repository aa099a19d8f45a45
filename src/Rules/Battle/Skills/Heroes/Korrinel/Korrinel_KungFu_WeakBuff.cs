namespace ZarnGame;

/// <summary>A bruise: it only counts.</summary>
public class Korrinel_KungFu_WeakBuff(int casterIndex)
    : AttackandDefenseBuff(EBuffSustainRule.Infinity, 0, 0, EBuffType.None, casterIndex, EBuffUtilityType.Negative);
