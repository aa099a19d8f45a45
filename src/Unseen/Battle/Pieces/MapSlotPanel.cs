using Engine;

namespace ZarnGame.Unseen;

/// <summary>Holds the slot buttons of the map editor.</summary>
public class MapSlotPanel : Component;
