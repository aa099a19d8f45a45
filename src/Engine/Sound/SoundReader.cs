using System.Globalization;

namespace Engine;

/// <summary>Reads a sound's text. What is wrong in it is told with file and line.</summary>
public sealed class SoundReader
{
    private const double RoomTail = 0.4;

    private readonly string name;
    private readonly Dictionary<string, Part> parts = [];
    private readonly List<Note> notes = [];
    private int line;
    private double beat = 1;
    private double lastBeat;
    private float volume = 0.5f;
    private float room;
    private bool loop;

    private SoundReader(string name) => this.name = name;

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
        if (notes.Count == 0) throw Wrong("the sound plays no note");
        var length = loop ? lastBeat * beat : notes.Max(note => note.Start + note.Length + note.Instrument.Release) + (room > 0 ? RoomTail : 0);
        return new SoundRecipe(name, volume, loop, room, length, notes);
    }

    private void ReadLine(string[] words)
    {
        switch (words[0])
        {
            case "volume": volume = Number(Second(words)); break;
            case "room": room = Number(Second(words)); break;
            case "loop": loop = true; break;
            case "tempo":
                if (notes.Count > 0) throw Wrong("the tempo stands before the first note");
                beat = 60 / Positive(Second(words));
                break;
            case "voice": parts[Second(words)] = ReadInstrument(words.AsSpan(2)); break;
            case var voice when voice.EndsWith(':'):
                if (!parts.TryGetValue(voice[..^1], out var part)) throw Wrong($"there is no voice '{voice[..^1]}'");
                var at = 1;
                Play(part, words, ref at, inside: false);
                lastBeat = Math.Max(lastBeat, part.Beat);
                break;
            default: throw Wrong($"'{words[0]}' is not known here");
        }
    }

    private Part ReadInstrument(ReadOnlySpan<string> settings)
    {
        var made = new Instrument();
        var step = 1.0;
        var transpose = 0f;
        foreach (var setting in settings)
        {
            var (key, value) = Split(setting, '=');
            made = key switch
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
                "step" or "transpose" => made,
                _ => throw Wrong($"a voice has no '{key}'"),
            };
            if (key == "step") step = Positive(value);
            if (key == "transpose") transpose = Number(value);
        }
        return new Part(made, step, transpose);
    }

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
            else if (word.StartsWith('@')) part.Beat = Number(word[1..]);
            else if (word != "|") PlayNote(part, word);
        }
        if (inside) throw Wrong("a bracket is not closed");
    }

    /// <summary>For example C4, F#5:0.5 (half a beat), C4+E4+G4 (a chord), C3>C2 (a glide), x (a hit), . (a rest), each with %60 for less loud.</summary>
    private void PlayNote(Part part, string word)
    {
        var (body, loudness) = Split(word, '%', "100");
        var (pitches, length) = Split(body, ':', "");
        var beats = length == "" ? part.Step : Positive(length);
        if (pitches != ".")
        {
            foreach (var pitch in pitches.Split('+'))
            {
                var (from, to) = Split(pitch, '>', pitch);
                var (start, end) = (Pitch(from) + part.Transpose, Pitch(to) + part.Transpose);
                notes.Add(new Note(part.Instrument, part.Beat * beat, beats * beat, start, end, Number(loudness) / 100));
            }
        }
        part.Beat += beats;
    }

    private float Pitch(string text)
    {
        if (text == "x") return 60;
        const string steps = "C D EF G A B";
        var step = text.Length > 1 ? steps.IndexOf(text[0]) : -1;
        if (step < 0 || text[0] == ' ') throw Wrong($"'{text}' is no note");
        var sign = text[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (!int.TryParse(text[(sign == 0 ? 1 : 2)..], out var octave) || octave is < 0 or > 9) throw Wrong($"'{text}' is no note");
        return 12 * (octave + 1) + step + sign;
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

    /// <summary>An instrument and how far its notes have come.</summary>
    private sealed class Part(Instrument instrument, double step, float transpose)
    {
        public Instrument Instrument => instrument;

        public double Step => step;

        /// <summary>Semitones added to every note.</summary>
        public float Transpose => transpose;

        public double Beat { get; set; }
    }
}
