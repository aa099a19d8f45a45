using Engine;

namespace ZarnGame.Client;

/// <summary>Holds the slot buttons of the map editor.</summary>
public class MapSlotPanel : Component;
