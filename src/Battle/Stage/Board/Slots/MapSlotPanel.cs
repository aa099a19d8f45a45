using Engine;

namespace ZarnGame.Battle;

/// <summary>Holds the slot buttons of the map editor.</summary>
public class MapSlotPanel : Component;
