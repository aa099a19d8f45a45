namespace ZarnGame;

/// <summary>For long messages.</summary>
public class LargeOneButtonPopUpPanel : OneButtonPopUpPanel;
