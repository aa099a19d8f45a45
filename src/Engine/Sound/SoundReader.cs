using System.Globalization;

namespace Engine;

/// <summary>Reads a sound's text. What is wrong in it is told with file and line.</summary>
public sealed partial class SoundReader
{
    private const double RoomTail = 0.4;

    private readonly string name;
    private readonly Dictionary<string, Part> parts = [];
    private readonly List<Note> notes = [];
    private int line;
    private double beat = 1;
    private double lastBeat;
    private double swing = 0.5;
    private float loose;
    private NoiseSource chance = new(1);
    private float volume = 0.5f;
    private float room;
    private float variation;
    private bool loop;

    private SoundReader(string name)
    {
        this.name = name;
        parts[Chords] = new Part { Step = 4 };
    }

    /// <exception cref="FormatException">The text is no sound; the message names file and line.</exception>
    public static SoundRecipe Read(string name, string text) => new SoundReader(name).Read(text);

    private SoundRecipe Read(string text)
    {
        foreach (var raw in text.Split('\n'))
        {
            line++;
            var words = raw.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 0 && !words[0].StartsWith('#')) ReadLine(words);
        }
        EndSection();
        if (notes.Count == 0) throw Wrong("the sound plays no note");
        if (loop) CheckSeam();
        var length = loop ? lastBeat * beat : notes.Max(note => note.Start + note.Length + note.Instrument.Release) + (room > 0 ? RoomTail : 0);
        return new SoundRecipe(name, volume, loop, room, length, notes) { Variation = variation };
    }

    private void ReadLine(string[] words)
    {
        switch (words[0])
        {
            case "volume": volume = Number(Second(words)); break;
            case "room": room = Number(Second(words)); break;
            case "vary": variation = Number(Second(words)); break;
            case "loop": loop = true; break;
            case "tempo":
                if (notes.Count > 0) throw Wrong("the tempo stands before the first note");
                beat = 60 / Positive(Second(words));
                break;
            case "swing": swing = Math.Clamp(Number(Second(words)), 0.1, 0.9); break;
            case "loose": loose = Number(Second(words)); break;
            case "section": BeginSection(words); break;
            case "voice": parts[Second(words)] = ReadVoice(words.AsSpan(2)); break;
            case var voice when voice.EndsWith(':'):
                var (played, _) = Split(voice[..^1], '%');
                if (!parts.TryGetValue(played, out var part)) throw Wrong($"there is no voice '{played}'");
                if (section is not null) section.Add(played, line, words);
                else PlayLine(part, words);
                break;
            default: throw Wrong($"'{words[0]}' is not known here");
        }
    }

    /// <summary>A loop whose voices aren't equally long, or that falls silent before its end, breaks off at every repeat.</summary>
    private void CheckSeam()
    {
        // Sections are filled by all voices that play in them.
        foreach (var (voice, part) in sections.Count > 0 ? [] : parts)
        {
            if (part.Beat > 0 && lastBeat - part.Beat > Exact) throw Wrong($"'{voice}' ends {lastBeat - part.Beat:0.##} beats before the loop");
        }
        var silence = lastBeat - notes.Max(static note => note.Start + note.Length) / beat;
        if (silence > 2) throw Wrong($"the loop ends with {silence:0.##} silent beats");
    }

    /// <summary>For example "harp%60: C4 E4", where the whole line is less loud.</summary>
    private void PlayLine(Part part, string[] words)
    {
        part.Loudness = Number(Split(words[0][..^1], '%', "100").After) / 100;
        var at = 1;
        Play(part, words, ref at, inside: false);
        lastBeat = Math.Max(lastBeat, part.Beat);
    }

    private Part ReadVoice(ReadOnlySpan<string> settings)
    {
        var part = new Part();
        foreach (var setting in settings)
        {
            var (key, value) = Split(setting, '=');
            switch (key)
            {
                case "step": part.Step = Positive(value); break;
                case "transpose": part.Transpose = Number(value); break;
                case "low": part.Lowest = Pitch(value, part); break;
                case "strum": part.Strum = (float)Positive(value); break;
                case "hold": part.Hold = Positive(value); break;
                default: part.Instrument = ReadInstrument(part.Instrument, key, value); break;
            }
        }
        return part;
    }

    private Instrument ReadInstrument(Instrument made, string key, string value) => key switch
    {
        "wave" => made with { Wave = Enum.TryParse<Wave>(value, ignoreCase: true, out var wave) ? wave : throw Wrong($"there is no wave '{value}'") },
        "gain" => made with { Gain = Number(value) },
        "pan" => made with { Pan = Math.Clamp(Number(value), -1, 1) },
        "attack" => made with { Attack = Positive(value) },
        "decay" => made with { Decay = Positive(value) },
        "sustain" => made with { Sustain = Number(value) },
        "release" => made with { Release = Positive(value) },
        "cutoff" => made with { Cutoff = Sweep(value) },
        "lowcut" => made with { LowCut = Positive(value) },
        "vibrato" => made with { Vibrato = Number(value) },
        "rate" => made with { VibratoRate = Positive(value) },
        "detune" => made with { Detune = Number(value) },
        _ => throw Wrong($"a voice has no '{key}'"),
    };

    /// <summary>Plays words up to the end or, inside brackets such as "4x( C4 E4 )", up to the closing one.</summary>
    private void Play(Part part, string[] words, ref int at, bool inside)
    {
        for (; at < words.Length; at++)
        {
            var word = words[at];
            if (inside && word == ")") return;
            if (word.EndsWith("x(", StringComparison.Ordinal))
            {
                var first = at + 1;
                for (var times = Math.Min(Positive(word[..^2]), 64); times > 0; times--)
                {
                    at = first;
                    Play(part, words, ref at, inside: true);
                }
            }
            else if (word.StartsWith('@')) part.Beat = sectionStart + Number(word[1..]);
            else if (word == "|") continue;
            else if (part == parts[Chords]) AddChord(part, word);
            else PlayNote(part, word);
        }
        if (inside) throw Wrong("a bracket is not closed");
    }

    /// <summary>
    /// For example C4, F#5:0.5 (half a beat), C4+E4+G4 (a chord), C3>C2 (a glide), 1+2+3:chord (notes of the chord of
    /// the moment, for as long as that lasts), x (a hit), . (a rest), each with %60 for less loud.
    /// </summary>
    private void PlayNote(Part part, string word)
    {
        var (body, loudness) = Split(word, '%', "100");
        var (pitches, length) = Split(body, ':', "");
        var beats = length == "" ? part.Step : length == WholeChord ? LeftOfChord(part) : Positive(length);
        var from = Seconds(part.Beat);
        var until = Seconds(part.Beat + beats);
        if (pitches != ".")
        {
            var late = 0f;
            foreach (var pitch in pitches.Split('+'))
            {
                var (first, last) = Split(pitch, '>', pitch);
                var level = part.Loudness * Number(loudness) / 100;
                AddNote(new Note(part.Instrument, from + late, (until - from) * part.Hold, Pitch(first, part), Pitch(last, part), level));
                late += part.Strum;
            }
        }
        part.Beat += beats;
    }

    /// <summary>With a swing, the second half of each beat comes later.</summary>
    private double Seconds(double beats)
    {
        if (swing == 0.5) return beats * beat;
        var whole = Math.Floor(beats + Exact);
        var share = beats - whole;
        return (whole + (share < 0.5 ? share * 2 * swing : swing + (share - 0.5) * 2 * (1 - swing))) * beat;
    }

    /// <summary>Players of flesh and blood are never quite on the beat, nor equally loud.</summary>
    private void AddNote(Note note)
    {
        if (loose > 0)
        {
            note = note with
            {
                Start = note.Start + loose * (1 + chance.Next()),
                Loudness = note.Loudness * (1 + 0.12f * chance.Next()),
            };
        }
        notes.Add(note);
    }

    private float Pitch(string text, Part part)
    {
        if (text == "x") return 60;
        if (FindInChord(text, part) is { } found) return found + part.Transpose;
        if (PitchNames.FindStep(text, out var rest) is not { } step || !int.TryParse(rest, out var octave) || octave is < 0 or > 9)
            throw Wrong($"'{text}' is no note");
        return 12 * (octave + 1) + step + part.Transpose;
    }

    private (float From, float To) Sweep(string text)
    {
        var (from, to) = Split(text, '>', text);
        return ((float)Positive(from), (float)Positive(to));
    }

    private float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
            ? value
            : throw Wrong($"'{text}' is no number");

    private float Positive(string text) => Number(text) is > 0 and var value ? value : throw Wrong($"'{text}' must be above zero");

    private string Second(string[] words) => words.Length > 1 ? words[1] : throw Wrong($"'{words[0]}' needs a value");

    private static (string Before, string After) Split(string text, char at, string otherwise = "")
    {
        var place = text.IndexOf(at);
        return place < 0 ? (text, otherwise) : (text[..place], text[(place + 1)..]);
    }

    private FormatException Wrong(string what) => new($"{name}:{line}: {what}");

    /// <summary>A voice: its instrument, and how far its notes have come.</summary>
    private sealed class Part
    {
        public Instrument Instrument { get; set; } = new();

        /// <summary>Beats of a note that gives no length.</summary>
        public double Step { get; set; } = 1;

        /// <summary>Semitones added to every note.</summary>
        public float Transpose { get; set; }

        /// <summary>From here upwards the notes of a chord are counted.</summary>
        public float Lowest { get; set; } = 60;

        /// <summary>Seconds between the notes of a chord.</summary>
        public float Strum { get; set; }

        /// <summary>Which share of its length a note is held.</summary>
        public double Hold { get; set; } = 1;

        public float Loudness { get; set; } = 1;

        public double Beat { get; set; }
    }
}
