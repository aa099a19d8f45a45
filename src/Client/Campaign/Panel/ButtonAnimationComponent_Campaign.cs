namespace ZarnGame;

/// <summary>A campaign's button.</summary>
public class ButtonAnimationComponent_Campaign : ButtonAnimationComponent_WithLevel;
