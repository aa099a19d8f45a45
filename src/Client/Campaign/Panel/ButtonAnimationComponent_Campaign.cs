namespace ZarnGame.Client;

/// <summary>A campaign's button.</summary>
public class ButtonAnimationComponent_Campaign : ButtonAnimationComponent_WithLevel;
