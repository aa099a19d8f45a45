/*
 * Checks that numbers, progress bars and buff rows show the right text and size for the values
 * they are given, both at once and while they move. Make builds the widget under test from the
 * template that bears its type's name, the test sets a value and lets time pass if the widget is
 * animated, and Shown reads the text of a rolling number. Expected widths are a share of the bar's
 * full length, 420 for PercentageBar and 320 for NotFilledImgProgressBarPanel.
 */
using Engine;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class NumberTests : InterfaceFixture
{
    [Fact]
    public void ANumberRollsFromWhatItShowsAndKeepsAllItsDigits()
    {
        var number = Make<UI_ScrollingNumber>();
        var (steps, ends) = (new List<int>(), 0);
        number.SetNumber(120);
        Assert.Equal("120", Shown(number));
        Host.Wait(0.5);
        number.StopScrolling();
        var half = Shown(number);
        // About half of 120 after half a second fits an even roll from 0 that takes about one
        // second.
        Assert.InRange(int.Parse(half), 50, 70);
        Host.Wait(1);
        Assert.Equal(half, Shown(number));

        number.SetNumber(12_345_678, true, steps.Add, "+{0}", () => ends++);
        Host.Wait(1.2);
        // The step callback must have ended on the exact target, never having gone down on the
        // way, and the end callback must have run just once.
        Assert.Equal(("+12345678", 12_345_678, 1), (Shown(number), steps[^1], ends));
        Assert.Equal(steps.Order(), steps);
        number.SetNumberForce(2.25, toInt: false);
        // The format of the earlier call still holds, hence the plus sign. Without toInt one
        // decimal is left, and 2.25 becomes 2.3.
        Assert.Equal("+2.3", Shown(number));
    }

    [Fact]
    public void TheSameTargetAgainDoesNotBeginAnew()
    {
        var number = Make<UI_ScrollingNumber>();
        number.SetNumberForce(0);
        number.SetNumber(100);
        Host.Wait(0.6);
        // A roll begun anew here would be only half done after the last 0.5 seconds; the first one
        // is over after 1.1.
        number.SetNumber(100);
        Host.Wait(0.5);
        Assert.Equal("100", Shown(number));
    }

    /// <summary>
    /// 150 percent stops at 420 or grows to 1.5 * 420 = 630, and 12.25 percent gives 51.45. With
    /// one digit 12.25 is written as 12.2, unlike the rolling number, which turns 2.25 into 2.3.
    /// </summary>
    [Theory]
    [InlineData(150, false, false, 420, "100%")]
    [InlineData(150, true, true, 630, "150%")]
    [InlineData(12.25, false, false, 51.45, "12.2%")]
    public void APercentageBarEndsAtItsFullLengthUnlessItMayGrow(float percentage, bool barGrows, bool textGrows, float width, string text)
    {
        var bar = Make<PercentageBar>();
        bar.BarCanExceed100 = barGrows;
        bar.TextCanExceed100 = textGrows;
        bar.displayDigit = 1;
        bar.SetPercentage(percentage);
        Assert.Equal(width, bar.controlBar!.Width, 2);
        Assert.Equal(text, bar.percentageText!.Content);
    }

    /// <summary>
    /// The share is (count - from) / (of - from), at most 1: (30 - 10) / (20 - 10) = 2 still fills
    /// the bar just once. Where from equals of, the end counts as one more, so 5 of 5 from 5 reads
    /// 5/6 and is empty. The text cuts decimals off, 7.9 to 7, but the width keeps them.
    /// </summary>
    [Theory]
    [InlineData(5, 20, 0, 0.25f, "5/20")]
    [InlineData(5, 5, 5, 0, "5/6")]
    [InlineData(30, 20, 10, 1, "30/20")]
    [InlineData(7.9, 10, 0, 0.79f, "7/10")]
    public void ACountFillsItsShareOfTheBar(double count, int of, int from, float share, string text)
    {
        var bar = Make<NotFilledImgProgressBarPanel>();
        bar.UpdateBar(count, of, baseNumerator: from);
        Assert.Equal(share * 320, bar.scrollImageRect.Width, 2);
        Assert.Equal(text, bar.pieceText!.Content);
    }

    [Fact]
    public void ABarShinesForAMomentAndIsAsLargeAsBefore()
    {
        var bar = Make<NotFilledImgProgressBarPanel>();
        bar.UpdateBar(5, 5, canLevelUp: true, addEnergy: true);
        Assert.True(bar.barFlash!.Object.Active);
        Host.Wait(0.34);
        Assert.True(bar.Transform.LocalScale.X > 1.09f);
        Host.Wait(0.6);
        Assert.Equal((1f, (byte)0), (bar.Transform.LocalScale.X, bar.shiningImage!.Color.Alpha));
    }

    [Fact]
    public void AGainIsSeenForThreeSeconds()
    {
        var gain = Make<LifeTimeScrollingNumberPanel>();
        Assert.Equal(0, gain.canvasG!.Alpha);
        gain.SetNumber(250, numFormat: "+{0}");
        Host.Wait(2.9);
        Assert.Equal(("+250", 1), (Shown(gain.scrollNumber), gain.canvasG.Alpha));
        Host.Wait(0.7);
        Assert.Equal(0, gain.canvasG.Alpha);
    }

    [Fact]
    public void ABuffThatIsOverHasNoRow()
    {
        var row = Make<PlayerSingleBuffInfoPanel>();
        // An end time equal to the present already counts as over.
        row.SetData(new PlayerBuffDBEntity { EndTime = TimeControl.GetNowTime() });
        Assert.False(row.Object.Active);
        row.SetData(new PlayerBuffDBEntity { EndTime = TimeControl.GetNowTime() + TimeSpan.FromHours(2.5) });
        Assert.True(row.Object.Active);
        Assert.Equal("2h 30m left", row.remainTimeTxt.Content);
    }

    private static string Shown(UI_ScrollingNumber number) => number.GetComponent<Text>()!.Content;

    private T Make<T>() where T : Component => StaticDataGetter.Templates.Instantiate(typeof(T).Name, Manager.Transform)!.GetComponent<T>()!;
}
