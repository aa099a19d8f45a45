/*
 * Turns the text by which a template names a piece into a function that builds this piece for a
 * given size and state. Parse splits the text, finds the recipe under its first word and lets it
 * read the other words as values. The recipe returns a PieceMaker that holds the values it has
 * read, so later calls for other sizes or states parse nothing. Finished makers are kept by their
 * text and shared between threads, so a maker must not change what it captured.
 */
using System.Collections.Concurrent;

namespace ZarnGame;

/// <summary>Makes a piece of the kit at the size and in the state that an interface element has just now.</summary>
public delegate KitPiece PieceMaker(float width, float height, PressState state);

/// <summary>The pieces that templates name, written like <c>button color=gold</c> or <c>paper radius=40 lip=12</c>.</summary>
public static class PieceMakers
{
    /// <summary>
    /// Each recipe has two stages: the outer function reads the values once, the inner one runs for
    /// each size and state. Values must be read in the outer one, because Parse calls RefuseRest as
    /// soon as it returns, and a value not read by then counts as unknown. Names are compared with
    /// their case, so "Button" isn't found.
    /// </summary>
    private static readonly Dictionary<string, Func<RecipeValues, PieceMaker>> Known = new()
    {
        ["paper"] = values =>
        {
            var (radius, lip, shadow) = (values.Number("radius", 36), values.Number("lip", 10), values.Number("shadow", .5f));
            return (width, height, _) => new PaperPiece(width, height, radius) { Lip = lip, Shadow = shadow };
        },
        ["night"] = values =>
        {
            var (radius, opacity, shadow) = (values.Number("radius", 26), values.Number("opacity", 1), values.Number("shadow", .4f));
            // The flag is turned round: a night piece has its lip unless the template says flat.
            var flat = values.Flag("flat");
            return (width, height, _) => new NightPiece(width, height, radius) { HasLip = !flat, Opacity = opacity, Shadow = shadow };
        },
        ["well"] = values =>
        {
            var radius = values.Number("radius", 20);
            return (width, height, _) => new WellPiece(width, height, radius);
        },
        ["row"] = values =>
        {
            var mine = values.Flag("mine");
            return (width, height, _) => new RowPiece(width, height, mine);
        },
        ["tooltip"] = values =>
        {
            var (pointer, above) = (values.Number("pointer", 70), values.Flag("above"));
            return (width, height, _) => new TooltipPiece(width, height, pointer, above);
        },
        ["ribbon"] = values =>
        {
            var color = ColorOf(values, KitColor.Violet);
            return (width, height, _) => new RibbonPiece(width, height, color);
        },
        ["tag"] = values =>
        {
            var color = ColorOf(values, KitColor.Violet);
            return (width, height, _) => new TagPiece(width, height, color);
        },
        ["button"] = values =>
        {
            var (color, radius) = (ColorOf(values, KitColor.Blue), values.Number("radius", 0));
            return (width, height, state) => new ButtonPiece(width, height, color, state) { Radius = radius };
        },
        ["iconbutton"] = values =>
        {
            var (color, share) = (ColorOf(values, KitColor.Violet), values.Number("share", .6f));
            // A sign goes before an icon. The icon is read only when there is no sign, so a
            // template that gives both leaves "icon" unread for RefuseRest to refuse.
            var sign = values.Has("sign") ? values.Named("sign", LineSign.Find) : null;
            var icon = sign == null ? values.OptionalIcon("icon") : null;
            // The height is dropped here; the width alone sets the size.
            return (width, _, state) => new IconButtonPiece(width, color, state) { Sign = sign, Icon = icon, Share = share };
        },
        ["feature"] = values =>
        {
            // Without a tint the feature takes the lower colour of the violet kit colour.
            var (icon, tint, locked) = (values.Icon("icon"), values.Color("tint", KitColor.Violet.Bottom), values.Flag("locked"));
            // Of the states only Off makes a difference here; Down and Hover build the same piece
            // as Idle.
            return (width, _, state) => new FeaturePiece(icon, tint, locked, width, state == PressState.Off);
        },
        ["tab"] = values =>
        {
            var (open, panel) = (values.Flag("open"), values.Color("panel", Palette.Paper));
            return (width, height, _) => new TabPiece(width, height, open) { PanelColor = panel };
        },
        ["toggle"] = values =>
        {
            var on = values.Flag("on");
            // Neither size nor state is passed on, so an element of any size gets the same piece.
            return (_, _, _) => new TogglePiece(on);
        },
        ["check"] = values =>
        {
            var on = values.Flag("on");
            return (_, _, _) => new CheckPiece(on);
        },
        ["input"] = _ => (width, height, state) => new InputPiece(width, height, state == PressState.Hover),
        ["bar"] = values =>
        {
            // The value is a share of the bar's length, so a bar without one is full.
            var (tint, ticks, value) = (values.Color("tint", Palette.Own), values.Flag("ticks"), values.Number("value", 1));
            return (width, height, _) => new BarPiece(width, height, tint, value) { Ticks = ticks };
        },
        ["chestslot"] = values =>
        {
            // The chest may be left out and is null then, while a name that is given goes through
            // ChestKind.Find.
            var (state, chest) = (values.Member<ChestSlotState>("state"), values.Has("chest") ? values.Named("chest", ChestKind.Find) : null);
            return (width, height, _) => new ChestSlotPiece(state, chest, width, height);
        },
        ["field"] = _ => (width, height, _) => new FieldPiece(width, height),
        ["tabbar"] = _ => (width, height, _) => new TabBarPiece(width, height),
        ["maintab"] = _ => (width, height, _) => new MainTabPiece(width, height),
        ["pattern"] = _ => (width, height, _) => new PatternPiece(width, height, new(0xFF5E66DC), new(0xFF6A55C6), new(0xFF3B2A7C)),
        ["burst"] = values =>
        {
            var frame = values.Named("frame", CardFrame.Find);
            return (width, height, _) => new BurstPiece(width, height, frame);
        },
        ["knob"] = _ => (_, _, _) => new SliderKnobPiece(),
        ["dot"] = _ => (width, height, _) => new HintDotPiece(height, width),
        ["star"] = _ => (width, _, _) => new LevelStarPiece(width),
        ["buff"] = values =>
        {
            // Counting is the default, and "endless" switches it off.
            var (icon, counts) = (values.Icon("icon"), !values.Flag("endless"));
            return (_, _, _) => new BuffPiece(icon, counts);
        },
        ["portrait"] = values =>
        {
            var (ring, hero) = (values.Color("ring", Palette.Gold), values.Text("hero", ""));
            return (width, _, _) => new PortraitPiece(width, ring) { Hero = hero };
        },
        ["currency"] = values =>
        {
            // The plus is there unless the template says fixed.
            var (currency, plus) = (values.Member<Currency>("currency"), !values.Flag("fixed"));
            return (width, height, _) => new CurrencyBarPiece(width, height, currency, plus);
        },
    };

