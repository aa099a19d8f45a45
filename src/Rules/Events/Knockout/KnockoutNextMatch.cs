namespace ZarnGame;

/// <summary>The match that a player of the tournament has to fight next.</summary>
/// <param name="IsWaiting">They can start it now.</param>
/// <param name="Until">When it begins or, if it is waiting, until when they can start it.</param>
public sealed record KnockoutNextMatch(KnockoutFightDBEntity Fight, bool IsWaiting, DateTime Until);
