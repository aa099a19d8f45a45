/*
 * Turns the recipes of templates into makers of drawn pieces. Each method is tied to a recipe's
 * name by its attribute, reads the values it needs and returns a function that builds the piece
 * for a width, a height and a press state. Values are read before that function is made, so one
 * reading serves every size and state. A maker that ignores an argument draws the same whatever is
 * passed for it.
 */
namespace ZarnGame.Ui;

/// <summary>The pieces of the kit as templates name them.</summary>
internal static class KitPieces
{
    /// <summary>
    /// A sheet with a radius, lip and shadow; a recipe that names none of them gets 36, 10 and .5.
    /// </summary>
    [TemplatePiece("paper")]
    private static PieceMaker Paper(RecipeValues values)
    {
        var (radius, lip, shadow) = (values.Number("radius", 36), values.Number("lip", 10), values.Number("shadow", .5f));
        return (width, height, _) => new PaperPiece(width, height, radius) { Lip = lip, Shadow = shadow };
    }

    [TemplatePiece("night")]
    private static PieceMaker Night(RecipeValues values)
    {
        var (radius, opacity, shadow) = (values.Number("radius", 26), values.Number("opacity", 1), values.Number("shadow", .4f));
        // The flag is turned round: "flat" takes away the lip, which is there by default.
        var flat = values.Flag("flat");
        return (width, height, _) => new NightPiece(width, height, radius) { HasLip = !flat, Opacity = opacity, Shadow = shadow };
    }

    [TemplatePiece("well")]
    private static PieceMaker Well(RecipeValues values)
    {
        var radius = values.Number("radius", 20);
        return (width, height, _) => new WellPiece(width, height, radius);
    }

    /// <summary>
    /// The flag "mine" is the only thing a recipe can change here; the size comes from the caller.
    /// </summary>
    [TemplatePiece("row")]
    private static PieceMaker Row(RecipeValues values)
    {
        var mine = values.Flag("mine");
        return (width, height, _) => new RowPiece(width, height, mine);
    }

    [TemplatePiece("tooltip")]
    private static PieceMaker Tooltip(RecipeValues values)
    {
        // Without a value the pointer is at 70; "above" is off unless the recipe sets it.
        var (pointer, above) = (values.Number("pointer", 70), values.Flag("above"));
        return (width, height, _) => new TooltipPiece(width, height, pointer, above);
    }

    [TemplatePiece("ribbon")]
    private static PieceMaker Ribbon(RecipeValues values)
    {
        // Violet unless the recipe names a color of the kit.
        var color = ColorOf(values, KitColor.Violet);
        return (width, height, _) => new RibbonPiece(width, height, color);
    }

    [TemplatePiece("tag")]
    private static PieceMaker Tag(RecipeValues values)
    {
        var color = ColorOf(values, KitColor.Violet);
        return (width, height, _) => new TagPiece(width, height, color);
    }

    [TemplatePiece("button")]
    private static PieceMaker Button(RecipeValues values)
    {
        var (color, radius) = (ColorOf(values, KitColor.Blue), values.Number("radius", 0));
        // The press state goes on to the piece, so each state gets a button of its own.
        return (width, height, state) => new ButtonPiece(width, height, color, state) { Radius = radius };
    }

    [TemplatePiece("iconbutton")]
    private static PieceMaker IconButton(RecipeValues values)
    {
        var (color, share) = (ColorOf(values, KitColor.Violet), values.Number("share", .6f));
        // A sign wins over an icon: when a recipe has both, the icon isn't even read.
        var sign = values.Has("sign") ? values.Named("sign", LineSign.Find) : null;
        var icon = sign == null ? values.OptionalIcon("icon") : null;
        // The height is ignored; the width alone sets the size.
        return (width, _, state) => new IconButtonPiece(width, color, state) { Sign = sign, Icon = icon, Share = share };
    }

    [TemplatePiece("feature")]
    private static PieceMaker Feature(RecipeValues values)
    {
        var (icon, tint, locked) = (values.Icon("icon"), values.Color("tint", KitColor.Violet.Bottom), values.Flag("locked"));
        // Only the state Off makes a difference here; hovered and idle features look alike.
        return (width, _, state) => new FeaturePiece(icon, tint, locked, width, state == PressState.Off);
    }

    [TemplatePiece("tab")]
    private static PieceMaker Tab(RecipeValues values)
    {
        var (open, panel) = (values.Flag("open"), values.Color("panel", Palette.Paper));
        return (width, height, _) => new TabPiece(width, height, open) { PanelColor = panel };
    }

