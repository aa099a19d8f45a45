namespace ZarnGame.Battle;

/// <summary>Says that the battle is over.</summary>
public class GameOverBar : UIBarBase;
