namespace ZarnGame.Battle;

/// <summary>A fork has nothing to show: the battle asks the player next.</summary>
public class SelectDirectionDAHandler : ClientDAHandlerBase<SelectDirectionDA>;
