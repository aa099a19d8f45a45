/*
 * Opens the controls scene in a headless host and works it with clicks, a drag and typed keys,
 * then reads the result from the scene's sample component. xUnit makes a new instance for each
 * test, so no test sees the words or the scroll position that another has left. Dispose ends the
 * host.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>The kit's controls as a player meets them: found by what they show, pressed with the pointer.</summary>
public sealed class ControlsSceneTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly ControlsSample sample;

    public ControlsSceneTests()
    {
        new ControlsScene().Open();
        // The sample is looked up only after the scene has come to rest.
        host.WaitUntilQuiet();
        sample = host.World.FindComponent<ControlsSample>()!;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void ControlsAnswerThePointerAndTheKeys()
    {
        host.Click(MiddleOfText("Hello"));
        host.WaitUntilQuiet();
        Assert.Equal("Hello", sample.words.Content);

        host.Click(HeadlessHost.MiddleOf(sample.field.Object));
        host.Type("Mira");
        host.PressKey(Key.Enter);
        Assert.Equal("Mira", sample.words.Content);

        host.Click(MiddleOfText("Note"));
        host.WaitUntilQuiet();
        Assert.False(sample.note.Object.Active);
    }

    [Fact]
    public void AListOfButtonsScrollsWhenDraggedAndIsClickedWhenNot()
    {
        var row = MiddleOfText("Row 3");
        host.Drag(row, row + new Vector2(0, 200));
        Assert.True(sample.list.VerticalPosition < 0.95f);
        // The drag starts on a button, so an unchanged text shows that it wasn't taken for a
        // click.
        Assert.NotEqual("A row", sample.words.Content);
        host.WaitUntil(() => sample.list.Velocity == Vector2.Zero, "the list rests");
        // The point was measured before the drag; the click lands on whatever row lies there now.
        host.Click(row);
        Assert.Equal("A row", sample.words.Content);
    }

    private Vector2 MiddleOfText(string shown)
    {
        var text = host.World.AllObjects().Select(thing => thing.GetComponent<Text>()).First(text => text is not null && text.Content == shown)!;
        return HeadlessHost.MiddleOf(text.Object);
    }
}
