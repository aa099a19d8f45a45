namespace ZarnGame.Ui;

/// <summary>The mask that lies behind the popups of the screen.</summary>
public class BlackPanel : MaskPanel;
