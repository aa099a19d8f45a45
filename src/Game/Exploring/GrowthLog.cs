namespace ZarnGame.Game;

/// <summary>
/// Says how fast a game still grows in the second half of a long run. Some screens stay loaded after their first use, which may come late.
/// So only sizes with the same screens are compared.
/// </summary>
public sealed class GrowthLog
{
    private const double MostObjectsPerHour = 400;
    private const double MostMegabytesPerHour = 0.75;

    private readonly List<GameSize> sizes = [];

    public int Count => sizes.Count;

    public double ObjectsPerHour => Slope(static size => size.Objects);

    public double MegabytesPerHour => Slope(static size => size.Megabytes);

    public bool LevelsOff => ObjectsPerHour <= MostObjectsPerHour && MegabytesPerHour <= MostMegabytesPerHour;

    public void Add(GameSize size) => sizes.Add(size);

    /// <summary>Fits parallel lines, one for each set of loaded screens.</summary>
    private double Slope(Func<GameSize, double> valueOf)
    {
        var (product, square) = (0.0, 0.0);
        foreach (var same in sizes.Where(size => size.Hours >= sizes[^1].Hours / 2).GroupBy(static size => size.Screens))
        {
            var (hours, value) = (same.Average(static size => size.Hours), same.Average(valueOf));
            product += same.Sum(size => (size.Hours - hours) * (valueOf(size) - value));
            square += same.Sum(size => (size.Hours - hours) * (size.Hours - hours));
        }
        return square == 0 ? 0 : product / square;
    }
}
