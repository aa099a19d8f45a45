namespace Engine;

/// <summary>Plays a recipe, as many samples at a time as are asked for. A loop never ends.</summary>
internal sealed class Performance
{
    private readonly SoundRecipe recipe;
    private readonly (int At, int Index)[] starts;
    private readonly List<SoundingNote> sounding = [];
    private readonly Room? leftRoom, rightRoom;

    /// <summary>In frames: where the next samples belong, and where the current round of the loop has begun.</summary>
    private int now, round;
    private int next;

    /// <param name="from">The frame to begin with.</param>
    public Performance(SoundRecipe recipe, int from = 0)
    {
        this.recipe = recipe;
        now = from;
        starts = [.. recipe.Notes.Select(static (note, index) => ((int)(note.Start * Synthesiser.Rate), index)).OrderBy(static start => start.Item1)];
        next = starts.Count(start => start.At < from);
        if (recipe.Room <= 0) return;
        leftRoom = new Room(recipe.Room, spread: 0);
        rightRoom = new Room(recipe.Room, spread: 37);
    }

    public void Fill(Span<float> left, Span<float> right)
    {
        left.Clear();
        right.Clear();
        for (var i = sounding.Count - 1; i >= 0; i--)
        {
            if (!sounding[i].AddTo(left, right)) sounding.RemoveAt(i);
        }
        while (StartsBefore(now + left.Length) is { } start)
        {
            var note = new SoundingNote(recipe.Notes[starts[next].Index], seed: starts[next].Index + 1);
            if (note.AddTo(left[(start - now)..], right[(start - now)..])) sounding.Add(note);
            next++;
        }
        now += left.Length;
        leftRoom?.Fill(left);
        rightRoom?.Fill(right);
    }

    private int? StartsBefore(int end)
    {
        if (next == starts.Length && recipe.Loop)
        {
            next = 0;
            round += Synthesiser.Frames(recipe.Length);
        }
        return next < starts.Length && round + starts[next].At < end ? round + starts[next].At : null;
    }
}
