namespace ZarnGame;

/// <summary>Buffs react to its use and the character speaks, but it has no effect.</summary>
public class BlankCard : AbstractZarnCardBase;
