/*
 * Checks where a hand's cards lie by giving a calculator component simple measures and reading
 * positions and angles back. The fan test places origin and centre before CalculateHand and
 * compares the outermost cards with plain trigonometry; the row test needs only a card size.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public class HandCalculatorTests
{
    [Theory]
    [InlineData(EHandArrangeType.FixedHandAngle, 5, 45f, 12.5f)]
    [InlineData(EHandArrangeType.GapThenHandAngle, 8, 43.75f, 21.875f)]
    [InlineData(EHandArrangeType.GapThenHandAngle, 9, 45f, 25f)]
    [InlineData(EHandArrangeType.FixedGap, 9, 50f, 25f)]
    [InlineData(EHandArrangeType.FixedHandAngle, 1, 0f, 0f)]
    public void TheLastCardStandsAsFarOutAsTheArrangementSays(EHandArrangeType kind, int cards, float degrees, float tilt)
    {
        using var host = new HeadlessHost();
        var fan = new SceneObject("Fan").AddComponent<HandCalculator>();
        fan._origin = PlaceAt(100, 100);
        fan._center = PlaceAt(100, 300);
        fan._arrangeType = kind;
        fan.CalculateHand(cards);

        // The angle opens from the line between origin and centre, which is 200 long: 45 degrees
        // put the last card at 100 + 200 * 0.7071 = 241.42 on both axes. The index just past the
        // last card gives zero.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var last = fan.GetPosition(cards - 1);
        Assert.Equal(100 + 200 * sin, last.X, 0.01f);
        Assert.Equal(100 + 200 * cos, last.Y, 0.01f);
        Assert.Equal(-tilt, fan.GetAngle(cards - 1).Z, 0.01f);
        Assert.Equal(tilt, fan.GetAngle(0).Z, 0.01f);
        Assert.Equal(Vector3.Zero, fan.GetPosition(cards));
    }

    [Fact]
    public void ARowIsFilledFromTheLeft()
    {
        using var host = new HeadlessHost();
        var row = new SceneObject("Row", rect: true).AddComponent<HandLineCalculator>();
        row._cardSize = new(100, 150);
        row.CalculateHand(3);
        // Cards 100 wide stand 110 apart, and the third ends up at 0.
        Assert.Equal([-220f, -110f, 0f], Enumerable.Range(0, 3).Select(index => row.GetPosition(index).X));
    }

    private static Transform PlaceAt(float x, float y)
    {
        var place = new SceneObject("Place").Transform;
        place.Position = new(x, y, 0);
        return place;
    }
}
