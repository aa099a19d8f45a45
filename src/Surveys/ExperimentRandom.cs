using System.Numerics;

namespace ZarnGame.Surveys;

/// <summary>
/// The random sources of a numbered experiment, one for each purpose. The runtime's generator ignores the sign of its seed, and neighbouring seeds start
/// with neighbouring numbers: sources made from the plain number would choose the same players for the same board again and again.
/// </summary>
internal static class ExperimentRandom
{
    /// <summary>Who fights, and with what.</summary>
    public static SeededRandom ForPlayers(int number) => Make(number, 1);

    /// <summary>The board and the seats.</summary>
    public static SeededRandom ForBoard(int number) => Make(number, 2);

    /// <summary>Dice, draws and the players' own choices.</summary>
    public static SeededRandom ForPlay(int number) => Make(number, 3);

    private static SeededRandom Make(int number, uint purpose) => new((int)BitOperations.Crc32C(BitOperations.Crc32C(0, purpose), (uint)number));
}
