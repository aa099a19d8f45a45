namespace ZarnGame;

/// <summary>The arguments of a target rule: the position from the table, the player, the card and the table's parameter.</summary>
public readonly record struct PuzzleActionCheckerInput(
    MapSlotCoordinate targetSlot, BattleModel model, AbstractZarnCardBase card, PlayerBase caster, string strParam);
