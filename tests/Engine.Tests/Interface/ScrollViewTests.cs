/*
 * Checks a scroll view of 300 by 400 with content 1000 high: setting its position, dragging,
 * throwing, stretching past an end, the wheel and the cost of long lists. The constructor builds
 * the view, lets a frame settle it and then notes each reported vertical position in the list of
 * calls. Tests act through the fixture's pointer or set the velocity, and read Place, which is 0
 * at the top and 600 at the lower end.
 */
using System.Numerics;
using Engine;

public class ScrollViewTests : InterfaceFixture
{
    private readonly ScrollView list;

    public ScrollViewTests()
    {
        list = Make<ScrollView>("list", 0, 0, 300, 400);
        list.Object.AddComponent<RectMask>();
        var content = new SceneObject("content", list.Transform, rect: true).Rect;
        // Anchored along the upper edge, the content is as wide as the view and hangs down from
        // its top, so scrolling down raises its anchored Y.
        content.AnchorMin = new Vector2(0, 1);
        content.AnchorMax = content.Pivot = Vector2.One;
        content.SizeDelta = new Vector2(0, 1000);
        list.Content = content;
        Step();
        list.Changed.Add(place => Calls.Add(FormattableString.Invariant($"{place.Y:0.00}")));
    }

    private float Place => MathF.Round(list.Content!.AnchoredPosition.Y, 3);

    [Fact]
    public void PositionOneIsTheTopAndCanBeSet()
    {
        Assert.Equal(1, list.VerticalPosition);
        list.VerticalPosition = 0.5f;
        Assert.Equal(300, Place);
        // Two frames, but the change is reported once.
        Step(2);
        Assert.Equal(["0.50"], TakeCalls());
        list.VerticalPosition = 0;
        Assert.Equal(600, Place);

        // A content that has just changed is measured first.
        var group = list.Content!.Object.AddComponent<VerticalGroup>();
        group.Object.AddComponent<ContentFitter>().FitHeight = Fit.Preferred;
        Make("row", group.Transform, 0, 0, 100, 2400);
        // The new row makes the content 2400 high, so half of the way is (2400 - 400) / 2 = 1000.
        // With the old height it would be 300.
        list.VerticalPosition = 0.5f;
        Assert.Equal(1000, Place);

        group.Transform.GetChild(0).Object.SetActive(false);
        Step(120);
        // Content without height leaves nothing to scroll, and the position then reads 0, not 1.
        Assert.Equal((0, 0), (Place, list.VerticalPosition));
    }

    [Fact]
    public void ADragMovesTheContentAndAThrowGoesOnUntilItRests()
    {
        Press(0, -100);
        Move(0, -80);
        Assert.True(list.IsDragged);
        // The drag began at -80, so Place is 40: the 20 it took to pass the threshold aren't made
        // up for.
        Move(0, -40);
        Assert.Equal(40, Place);
        Move(0, 0);
        Release();
        Assert.False(list.IsDragged);
        Assert.True(list.Velocity.Y > 500);
        Step(300);
        Assert.Equal(Vector2.Zero, list.Velocity);
        Assert.InRange(Place, 150, 600);

        list.Velocity = new Vector2(0, 1000);
        Step();
        Press(0, 0);
        Assert.Equal(Vector2.Zero, list.Velocity);
    }

    /// <summary>A press on a moving list only stops it.</summary>
    [Fact]
    public void AThrownListThatSeemsToStandStands()
    {
        list.Velocity = new Vector2(0, 1000);
        // Declared outside the loop because the condition can't see variables of the body.
        float before;
        do
        {
            before = Place;
            Step(6);
        }
        while (Place - before > 3);
        // Less than 3 in six frames looks like standing still, and by then the velocity must be
        // exactly zero, or the next press would only stop the list.
        Assert.Equal(Vector2.Zero, list.Velocity);
    }

    [Fact]
    public void BeyondAnEndTheContentStretchesAndSpringsBack()
    {
        Press(0, 0);
        Move(0, -20);
        Move(0, -180);
        // The pointer has gone 160 since the drag began, and the content follows only part of the
        // way.
        Assert.InRange(Place, -120, -40);
        Assert.True(list.VerticalPosition > 1);
        Release();
        Step(60);
        Assert.Equal((0, 1), (Place, list.VerticalPosition));

        list.Elastic = false;
        Press(0, 0);
        Move(0, -20);
        Move(0, -180);
        Assert.Equal(0, Place);
    }

    [Fact]
    public void TheWheelScrollsAndATurnAtAnEndIsReported()
    {
        Move(0, 0);
        TakeCalls();
        // One notch is 100 of the 600 there are to scroll, so the position becomes 1 - 100 / 600 =
        // 0.83.
        Turn(-1);
        Assert.Equal(100, Place);
        Turn(1);
        // Already at the top, this turn moves nothing and is reported all the same.
        Turn(1);
        Assert.Equal(0, Place);
        Assert.Equal(["0.83", "1.00", "1.00"], TakeCalls());

        // A view that can't follow leaves the wheel to the one around it.
        var inner = Make("inner", list.Content!, 0, 0, 300, 400).AddComponent<ScrollView>();
        inner.Content = Make("wide", inner.Transform, 0, 0, 1000, 400).Rect;
        inner.Horizontal = false;
        inner.Vertical = false;
        Turn(-1);
        Assert.Equal(100, Place);

        void Turn(float notches)
        {
            World.Input.Turn(new Vector2(0, notches));
            Step();
        }
    }

    [Fact]
    public void ALongListScrollsWithoutLayoutsAndAStillOneAllocatesNothing()
    {
        list.Content!.Object.AddComponent<VerticalGroup>();
        list.Content.Object.AddComponent<ContentFitter>().FitHeight = Fit.Preferred;
        for (var i = 0; i < 1000; i++) Make("row", list.Content, 0, 0, 300, 80).AddComponent<Button>();
        // Lets the thousand new rows be laid out, so that the count below starts from a settled
        // list.
        Move(0, 0);
        var layouts = World.System<LayoutSystem>();
        var before = layouts.Done;
        list.Velocity = new Vector2(0, 5000);
        Step(30);
        Assert.True(Place > 1000);
        Assert.Equal(before, layouts.Done);

        list.Velocity = Vector2.Zero;
        // Lets the list come to rest before memory is measured.
        Step(3);
        var memory = GC.GetAllocatedBytesForCurrentThread();
        Step(10);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - memory);
    }
}
