using Engine;

namespace ZarnGame.Battle;

/// <summary>Something that the stage's displays show over the board.</summary>
public class DisplayerBase : Component;
