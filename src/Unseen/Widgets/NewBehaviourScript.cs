using Engine;

namespace ZarnGame.Unseen;

/// <summary>Does nothing.</summary>
public class NewBehaviourScript : Component;
