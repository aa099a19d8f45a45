namespace ZarnGame;

/// <summary>Her own kind of the card, which nobody can rob.</summary>
public class LadyVostra_TakeMoneyCard : TakeMoneyCard;
