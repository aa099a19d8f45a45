namespace ZarnGame;

/// <summary>A hero's variant of the fire trap, with its own look.</summary>
public class TrapFireKorrinelNPC(DamageData damageData, DistanceStruct distanceStruct, int aliveTurns)
    : TrapFireNPC(damageData, distanceStruct, aliveTurns);
