/*
 * Opens the scene with sample controls and works them through the pointer and the keys. The
 * sample's words text shows what a control last did, so the tests read the outcome there.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>The kit's controls as a player meets them: found by what they show, pressed with the pointer.</summary>
public sealed class ControlsSceneTests : IDisposable
{
    private readonly HeadlessHost _host = new();
    private readonly ControlsSample _sample;

    public ControlsSceneTests()
    {
        new ControlsScene().Open();
        _host.WaitUntilQuiet();
        _sample = _host.World.FindComponent<ControlsSample>()!;
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Controls_answer_the_pointer_and_the_keys()
    {
        _host.Click(MiddleOfText("Hello"));
        Assert.Equal("Hello", _sample.words.Content);

        // The click gives the field the focus, without which the typed letters would go nowhere;
        // Enter then hands the text over.
        _host.Click(HeadlessHost.MiddleOf(_sample.field.Object));
        _host.Type("Mira");
        _host.PressKey(Key.Enter);
        Assert.Equal("Mira", _sample.words.Content);

        _host.Click(MiddleOfText("Note"));
        _host.WaitUntilQuiet();
        Assert.False(_sample.note.Object.Active);
    }

    [Fact]
    public void A_list_of_buttons_scrolls_when_dragged_and_is_clicked_when_not()
    {
        // The place is taken before the list moves, and is used again for the click afterwards.
        var row = MiddleOfText("Row 3");
        _host.Drag(row, row + new Vector2(0, 200));
        Assert.True(_sample.list.VerticalPosition < 0.95f);
        // The drag began on a button, which must not take the release for a click.
        Assert.NotEqual("A row", _sample.words.Content);
        // A list still gliding would move the rows under the pointer.
        _host.WaitUntil(() => _sample.list.Velocity == Vector2.Zero, "the list rests");
        _host.Click(row);
        Assert.Equal("A row", _sample.words.Content);
    }

    /// <summary>
    /// The text must match exactly. If several show it, the first is taken; if none does, First
    /// throws.
    /// </summary>
    private Vector2 MiddleOfText(string shown)
    {
        var text = _host.World.AllObjects().Select(thing => thing.GetComponent<Text>()).First(text => text is not null && text.Content == shown)!;
        return HeadlessHost.MiddleOf(text.Object);
    }
}
