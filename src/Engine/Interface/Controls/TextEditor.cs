using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>The text being edited, with caret and selection. Grapheme clusters are never split.</summary>
internal sealed class TextEditor
{
    /// <summary>The other end of the selection.</summary>
    private int anchor;

    public string Text { get; private set; } = "";

    public int Mark { get; private set; }

    public int Start => Math.Min(Mark, anchor);

    public int End => Math.Max(Mark, anchor);

    public string Selected => Text[Start..End];

    /// <summary>Counts up with every change of text, mark or selection.</summary>
    public int Version { get; private set; }

    /// <summary>How many characters the text may have; 0 is without limit.</summary>
    public int Limit { get; set; }

    public bool ManyLines { get; set; }

    /// <summary>Replaces everything, as far as the limit allows.</summary>
    public void Set(string text)
    {
        Text = Cut(Clean(text), Limit > 0 ? Limit : int.MaxValue);
        MoveTo(Text.Length);
    }

    /// <summary>Puts a text in place of what is selected, as far as the limit allows.</summary>
    public void Insert(string text)
    {
        var (before, after) = (Text[..Start], Text[End..]);
        var added = Cut(Clean(text), Limit > 0 ? Math.Max(0, Limit - before.Length - after.Length) : int.MaxValue);
        Text = before + added + after;
        MoveTo(before.Length + added.Length);
    }

    public void DeleteBefore()
    {
        if (Start == End) MoveTo(Before(Mark), extend: true);
        Insert("");
    }

    public void DeleteAfter()
    {
        if (Start == End) MoveTo(After(Mark), extend: true);
        Insert("");
    }

    /// <summary>Moves the caret by one letter; without extending, a selection collapses to that side.</summary>
    public void Step(int direction, bool extend)
    {
        if (!extend && Start != End) MoveTo(direction < 0 ? Start : End);
        else MoveTo(direction < 0 ? Before(Mark) : After(Mark), extend);
    }

    public void MoveTo(int place, bool extend = false)
    {
        Mark = Math.Clamp(place, 0, Text.Length);
        if (!extend) anchor = Mark;
        Version++;
    }

    public void SelectAll()
    {
        anchor = 0;
        MoveTo(Text.Length, extend: true);
    }

    private int After(int place) => place < Text.Length ? place + StringInfo.GetNextTextElementLength(Text, place) : place;

    private int Before(int place)
    {
        var last = 0;
        for (var at = 0; at < place; at = After(at)) last = at;
        return last;
    }

    private static string Cut(string text, int room)
    {
        if (text.Length <= room) return text;
        var end = 0;
        while (end + StringInfo.GetNextTextElementLength(text, end) is var next && next <= room && end < room) end = next;
        return text[..end];
    }

    /// <summary>Removes characters that can't be typed, so that pasting can't insert them either.</summary>
    private string Clean(string text)
    {
        var clean = new StringBuilder(text.Length);
        foreach (var letter in text.ReplaceLineEndings("\n"))
        {
            if (letter == '\n' || letter == '\t') clean.Append(ManyLines && letter == '\n' ? '\n' : ' ');
            else if (!char.IsControl(letter)) clean.Append(letter);
        }
        return clean.ToString();
    }
}
