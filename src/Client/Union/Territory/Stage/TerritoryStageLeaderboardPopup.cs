namespace ZarnGame.Client;

/// <summary>The stage's popup as the union's tab opens it.</summary>
public class TerritoryStageLeaderboardPopup : TerritoryObjectPopup;
