/*
 * Holds back the lines of a section until it ends, then plays its voices one after another from
 * the same first beat, repeating each until the section is full. While a section is open, ReadLine
 * hands lines to Section.Add; EndSection, run at the next section and at the end of the text,
 * sends them to PlayLine. Chords played on the way are kept as spans of beats, in which notes look
 * up the chord of their moment.
 */
namespace Engine;

// Pieces of music are written in sections, in each of which all voices are equally long.
public sealed partial class SoundReader
{
    private const string Chords = "chords";
    private const string WholeChord = "chord";
    private const double Exact = 0.001;

    private readonly Dictionary<string, Section> sections = [];
    private readonly List<(double From, double Until, Chord Chord)> chords = [];
    private Section? section;
    private double sectionStart;

    /// <summary>For example "section B" or "section A2 like A".</summary>
    private void BeginSection(string[] words)
    {
        EndSection();
        Section? model = null;
        // The model is looked up before the new name is stored, so "section A like A" builds on
        // the earlier A.
        if (words is [_, _, "like", var name] && !sections.TryGetValue(name, out model)) throw Wrong($"there is no section '{name}' before this one");
        sections[Second(words)] = section = new Section(model);
        sectionStart = lastBeat;
    }

    private void EndSection()
    {
        if (section is null) return;
        var end = sectionStart;
        foreach (var (voice, lines) in section.Voices)
        {
            var part = parts[voice];
            part.Beat = sectionStart;
            do
            {
                var before = part.Beat;
                foreach (var (number, words) in lines)
                {
                    // An error found now has to name the line where the words stood, not the one
                    // that ended the section.
                    line = number;
                    PlayLine(part, words);
                }
                // Without progress the loop would never end.
                if (part.Beat <= before) throw Wrong($"'{voice}' plays nothing");
                // The first voice sets the length: if it takes 16 beats, a voice of 4 plays four
                // times, while one of 6 reaches 18 and is refused.
                if (end == sectionStart) end = part.Beat;
            }
            while (part.Beat < end - Exact);
            if (part.Beat > end + Exact) throw Wrong($"'{voice}' ends {part.Beat - end:0.##} beats after the section of {end - sectionStart:0.##}");
        }
        lastBeat = end;
        section = null;
    }

    private void AddChord(Part part, string word)
    {
        var (name, length) = Split(word, ':');
        var until = part.Beat + (length == "" ? part.Step : Positive(length));
        chords.Add((part.Beat, until, Chord.Find(name) ?? throw Wrong($"'{name}' is no chord")));
        part.Beat = until;
    }

    private float? FindInChord(string word, Part part) => ChordAt(part.Beat)?.Chord.Find(word, part.Lowest);

    private double LeftOfChord(Part part) => (ChordAt(part.Beat) ?? throw Wrong("no chord has been given")).Until - part.Beat;

    /// <summary>
    /// With the tolerance, beat 3.9995 belongs to the chord that starts at 4, not to the one that
    /// ends there.
    /// </summary>
    private (double Until, Chord Chord)? ChordAt(double time) =>
        chords.FindIndex(chord => chord.From <= time + Exact && time + Exact < chord.Until) is >= 0 and var at ? (chords[at].Until, chords[at].Chord) : null;

    /// <summary>What the voices play in a section. What it doesn't say itself, it takes from its model.</summary>
    private sealed class Section(Section? model)
    {
        private readonly List<string> own = [];

        public Dictionary<string, List<(int Line, string[] Words)>> Voices { get; } = model is null ? [] : new(model.Voices);

        public void Add(string voice, int line, string[] words)
        {
            if (!own.Contains(voice))
            {
                own.Add(voice);
                // Only the model's dictionary was copied, not its lists, so a new list keeps the
                // model unchanged.
                Voices[voice] = [];
            }
            Voices[voice].Add((line, words));
        }
    }
}
