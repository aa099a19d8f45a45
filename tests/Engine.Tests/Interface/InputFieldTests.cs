/*
 * Types into a text field, presses keys in it and checks its value, its focus and what it reports.
 * The constructor builds the field with a display text and a hint, and records each change and
 * each end of an edit in Calls. Type and Press feed the world's input and step it, so their effect
 * is there when they return. Within a test the steps build on each other: where the mark stands
 * and what is selected carry over from one key to the next.
 */
using System.Numerics;
using Engine;

public class InputFieldTests : InterfaceFixture
{
    private readonly InputField field;

    public InputFieldTests()
    {
        // Fonts come first, because the place of the mark and the sliding of long text depend on
        // measured letters.
        FontLibrary.Current = TestFonts.Load();
        field = Make<InputField>("field", 0, 0, 400, 60);
        var text = new SceneObject("text", field.Transform, rect: true);
        text.Rect.Fill();
        field.Display = text.AddComponent<Text>();
        field.Hint = Make("hint", field.Transform, 0, 0, 10, 10);
        field.Changed.Add(value => Calls.Add(value));
        field.EditEnded.Add(value => Calls.Add($"{field.EndedBy} {value}"));
    }

    [Fact]
    public void TypedTextArrivesOnlyWithTheFocusAndWithinTheLimit()
    {
        field.Limit = 4;
        Type("x");
        Assert.Equal("", field.Value);
        Click(0, 0);
        Assert.True(field.IsFocused && field.Hint!.Active);
        // The area starts at the field's lower left corner: 960 - 200 and 540 - 30.
        Assert.Equal((new Vector2(760, 510), new Vector2(400, 60)), World.Input.TextArea);
        Type("ab");
        Assert.Equal("ab", field.Display!.Content);
        Assert.False(field.Hint!.Active);
        // The family is one letter of several characters: it fits as a whole or not at all.
        Type("c👨‍👩‍👧d");
        // One place is left after "abc", too little for the family. The "d" would fit, but typing
        // ends at the first letter that doesn't.
        Assert.Equal("abc", field.Value);
        // A value set by code is cut to the limit too, and is reported.
        field.Value = "much too long";
        Assert.Equal(["ab", "abc", "much"], TakeCalls());
    }

    [Fact]
    public void TheEndOfAnEditTellsEnterFromLostFocus()
    {
        field.Focus();
        Type("a");
        Press(Key.Enter);
        Assert.False(field.IsFocused);
        Assert.Null(World.Input.TextArea);
        field.Focus();
        Click(500, 500);
        Assert.Equal(["a", "Enter a", "FocusLost a"], TakeCalls());

        // A chat keeps the focus after each message.
        field.EditEnded.RemoveAll();
        // The listener runs while the edit is ending. The focus it asks for must outlast that end,
        // or the next letter would be lost.
        field.EditEnded.Add(_ =>
        {
            field.Value = "";
            field.Focus();
        });
        field.Focus();
        Press(Key.Enter);
        Assert.True(field.IsFocused);
        Type("b");
        Assert.Equal("b", field.Value);

        // The listener has to go first, since it would ask for the focus again when the field is
        // switched off.
        field.EditEnded.RemoveAll();
        field.Object.SetActive(false);
        Assert.False(field.IsFocused);
        field.Object.SetActive(true);
        field.Interactable = false;
        Click(0, 0);
        Assert.False(field.IsFocused);
        field.Interactable = true;
        Click(0, 0);
        Assert.True(field.IsFocused);
    }

