using Engine;

namespace ZarnGame;

/// <summary>A player's token on the board.</summary>
public class BattleCharacter : Component;
