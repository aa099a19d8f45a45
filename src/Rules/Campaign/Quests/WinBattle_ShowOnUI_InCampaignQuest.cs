namespace ZarnGame;

/// <summary>Win the battle, as a quest that the screens list.</summary>
public class WinBattle_ShowOnUI_InCampaignQuest : WinBattle_InCampaignQuest;
