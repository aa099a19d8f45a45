/*
 * Checks how a view is shown and hidden: with its animation over some frames, at once within the
 * call, and by itself after a time. The view starts switched off, and its two events note "shown"
 * and "hidden" in the list of calls, so the tests can compare what was reported and when.
 */
using Engine;

public class ViewTests : InterfaceFixture
{
    private readonly View view;

    public ViewTests()
    {
        view = Make<View>("view", 0, 0, 100, 100);
        view.Shown.Add(() => Calls.Add("shown"));
        view.Hidden.Add(() => Calls.Add("hidden"));
        view.Object.SetActive(false);
    }

    [Fact]
    public void ItComesAndGoesWithItsAnimationAndTellsBothEnds()
    {
        view.Show();
        Assert.True(view.Object.Active && view.IsVisible);
        Step(5);
        Assert.Empty(Calls);
        // The upper bound lies above 1, so the scale may overshoot on its way in.
        Assert.InRange(view.Transform.LocalScale.X, 0.86f, 0.99f + 0.1f);
        Step(15);
        Assert.Equal(["shown"], TakeCalls());
        Assert.Equal((1, 1), (view.Transform.LocalScale.X, view.GetComponent<CanvasGroup>()!.Alpha));

        view.Hide();
        Step(3);
        // The object has to stay active while the way out is still playing.
        Assert.True(view.Object.Active);
        // Shown again on its way out, it turns round and never reports that it was hidden.
        view.Show();
        Step(30);
        Assert.Equal(["shown"], TakeCalls());
        view.Hide();
        Step(15);
        Assert.Equal(["hidden"], TakeCalls());
        Assert.False(view.Object.Active);
    }

    [Fact]
    public void AtOnceMeansInsideTheCallAndEveryCallIsAnswered()
    {
        view.Show(atOnce: true);
        // No frame passes in this test, so a repeated call must answer by itself, even with
        // nothing left to change.
        view.Show();
        view.Hide(atOnce: true);
        view.Hide();
        Assert.Equal(["shown", "shown", "hidden", "hidden"], TakeCalls());
        Assert.False(view.Object.Active);
    }

    [Fact]
    public void ItCanHideItselfAfterATime()
    {
        view.HideAfter = 1;
        view.Show(atOnce: true);
        // After 55 frames the time isn't up; the 20 after that cover the rest of it and the way
        // out.
        Step(55);
        Assert.True(view.IsVisible);
        Step(20);
        Assert.Equal(["shown", "hidden"], TakeCalls());
    }
}
