namespace ZarnGame;

/// <summary>A bruise: has no effect by itself and is only counted by the skill.</summary>
public class Korrinel_KungFu_WeakBuff(int casterIndex)
    : AttackandDefenseBuff(EBuffSustainRule.Infinity, 0, 0, EBuffType.None, casterIndex, EBuffUtilityType.Negative);
