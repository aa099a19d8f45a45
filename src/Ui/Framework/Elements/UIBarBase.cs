namespace ZarnGame.Ui;

/// <summary>Lies over screens and popups; several may be shown at once.</summary>
public abstract class UIBarBase : UIBase;