    // Worlds on several threads read templates at once.
    private static readonly ConcurrentDictionary<string, PieceMaker> Parsed = new();

    /// <summary>Reads a piece as templates write it.</summary>
    /// <exception cref="FormatException">There is no such piece, or it has no such value.</exception>
    public static PieceMaker Parse(string text)
    {
        // The key is the text as written. "paper lip=12 radius=40" and "paper radius=40 lip=12"
        // get an entry each, though their makers build alike pieces.
        if (Parsed.TryGetValue(text, out var known)) return known;
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Blank text has no words and fails like an unknown name, with the list of known pieces in
        // the message.
        if (words.Length == 0 || !Known.TryGetValue(words[0], out var read))
        {
            throw new FormatException($"there is no piece \"{text}\"; there are {string.Join(", ", Known.Keys)}");
        }
        // The first word is the piece's name, so the values begin at the second; for "star" alone
        // there are none.
        RecipeValues values = new(RecipeValues.Parse(words.AsSpan(1)));
        var maker = read(values);
        // Must come after the recipe has run, since it turns on which values were read. It makes a
        // misspelt value fail instead of being ignored.
        values.RefuseRest();
        // Stored last, so faulty text is not kept and throws again each time. Two threads may
        // parse the same text at once; the later maker then replaces the earlier one, built from
        // the same words.
        return Parsed[text] = maker;
    }

    /// <summary>
    /// The fallback differs by piece: buttons are blue, while ribbons, tags and icon buttons are
    /// violet.
    /// </summary>
    private static KitColor ColorOf(RecipeValues values, KitColor otherwise) =>
        values.Has("color") ? values.Named("color", KitColor.Find) : otherwise;
}
