namespace ZarnGame;

/// <summary>A hero's fire: it looks different.</summary>
public class TrapFireKorrinelNPC(DamageData damageData, DistanceStruct distanceStruct, int aliveTurns)
    : TrapFireNPC(damageData, distanceStruct, aliveTurns);
