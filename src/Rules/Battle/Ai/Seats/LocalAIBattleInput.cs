namespace ZarnGame;

/// <summary>The computer's seat in a battle that this device decides.</summary>
public class LocalAIBattleInput : AIBattleInputBase;
