using Engine;

namespace ZarnGame;

/// <summary>Does nothing.</summary>
public class NewBehaviourScript : Component;
