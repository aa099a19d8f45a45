using Engine;

namespace ZarnGame.Ui;

/// <summary>Does nothing.</summary>
public class NewBehaviourScript : Component;
