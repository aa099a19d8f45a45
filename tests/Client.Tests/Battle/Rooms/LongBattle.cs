namespace ZarnGame;

/// <summary>Finds a random battle that nobody ends early, whichever cards there are to play.</summary>
internal static class LongBattle
{
    private const int LeastRounds = 11;

    /// <param name="firstSeed">The search begins with this battle.</param>
    /// <returns>What <see cref="RecordedBattle.Record"/> does, of a battle of two players.</returns>
    public static (BattleSetting Setting, List<PlayerInputActionBase> Inputs) Record(int firstSeed, int? board = null) =>
        Enumerable.Range(firstSeed, 100).Select(seed => RecordedBattle.Record(seed, new RandomSetup(board, Players: 2)))
            .First(static battle => battle.Inputs.OfType<StartTurnPIAction>().Count() >= LeastRounds);
}
