using Engine;

namespace ZarnGame;

/// <summary>Where the decorations of a player's homeland stand in a battle.</summary>
public class BattlePrefab_CustomDecoration : Component;