    [TemplatePiece("toggle")]
    private static PieceMaker Toggle(RecipeValues values)
    {
        // On or off comes from the recipe, not from the press state, so the two looks need two
        // recipes. The size asked for is ignored.
        var on = values.Flag("on");
        return (_, _, _) => new TogglePiece(on);
    }

    [TemplatePiece("check")]
    private static PieceMaker Check(RecipeValues values)
    {
        var on = values.Flag("on");
        return (_, _, _) => new CheckPiece(on);
    }

    /// <summary>
    /// Hover here means that the field has the keyboard: FocusRing sets that state while the field
    /// is focused.
    /// </summary>
    [TemplatePiece("input")]
    private static PieceMaker Input(RecipeValues values) => (width, height, state) => new InputPiece(width, height, state == PressState.Hover);

    [TemplatePiece("bar")]
    private static PieceMaker Bar(RecipeValues values)
    {
        // A recipe without a value gets 1.
        var (tint, ticks, value) = (values.Color("tint", Palette.Own), values.Flag("ticks"), values.Number("value", 1));
        return (width, height, _) => new BarPiece(width, height, tint, value) { Ticks = ticks };
    }

    [TemplatePiece("chestslot")]
    private static PieceMaker ChestSlot(RecipeValues values)
    {
        // The chest may be left out and is then null; the state has no fallback here.
        var (state, chest) = (values.Member<ChestSlotState>("state"), values.Has("chest") ? values.Named("chest", ChestKind.Find) : null);
        return (width, height, _) => new ChestSlotPiece(state, chest, width, height);
    }

    [TemplatePiece("field")]
    private static PieceMaker Field(RecipeValues values) => (width, height, _) => new FieldPiece(width, height);

    [TemplatePiece("tabbar")]
    private static PieceMaker TabBar(RecipeValues values) => (width, height, _) => new TabBarPiece(width, height);

    [TemplatePiece("maintab")]
    private static PieceMaker MainTab(RecipeValues values) => (width, height, _) => new MainTabPiece(width, height);

    /// <summary>
    /// The three colors are fixed; the recipe's values aren't used.
    /// </summary>
    [TemplatePiece("pattern")]
    private static PieceMaker Pattern(RecipeValues values) =>
        (width, height, _) => new PatternPiece(width, height, new(0xFF5E66DC), new(0xFF6A55C6), new(0xFF3B2A7C));

    [TemplatePiece("burst")]
    private static PieceMaker Burst(RecipeValues values)
    {
        // Read without asking first whether it is there, unlike the chest of a slot, so a recipe
        // should name a frame.
        var frame = values.Named("frame", CardFrame.Find);
        return (width, height, _) => new BurstPiece(width, height, frame);
    }

    [TemplatePiece("knob")]
    private static PieceMaker Knob(RecipeValues values) => (_, _, _) => new SliderKnobPiece();

    [TemplatePiece("dot")]
    private static PieceMaker Dot(RecipeValues values) => (width, height, _) => new HintDotPiece(height, width);

    [TemplatePiece("star")]
    private static PieceMaker Star(RecipeValues values) => (width, _, _) => new LevelStarPiece(width);

    [TemplatePiece("buff")]
    private static PieceMaker Buff(RecipeValues values)
    {
        // The flag is turned round: a buff counts unless the recipe says "endless".
        var (icon, counts) = (values.Icon("icon"), !values.Flag("endless"));
        return (_, _, _) => new BuffPiece(icon, counts);
    }

    [TemplatePiece("portrait")]
    private static PieceMaker Portrait(RecipeValues values)
    {
        // The ring is golden unless the recipe gives another color.
        var (ring, hero) = (values.Color("ring", Palette.Gold), values.Text("hero", ""));
        return (width, _, _) => new PortraitPiece(width, ring) { Hero = hero };
    }

    [TemplatePiece("currency")]
    private static PieceMaker CurrencyBar(RecipeValues values)
    {
        // The plus is there unless the recipe says "fixed".
        var (currency, plus) = (values.Member<Currency>("currency"), !values.Flag("fixed"));
        return (width, height, _) => new CurrencyBarPiece(width, height, currency, plus);
    }

    /// <summary>
    /// Asks whether a color is given before looking it up, so each piece can have its own default:
    /// blue for buttons, violet for ribbons, tags and icon buttons.
    /// </summary>
    private static KitColor ColorOf(RecipeValues values, KitColor otherwise) =>
        values.Has("color") ? values.Named("color", KitColor.Find) : otherwise;
}
