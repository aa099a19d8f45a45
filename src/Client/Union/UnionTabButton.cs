namespace ZarnGame;

/// <summary>A tab button of the <see cref="UnionPanel"/>.</summary>
public class UnionTabButton : PaperTabButton;
