namespace ZarnGame;

/// <summary>The computer's seat in a battle whose authority is this process.</summary>
public class LocalAIBattleInput : AIBattleInputBase;
