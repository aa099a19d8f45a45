namespace ZarnGame.Battle;

/// <summary>A lamp that hangs over the board. It stays on the layers that its template gives it.</summary>
public class BattleDecoration_CeilLamp : BattleDecoration_Base;
