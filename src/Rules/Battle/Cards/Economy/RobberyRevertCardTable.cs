namespace ZarnGame;

/// <summary>Substitutes that a robber gets for cards that are useless to anybody but their owner.</summary>
public static class RobberyRevertCardTable
{
    public static readonly Dictionary<int, int> replaceIdDic = new() { [2001] = 24, [2002] = 2, [2003] = 21, [2004] = 2, [2005] = 21 };
}
