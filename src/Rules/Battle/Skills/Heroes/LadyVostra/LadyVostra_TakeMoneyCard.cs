namespace ZarnGame;

/// <summary>Her own kind of the card; a robber gets the plain one.</summary>
public class LadyVostra_TakeMoneyCard : TakeMoneyCard;