    [Fact]
    public void KeysMoveSelectAndRemoveWholeLetters()
    {
        field.Focus();
        Type("one 👨‍👩‍👧 two");
        // Four letters back, over "two" and the space, the mark stands right behind the family,
        // which one Backspace removes as a whole.
        for (var i = 0; i < 4; i++) Press(Key.Left);
        Press(Key.Backspace);
        Assert.Equal("one  two", field.Value);
        Press(Key.Home);
        // Delete takes the "o", the two shifted steps select "ne", and cutting leaves "  two".
        // Pasted at the end, this gives "  twone".
        Press(Key.Delete);
        Press(Key.Right, Key.Shift);
        Press(Key.Right, Key.Shift);
        Press(Key.X, Key.Control);
        Press(Key.End);
        Press(Key.V, Key.Control);
        Assert.Equal("  twone", field.Value);
        Press(Key.A, Key.Control);
        Type("all");
        Assert.Equal("all", field.Value);

        World.Device.Clipboard = "two\r\nlines\t!";
        Press(Key.V, Key.Control);
        // In a field of one line, a pasted line break becomes a single space even when it is two
        // characters, and so does a tab.
        Assert.Equal("alltwo lines !", field.Value);

        World.Device.Clipboard = "";
        Press(Key.A, Key.Control);
        // There is nothing to paste, so the selected text must stay instead of being replaced by
        // nothing.
        Press(Key.V, Key.Control);
        Assert.Equal("alltwo lines !", field.Value);

        field.IsSecret = true;
        field.Value = "secret";
        Press(Key.A, Key.Control);
        Press(Key.C, Key.Control);
        // Copying from a secret field leaves the clipboard as it was, and the display shows one
        // dot for each letter.
        Assert.Equal(("", "••••••"), (World.Device.Clipboard, field.Display!.Content));
    }

    [Fact]
    public void TheFirstLetterReplacesAProposalAndASecondPressPutsTheMark()
    {
        field.Propose("Dice Lover");
        Click(0, 0);
        Type("M");
        // Only the first letter replaces the proposal; the mark then stands behind it and further
        // letters are added.
        Type("ia");
        Assert.Equal("Mia", field.Value);

        field.Propose("Max");
        Type("Mo");
        Assert.Equal("Mo", field.Value);

        Click(500, 500);
        field.Propose("Mo");
        Click(0, 0);
        // The first press gave the focus and kept the proposal selected. This one, at the field's
        // left edge, drops the selection and puts the mark before the "M".
        Click(-199, 0);
        Type("x");
        Assert.Equal("xMo", field.Value);
    }

    [Fact]
    public void ArrowKeysFollowTheWritingsDirection()
    {
        field.Focus();
        Type("שלום");
        // This writing runs from right to left, so after typing the mark is at the left end. A
        // step to the right goes back over the last letter, and "!" lands before it.
        Press(Key.Right);
        Type("!");
        Assert.Equal("שלו!ם", field.Value);
    }

    [Fact]
    public void AFieldOfManyLinesBreaksThemWithEnterAndMovesBetweenThem()
    {
        field.ManyLines = true;
        field.Focus();
        Type("first");
        // With ManyLines, Enter adds a line break and the edit goes on. Home and End then work
        // within the mark's line.
        Press(Key.Enter);
        Type("second");
        Press(Key.Home);
        Type("(");
        Press(Key.Up);
        Press(Key.End);
        Type(")");
        Assert.Equal("first)\n(second", field.Value);
    }

    [Fact]
    public void APressPutsTheMarkThereAndALongTextSlides()
    {
        field.Focus();
        Type("abc");
        Click(-199, 0);
        Type("0");
        Assert.Equal("0abc", field.Value);
        var home = field.Display!.Rect.AnchoredPosition.X;
        Press(Key.End);
        Type(new string('m', 80));
        // Eighty letters are wider than the field, so the display moves left to keep the mark in
        // view. Home must bring it back exactly.
        Assert.True(field.Display.Rect.AnchoredPosition.X < home - 100);
        Press(Key.Home);
        Assert.Equal(home, field.Display.Rect.AnchoredPosition.X);
    }

    private void Type(string text)
    {
        World.Input.Type(text);
        Step();
    }

    private void Press(Key key, Key with = Key.None)
    {
        if (with != Key.None) World.Input.Press(with);
        World.Input.Press(key);
        World.Input.Release(key);
        // The first frame sees the key go down together with its modifier; the second sees them
        // released, so the next call starts with no key held.
        Step();
        if (with != Key.None) World.Input.Release(with);
        Step();
    }
}
