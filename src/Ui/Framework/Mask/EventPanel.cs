namespace ZarnGame;

public class EventPanel : UIPanelBase;
