namespace ZarnGame.Client;

/// <summary>The base of the popups that show an event's board.</summary>
public abstract class LeaderBoardPopupBase : UIPopupBase;
