/*
 * Checks small helpers: number formatting, digests, cancellation tokens, the event hub and the
 * request timer. The cases mostly fix behaviour at the edges, such as a number right on a unit, a
 * token source that is already null, or a listener list that changes during an event.
 */
using System.Text;

public class ExtensionTests
{
    /// <summary>
    /// A unit begins above its value, not at it: 1000 stays as it is and 1000000 is still 1000K.
    /// The rest is cut off, so 1999 gives 1K.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1000")]
    [InlineData(1999, "1K")]
    [InlineData(1000000, "1000K")]
    [InlineData(2999999, "2M")]
    public void LargeNumbersAreAbbreviated(int number, string expected) =>
        Assert.Equal(expected, MathExtension.GetAbbreviationString(number));

    [Theory]
    [InlineData(1, 5, 10, 5)]
    [InlineData(1, -5, 10, 1)]
    [InlineData(10, 50, 1, 10)]
    public void TheMiddleOfThree(int a, int b, int c, int expected) =>
        Assert.Equal(expected, MathExtension.MiddleOfThree(a, b, c));

    [Fact]
    public void DigestsHaveTheirStoredForm()
    {
        // MD5 comes as lowercase hex, equal for bytes and stream, and SHA-256 as padded Base64.
        // Digests kept in another form would no longer match.
        var content = Encoding.ASCII.GetBytes("abc");
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", ObjectExtensions.GetFileMD5Hash(content));
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", ObjectExtensions.GetFileMD5Hash(new MemoryStream(content)));
        Assert.Equal("ungWv48Bz+pBQUDeXa4iI7ADYaOWF3qctBD/YfIAFa0=", ConvertToHashedString.StringToSha256ToB64("abc"));
    }

    [Fact]
    public void ANewTokenCancelsTheOneBefore()
    {
        CancellationTokenSource? source = null;
        var first = TaskUtil.RefreshToken(ref source);
        var second = TaskUtil.RefreshToken(ref source);
        Assert.True(first.IsCancellationRequested);
        Assert.False(second.IsCancellationRequested);
        TaskUtil.CancelToken(ref source);
        // The first call sets the source to null, so this one must accept null.
        TaskUtil.CancelToken(ref source);
        Assert.True(second.IsCancellationRequested);
        Assert.Null(source);
    }

    [Fact]
    public void ListenersHearEventsInOrderAndChangesCountFromTheNextOne()
    {
        var heard = new List<string>();
        // The hub belongs to its event type, and using the test class as that type keeps other
        // listeners out.
        var hub = EventSystem<ExtensionTests>.Instance;
        void Second(ExtensionTests _) => heard.Add("second");
        void First(ExtensionTests _)
        {
            heard.Add("first");
            hub.UnregisterListener(Second);
        }
        hub.SendEvent(this);
        hub.RegisterListener(First);
        hub.RegisterListener(Second);
        // First removes Second during this event, yet Second still hears it; the removal shows
        // from the next event on. The events before and after these two reach nobody.
        hub.SendEvent(this);
        hub.SendEvent(this);
        hub.UnregisterListener(First);
        hub.SendEvent(this);
        Assert.Equal(["first", "second", "first"], heard);
    }

    [Fact]
    public void ARecorderAsksAtOnceAndThenWaitsButNotForAClockThatWasSetBack()
    {
        OwnContext.Enter();
        var recorder = new UpdateTimeRecorder(10);
        Assert.True(recorder.ShouldRequest);
        recorder.Update();
        Assert.False(recorder.ShouldRequest);
        // An hour back makes the elapsed time negative. Waiting for 10 to pass would then block
        // requests for more than an hour, so the recorder asks at once.
        TimeControl.SetServerDatetime(TimeControl.GetNowTime().AddHours(-1));
        Assert.True(recorder.ShouldRequest);
        recorder.Update();
        // With a negative interval it asks again straight after an update.
        recorder.SetInterval(-1);
        Assert.True(recorder.ShouldRequest);
    }
}
