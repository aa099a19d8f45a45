using Engine;

namespace ZarnGame.Client;

/// <summary>Something that the stage's displays show over the board.</summary>
public class DisplayerBase : Component;
