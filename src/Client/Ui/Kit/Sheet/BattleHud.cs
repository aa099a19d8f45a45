/*
 * Paints a battle's interface at fixed places on a canvas of 1920 by 1080. Draw goes from back to
 * front: the shade, the players' blocks, the turn plate and small buttons, then the hand, the
 * mana, the skill and the throw button. What is drawn later covers what came before, so the order
 * of calls matters, also within each method. DrawLife and DrawCount aren't part of Draw; they mark
 * places that their caller chooses. Numbers in texts and the shares of bars are mostly written
 * separately and have to be changed together.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>The interface of a battle, drawn from the kit's pieces with made-up values.</summary>
internal static class BattleHud
{
    /// <summary>What stands above a player's head.</summary>
    /// <param name="Foot">Where the token stands on the screen.</param>
    /// <param name="Height">How far the figure reaches above it.</param>
    public sealed record Token(string Name, SKColor Side, int Life, int Most, bool IsActive, SKPoint Foot, float Height);

    /// <summary>
    /// The order is the order in the fan, from left to right. Chosen and TooDear are indexes into
    /// this list, so moving or removing cards means adapting them too.
    /// </summary>
    private static readonly (CardPiece Card, string Name, string Cost)[] Hand =
    [
        (new(CardFrame.Epic, new(CardFamily.Find("attack"), "rocket", "collision")), "Missile", "3"),
        (new(CardFrame.Normal, new(CardFamily.Find("trap"), "wolf-trap#C9D3F2", "bone")), "Bear Trap", "2"),
        (new(CardFrame.Rare, new(CardFamily.Find("move"), "bus", "dashing-away")) { Glowing = true }, "City Bus", "4"),
        (new(CardFrame.Epic, new(CardFamily.Find("ice"), "snowflake", "ice")), "Deep Freeze", "5"),
        (new(CardFrame.Normal, new(CardFamily.Find("money"), "money-bag", "coin")), "Bank Raid", "2"),
        (new(CardFrame.Rare, new(CardFamily.Find("attack"), "bomb", "alarm-clock")), "Time Bomb", "8"),
    ];

    /// <summary>Hearts are red; the own side's is blue.</summary>
    private static readonly SKColorFilter BlueForRed = SKColorFilter.CreateColorMatrix([0, 1, 0, 0, 0, .62f, 0, .1f, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1, 0]);

    /// <summary>
    /// City Bus, the card that is also made with Glowing.
    /// </summary>
    private const int Chosen = 2;
    /// <summary>
    /// Time Bomb: its cost of 8 is more than the 7 mana that DrawMana and DrawOwnBlock write.
    /// </summary>
    private const int TooDear = 5;

    public static void Draw(SKCanvas canvas)
    {
        // Has to come first, or it would darken the pieces too.
        DrawShade(canvas);
        DrawOwnBlock(canvas, 28, 30);
        // The right edge 1892 leaves the same 28 units to the screen's border as the own block has
        // on the left. Blocks follow every 102 units; each plate is 84 high, so 18 stay free
        // between them.
        DrawRival(canvas, 1892, 26, "SamuraiDorin", "Kenta", 1260, 2600, new(0xFFFFC29B));
        DrawRival(canvas, 1892, 128, "QueenOrla", "Mirabel", 2050, 2300, new(0xFFFFD0E0));
        DrawRival(canvas, 1892, 230, "Pimsy", "Tilda", 640, 2100, new(0xFFFFE0B0));

        // Begins 16 above the screen, so of its 78 units 62 are seen and it seems to hang from the
        // edge. Its middle is 826 + 134 = 960, the middle of the screen.
        canvas.DrawPiece(new NightPiece(268, 78, 22) { Opacity = .95f }, 826, -16);
        canvas.DrawLine("Turn 4", 886, 42, TextStyles.Hud with { Size = 32 });
        canvas.DrawLine("/12", 988, 42, TextStyles.Hud with { Size = 24, Color = Palette.Night4 });
        canvas.DrawPieceCentered(new IconButtonPiece(64, KitColor.Night) { Icon = "talk#FFFFFF", Share = .58f }, 66, 246);
        canvas.DrawPieceCentered(new IconButtonPiece(64, KitColor.Night) { Icon = "cog#FFFFFF", Share = .58f }, 66, 322);

        DrawHand(canvas);
        DrawMana(canvas, 452, 985);
        DrawSkill(canvas, 150, 950);
        DrawThrowButton(canvas, 1738, 930);
    }

    /// <summary>
    /// Everything is placed from one point 24 above the head, so a taller figure or another foot
    /// moves the whole group.
    /// </summary>
    public static void DrawLife(SKCanvas canvas, Token token)
    {
        var (x, y) = (token.Foot.X, token.Foot.Y - token.Height - 24);
        canvas.DrawLine(token.Name, x, y - 16, TextStyles.Hud with { Size = 22, Color = token.Side, Outline = .15f }, TextAnchor.Middle);
        // The cast comes before the division; whole numbers would give 0 for any life below the
        // most. The bar runs from x - 51 to x + 59, so its middle is x + 4, where the number
        // stands.
        canvas.DrawPiece(new BarPiece(110, 18, token.Side, (float)token.Life / token.Most) { Ticks = true }, x - 51, y - 9);
        canvas.DrawLineCentered($"{token.Life}", x + 4, y, TextStyles.Hud with { Weight = 700, Size = 18, Outline = .15f });
        // The colour matrix turns pure red (1, 0, 0) into (0, .62, 1), a blue. With no filter the
        // layer is put back unchanged, so other sides keep the red heart.
        using (var side = new SKPaint { ColorFilter = token.Side == Palette.Own ? BlueForRed : null })
        {
            // The heart is drawn into a layer of its own, and Restore applies the filter to it as
            // a whole. Without that Restore, later drawing would land in the layer as well.
            canvas.SaveLayer(side);
            canvas.DrawCurrency(Currency.Heart, x - 55, y, 27);
            canvas.Restore();
        }
        // The rest is the arrow of the active player, so anything meant for all tokens belongs
        // above this line.
        if (!token.IsActive) return;
        // Points down at the name: the flat side is at y - 64, the tip at y - 42.
        using var arrow = CanvasShapes.Polygon(new(x - 16, y - 64), new(x + 16, y - 64), new(x, y - 42));
        // The wide dark line goes first; the gold then covers its inner half, and the thin bright
        // line is laid along the edge.
        canvas.OutlinePath(arrow, Palette.Ink, 10);
        using (var gold = Paints.Vertical(arrow.Bounds, new(0xFFFFF3A0), new(0xFFFFB52E))) canvas.DrawPath(arrow, gold);
        canvas.OutlinePath(arrow, new(0xFFFFE15A), 2.5f);
    }

    public static void DrawCount(SKCanvas canvas, float x, float y, string count) => canvas.Dot(x, y, count, 30);

    /// <summary>Soft dark corners, so that the interface reads.</summary>
    private static void DrawShade(SKCanvas canvas)
    {
        var ink = Palette.Ink;
        // Clear up to .66 of the radius, 825 units from the centre, then darker. The lower corners
        // are about 1122 away, or .9 of the radius, and so get an opacity near .29 rather than the
        // full .42. The clear stops use ink as well, so only the opacity changes along the way.
        using (var corners = Paints.Radial(new(960, 500), 1250, [ink.Opacity(0), ink.Opacity(0), ink.Opacity(.42f)], [0, .66f, 1])) canvas.DrawRect(0, 0, 1920, 1080, corners);
        using var foot = Paints.Vertical(Rects.At(0, 860, 1920, 220), new SKColor(0xFF3B2A8C).Opacity(0), new SKColor(0xFF2F1F74).Opacity(.8f));
        canvas.DrawRect(0, 860, 1920, 220, foot);
    }

    /// <summary>
    /// Tints the night colours with the side's colour, more at the top than at the bottom, so own
    /// and enemy plates differ while they still match.
    /// </summary>
    private static NightPiece Plate(float width, float height, float radius, SKColor side) => new(width, height, radius)
    {
        Top = Palette.Night6.Mix(side, .18f),
        Bottom = Palette.Night7.Mix(side, .08f),
        Opacity = .94f,
    };

    private static void DrawOwnBlock(SKCanvas canvas, float x, float y)
    {
        canvas.DrawPiece(Plate(372, 118, 26, Palette.Own), x, y);
        // Larger than the plate is high and set 8 above its top, so it must be drawn after the
        // plate.
        canvas.DrawPiece(new PortraitPiece(120, Palette.Own) { Hero = "Dicewright" }, x + 6, y - 8);
        // The portrait ends at x + 126; texts and bars start 12 units after it.
        var left = x + 138;
        canvas.DrawLine("Alexandra", left, y + 32, TextStyles.Hud with { Size = 27 });
        // The share is written by hand and fits 1840 of about 2400. The bar's middle is left + 12
        // + 103 = left + 115, where the number is centred.
        canvas.DrawPiece(new BarPiece(206, 26, Palette.Own, .767f) { Ticks = true }, left + 12, y + 45);
        canvas.DrawLineCentered("1840", left + 115, y + 58, TextStyles.Hud with { Weight = 700, Size = 25, Outline = .13f });
        canvas.DrawCurrency(Currency.Heart, left + 8, y + 58, 40);

        var small = TextStyles.Hud with { Size = 20 };
        canvas.DrawCurrency(Currency.Mana, left + 11, y + 93, 28);
        canvas.DrawLine("7", left + 29, y + 101, small with { Size = 23 });
        canvas.DrawToy("crossed-swords", left + 72, y + 92, 27);
        canvas.DrawLine("120%", left + 88, y + 100, small);
        canvas.DrawToy("shield", left + 158, y + 92, 26);
        canvas.DrawLine("85%", left + 173, y + 100, small);

        (ArtIcon Icon, string Count)[] buffs = [("baby-angel", "2"), ("shield", "3"), ("game-die", "4")];
        for (var i = 0; i < buffs.Length; i++)
        {
            // Moves the origin to the badge, so that piece and count use the badge's own
            // coordinates. The placing ends with each round, so the steps of 50 don't add up: with
            // x = 28 the badges start at 157, 207 and 257.
            using var placed = canvas.Placed(x + 129 + i * 50, y + 121, .92f);
            canvas.DrawPiece(new BuffPiece(buffs[i].Icon), 0, 0);
            canvas.DrawLineCentered(buffs[i].Count, BuffPiece.CountCenter.X, BuffPiece.CountCenter.Y, TextStyles.Count with { Size = 18 });
        }
    }

    /// <summary>
    /// Mirrors the own block: all is measured from the right edge, with the portrait outside and
    /// the bar to its left.
    /// </summary>
    private static void DrawRival(SKCanvas canvas, float right, float y, string hero, string name, int life, int most, SKColor sky)
    {
        var x = right - 286;
        canvas.DrawPiece(Plate(286, 84, 22, Palette.Enemy), x, y);
        canvas.DrawPiece(new PortraitPiece(86, Palette.Enemy, sky, new(0xFFC9506A)) { Hero = hero }, right - 90, y - 4);
        // Anchored at its end, so a longer name grows to the left, away from the portrait.
        canvas.DrawLine(name, right - 102, y + 32, TextStyles.Hud with { Size = 23 }, TextAnchor.End);
        // Cast before dividing, as 1260 / 2600 in whole numbers would be 0 instead of about .48.
        canvas.DrawPiece(new BarPiece(158, 22, Palette.Enemy, (float)life / most) { Ticks = true }, x + 24, y + 46);
        canvas.DrawLineCentered($"{life}", x + 103, y + 57, TextStyles.Hud with { Weight = 700, Size = 21, Outline = .14f });
        canvas.DrawCurrency(Currency.Heart, x + 20, y + 57, 32);
    }

    /// <summary>Cards in a fan; the chosen one is larger and stands straight.</summary>
    private static void DrawHand(SKCanvas canvas)
    {
        for (var i = 0; i < Hand.Length; i++)
        {
            // The chosen card is left out here and drawn after the loop, so that it lies over its
            // neighbours. They make room for it: those on the left move 20 outwards, those on the
            // right 32.
            if (i != Chosen) DrawCard(canvas, i, .62f, i < Chosen ? -20 : i > Chosen + 1 ? 32 : 32, 0, 1);
        }
        // Raised by 20, and it keeps .4 of its lean: -0.63 degrees instead of -1.575.
        DrawCard(canvas, Chosen, .72f, 0, -20, .4f);
    }

    /// <summary>
    /// Places a card on a large circle whose centre lies far below the screen, at (960, 957 +
    /// Radius). The shifts aside and up are added after that, and leaning scales the card's own
    /// turn but not its place on the circle.
    /// </summary>
    private static void DrawCard(SKCanvas canvas, int place, float scale, float aside, float up, float leaning)
    {
        const float Radius = 2400;
        // Counted from the middle of the hand, so the fan stays centred for any number of cards.
        // With six, place 0 gets -2.5 * 3.15 = -7.875 degrees and place 5 gets 7.875.
        var degrees = (place - (Hand.Length - 1) / 2f) * 3.15f;
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var (card, name, cost) = Hand[place];
        // Place 0 lies 329 left of the middle and 23 lower than the top of the circle; moved aside
        // by -20, it is centred near (611, 980).
        var (x, y) = (960 + sin * Radius + aside, 957 + Radius - cos * Radius + up);
        canvas.Card(x, y, scale, card, new(name, Cost: cost), degrees * leaning);
        if (place != TooDear) return;
        // Uses the full angle, which matches the card as long as its leaning is 1. That holds for
        // all cards but the chosen one.
        using var veil = canvas.Placed(x, y, scale, degrees);
        // Reaches 5 units beyond the card on each side, before scaling, so that its edge is dimmed
        // too.
        canvas.FillRound(Rects.Around(0, 0, card.Width + 10, card.Height + 10), 26, Palette.Night9.Opacity(.5f));
    }

    private static void DrawMana(SKCanvas canvas, float x, float y)
    {
        // Two card backs, each turned a little differently, make a small pile. They come first, so
        // that the mana sign covers part of them.
        foreach (var (left, top, degrees) in new[] { (-92f, 22f, -8f), (-84, 18, -3) })
        {
            using var back = canvas.Placed(x + left, y + top, .42f, degrees);
            canvas.DrawPieceCentered(new CardBackPiece(), 0, 0);
        }
        canvas.DrawCurrency(Currency.Mana, x + 16, y - 2, 112);
        canvas.DrawLineCentered("7", x + 16, y - 2, TextStyles.Title with { Size = 72 });
        // Spans x - 32 to x + 64, so it is centred under the sign at x + 16; its middle height, y
        // + 71, is where the text and the hourglass stand.
        canvas.DrawPiece(new NightPiece(96, 34, 17) { HasLip = false }, x - 32, y + 54);
        canvas.DrawLineCentered("+3", x + 2, y + 71, TextStyles.Hud with { Weight = 700, Size = 25, Color = new(0xFF7CF5EE) });
        canvas.DrawToy("hourglass-not-done", x + 39, y + 71, 26);
    }

    private static void DrawSkill(SKCanvas canvas, float x, float y)
    {
        canvas.FillCircle(x, y + 4, 94, Palette.Ink);
        canvas.FillCircle(x, y + 4, 88, new(0xFFB5600F));
        // The same radius as the brown disc but 7 higher, so a brown edge stays visible below and
        // the button looks thick.
        using (var rim = Paints.Vertical(Rects.Around(x, y - 4, 176), new(0xFFFFE9A0), new(0xFFF59A2C))) canvas.DrawCircle(x, y - 3, 88, rim);
        canvas.FillCircle(x, y - 3, 75, Palette.Ink);
        // Three units smaller than the dark disc under it, which leaves a thin dark ring.
        using (var field = Paints.Radial(new(x, y - 10), 80, [new(0xFFC79BFF), new(0xFF6A3FD8)])) canvas.DrawCircle(x, y - 3, 72, field);
        // Rays reach 120 from the centre and the field only 72, so they are clipped to it; a
        // square of 144 with corners of 72 is a circle. The clip ends before the jokers, which may
        // stand out over the rim.
        using (canvas.Within(Rects.Around(x, y - 3, 144), 72))
        {
            using var ray = Paints.Fill(Palette.White.Opacity(.14f));
            canvas.Rays(new(x, y), 10, 120, .3f, ray);
        }
        canvas.DrawToy("joker", x - 16, y - 4, 88, degrees: -14);
        canvas.DrawToy("joker", x + 14, y - 2, 96, degrees: 10);
        // Angles run clockwise from the right, so 205 to 275 is the upper left up to just past the
        // top.
        using (var gleam = Paints.Line(Palette.White.Opacity(.7f), 5)) canvas.DrawArc(Rects.Around(x, y - 4, 164), 205, 70, false, gleam);
        canvas.DrawLine("Card Heist", x, y + 104, TextStyles.Title with { Size = 29, Outline = .13f }, TextAnchor.Middle);
        canvas.DrawCurrency(Currency.Mana, x + 70, y - 66, 54);
        canvas.DrawLineCentered("5", x + 70, y - 66, TextStyles.Title with { Size = 34 });
    }

    /// <summary>The turn's main action, with the time that is left running around it.</summary>
    private static void DrawThrowButton(SKCanvas canvas, float x, float y)
    {
        canvas.FillCircle(x, y, 126, Palette.Ink);
        // The ring covers radii from 103.5 to 120.5, within the dark disc of 126. The time's arc
        // has the same width and radius and so lies exactly on it.
        using (var track = Paints.Line(new(0xFF4A3799), 17)) canvas.DrawCircle(x, y, 112, track);
        // Starts at the top and runs clockwise over 250 of 360 degrees, about 69 percent. It isn't
        // computed from the 18 written below.
        using (var time = Paints.FadingLine(17, y - 112, new(0xFFC6FF7A), y + 112, new(0xFF3DCB6A))) canvas.DrawArc(Rects.Around(x, y, 224), -90, 250, false, time);
        canvas.FillCircle(x, y + 5, 94, new(0xFFC9641A));
        using (var face = Paints.Vertical(Rects.Around(x, y - 6, 188), new(0xFFFFE978), new(0xFFFFA526))) canvas.DrawCircle(x, y - 4, 94, face);
        canvas.FillOval(x, y - 52, 62, 30, Palette.White.Opacity(.35f));
        canvas.DrawDie(x, y - 22, 76, new(-32, 36, -8));
        canvas.DrawLine("Throw", x, y + 63, TextStyles.Title with { Size = 42, Outline = .12f }, TextAnchor.Middle);
        // Drawn after the ring because it covers the ring's top. Its middle is y - 156 + 24 = y -
        // 132, the height of the number.
        canvas.DrawPiece(new NightPiece(84, 48, 20) { HasLip = false, Top = new(0xFF6F58CC), Bottom = new(0xFF4A3799) }, x - 42, y - 156);
        canvas.DrawLineCentered("18", x, y - 132, TextStyles.Hud with { Weight = 700, Size = 34 });
    }
}
