/// <summary>
/// Pins how a fraction becomes an index: 0.34 * 3 = 1.02 gives 1, and values outside the range or
/// NaN end at a valid index.
/// </summary>
public class RandomValueTests
{
    [Theory]
    [InlineData(0.33, 0)]
    [InlineData(0.34, 1)]
    [InlineData(1, 2)]
    [InlineData(1e300, 2)]
    [InlineData(-0.5, 0)]
    [InlineData(double.NaN, 0)]
    public void NoValueLeavesTheList(double value, int index) => Assert.Equal(index, RandomValue.ToIndex(value, 3));
}
