namespace ZarnGame;

/// <summary>What a rule for targets reads: the place that the table names, who uses what, and the table's parameter.</summary>
public readonly record struct PuzzleActionCheckerInput(
    MapSlotCoordinate targetSlot, BattleModel model, AbstractZarnCardBase card, PlayerBase caster, string strParam);
