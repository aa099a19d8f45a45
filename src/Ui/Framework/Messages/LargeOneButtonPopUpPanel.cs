namespace ZarnGame.Ui;

/// <summary>For long messages.</summary>
public class LargeOneButtonPopUpPanel : OneButtonPopUpPanel;
