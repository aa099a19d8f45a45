namespace ZarnGame;

/// <summary>Draws from the rows as they stand.</summary>
public sealed class GachaMachine_Normal : GachaMachine_Base;
