namespace ZarnGame.Client;

/// <summary>A card in a replay, where nothing is secret.</summary>
public class ReplayBattleCard : SpectatorCard;
