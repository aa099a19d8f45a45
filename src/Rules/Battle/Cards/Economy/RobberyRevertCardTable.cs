namespace ZarnGame;

/// <summary>Cards that are worth something only to their owner: what a robber gets instead.</summary>
public static class RobberyRevertCardTable
{
    public static readonly Dictionary<int, int> replaceIdDic = new() { [2001] = 24, [2002] = 2, [2003] = 21, [2004] = 2, [2005] = 21 };
}
