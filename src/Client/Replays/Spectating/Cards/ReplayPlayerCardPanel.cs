namespace ZarnGame.Client;

/// <summary>A player's cards in a replay, with their open hand.</summary>
public class ReplayPlayerCardPanel : SpectatorCardPanel;
