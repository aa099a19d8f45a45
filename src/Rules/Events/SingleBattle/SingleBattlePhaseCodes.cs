namespace ZarnGame;

public static class SingleBattlePhaseCodes
{
    /// <summary>The result code that refuses an action because of the run's phase.</summary>
    /// <param name="action">One of the <c>ALLOW_</c> members.</param>
    public static GameOPResultCode RefusalOf(this ESingleBattleState phase, ESingleBattleState action) => (GameOPResultCode)(-(int)action - (int)phase);
}
