namespace ZarnGame;

public class TransparentPanel : MaskPanel;
