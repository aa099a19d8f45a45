/*
 * Feeds presses, moves and waits from the headless host to widgets that answer the pointer: holds
 * and double presses, clickable rows in a draggable list, and a thing dragged over a cell of the
 * scene. MakePressed builds the target for the press tests, and its callbacks write words into the
 * shared list that those tests read. Gaps between presses are given in the host's seconds.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class PointerWidgetTests : InterfaceFixture
{
    private readonly List<string> told = [];

    [Theory]
    [InlineData(0.3, "")]
    [InlineData(0.8, "hold release")]
    public void APressBecomesAHoldAfterAWhile(double seconds, string expected)
    {
        var place = MakePressed();
        Host.Hold(place, seconds);
        Assert.Equal(expected, string.Join(' ', told));
    }

    /// <summary>
    /// Presses are counted in pairs, and the second one closes its pair even when it comes too
    /// late. After 0.3 seconds it makes a double. After 0.7 it does not, and a third press 0.1
    /// later begins a new pair, so the result is 0. Three quick presses therefore give 1, not 2.
    /// </summary>
    [Theory]
    [InlineData(0.3, 0, 1)]
    [InlineData(0.7, 0.1, 0)]
    [InlineData(0.2, 0.2, 1)]
    public void PressesPairUp(double firstGap, double secondGap, int expected)
    {
        var place = MakePressed();
        Host.Click(place);
        Host.Wait(firstGap);
        Host.Click(place);
        if (secondGap > 0) Host.Wait(secondGap);
        if (secondGap > 0) Host.Click(place);
        Assert.Equal(expected, told.Count(what => what == "double"));
    }

    [Fact]
    public void ARowIsClickedOrLetsItsListBeDragged()
    {
        var sample = StaticDataGetter.Templates.Instantiate(nameof(WidgetsLists), Manager.panelParentTrans)!.GetComponent<WidgetsLists>()!;
        Host.Step();
        var row = HeadlessHost.MiddleOf(Host.FindText("Row 5").Object);
        Host.Drag(row, row + new Vector2(0, 300));
        Assert.True(sample.view.VerticalPosition < 1);
        Assert.NotEqual("A row", sample.words.Content);
        // A list that is still gliding would move the rows under the pointer, so the click waits
        // for it to rest.
        Host.WaitUntil(() => sample.view.Velocity == Vector2.Zero, "the list rests");
        Host.Click(row);
        Assert.Equal("A row", sample.words.Content);
    }

    [Fact]
    public void ADraggedThingLightsTheCellUnderItAndReturns()
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Object.AddComponent(new DragHandler { thresholdDistance = 50 });
        var cell = new SceneObject("Cell").AddComponent<SingleGrid>();
        // The cell lies at the origin, straight before the camera, so the screen's middle at 960,
        // 540 points at it.
        cell.Object.AddComponent(new BoxCollider { Size = new Vector3(2, 2, 0.1f) });

        var thing = new SceneObject("Thing", Manager.Transform, rect: true) { Tag = DragHandler.DRAGGABLE_TAG };
        thing.AddComponent<Image>();
        thing.Rect.AnchoredPosition = new Vector2(-500, 0);
        new SceneObject(DragHandler.RAYCAST_POINT, thing.Transform, rect: true);
        var rest = thing.Transform.Position;
        Host.Step();

        Host.Press(HeadlessHost.MiddleOf(thing));
        Host.MoveTo(new Vector2(960, 540));
        Host.Step();
        Assert.Equal((true, 0.5f), (cell.isHighlighted, thing.Transform.LocalScale.X));
        Host.MoveTo(new Vector2(1500, 900));
        // No step lies between the move and this check, so the cell must go dark while the move is
        // handled.
        Assert.False(cell.isHighlighted);
        Host.Release();
        Assert.Equal((rest, 1f), (thing.Transform.Position, thing.Transform.LocalScale.X));
    }

    private Vector2 MakePressed()
    {
        var thing = new SceneObject("Pressed", Manager.Transform, rect: true);
        thing.AddComponent<Image>();
        // A press turns into a hold after 0.5 seconds, between the 0.3 and 0.8 that the hold test
        // uses.
        thing.AddComponent<MouseEventCallBack>().InitHoldCallBack(0.5f, () => told.Add("hold"), () =>
            told.Add("release"), () => told.Add("double"), needClickDelay: false);
        Host.Step();
        return HeadlessHost.MiddleOf(thing);
    }
}
