/*
 * Turns the keys of a frame into edits and caret moves while the field is being edited.
 * StepSelected calls ReadKeys after inserting the typed letters and takes the editor's text over
 * into the field's value afterwards, so most steps here change only the editor. Moves that depend
 * on displayed lines ask the display's layout, whose character positions serve as positions in the
 * editor's text.
 */
namespace Engine;

public partial class InputField
{
    private void ReadKeys(InputState input)
    {
        var extend = input.IsHeld(Key.Shift);
        if (input.IsHeld(Key.Control))
        {
            ReadShortcuts(input);
            return;
        }
        // The arrows follow what is seen: where the text before the caret runs leftwards, Left
        // steps forward in the string and Right steps back.
        var right = display != null && display.Layout.RunsLeftBefore(editor.Mark) ? -1 : 1;
        if (input.WentDownOrRepeats(Key.Left)) editor.Step(-right, extend);
        if (input.WentDownOrRepeats(Key.Right)) editor.Step(right, extend);
        if (input.WentDownOrRepeats(Key.Up)) StepLine(-1, extend);
        if (input.WentDownOrRepeats(Key.Down)) StepLine(1, extend);
        if (input.WentDownOrRepeats(Key.Home)) editor.MoveTo(LineEnds().Start, extend);
        if (input.WentDownOrRepeats(Key.End)) editor.MoveTo(LineEnds().End, extend);
        if (input.WentDownOrRepeats(Key.Backspace)) editor.DeleteBefore();
        if (input.WentDownOrRepeats(Key.Delete)) editor.DeleteAfter();
        if (ManyLines && input.WentDownOrRepeats(Key.Enter)) editor.Insert("\n");
        else if (!ManyLines && input.WentDown(Key.Enter))
        {
            // End passes the field's value to EditEnded, so the editor's text must be taken over
            // first, or listeners would miss this frame's letters.
            TakeOver();
            End(EditEnd.Enter);
        }
        else if (input.WentDown(Key.Escape)) End(EditEnd.FocusLost);
    }

    private void ReadShortcuts(InputState input)
    {
        var device = Object.World.Device;
        if (input.WentDown(Key.A)) editor.SelectAll();
        if ((input.WentDown(Key.C) || input.WentDown(Key.X)) && editor.Selected.Length > 0 && !IsSecret)
        {
            device.Clipboard = editor.Selected;
            if (input.WentDown(Key.X)) editor.Insert("");
        }
        // The clipboard's text is empty while it holds a picture, for instance; then the selection stays.
        if (input.WentDown(Key.V) && device.Clipboard is { Length: > 0 } pasted) editor.Insert(TakeFromPasted?.Invoke(pasted) ?? pasted);
    }

    private void StepLine(int direction, bool extend)
    {
        if (!ManyLines || display == null) return;
        // Aims one line height from the caret's middle: at MidY 20 and height 40, Down looks at
        // 60, the middle of an equally high next line.
        var mark = display.Layout.CaretAt(editor.Mark);
        editor.MoveTo(display.Layout.CaretFrom(mark.Left, mark.MidY + (direction * mark.Height)), extend);
    }

    /// <summary>The start and end of the displayed line that holds the caret.</summary>
    private (int Start, int End) LineEnds()
    {
        if (!ManyLines || display == null) return (0, editor.Text.Length);
        var (start, end) = (0, editor.Text.Length);
        // In "ab cd", wrapped before "c", a caret at 1 meets the second line's start 3 and gets
        // (0, 2); a caret at 3 gets (3, 5).
        foreach (var line in display.Layout.Lines)
        {
            if (line.Start > editor.Mark)
            {
                // Put the caret before the whitespace that separates the two lines, if any.
                end = char.IsWhiteSpace(editor.Text[line.Start - 1]) ? line.Start - 1 : line.Start;
                break;
            }
            start = line.Start;
        }
        return (start, end);
    }
}
