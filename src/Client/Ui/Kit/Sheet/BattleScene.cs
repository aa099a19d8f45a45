/*
 * Sets up a still battle picture on a BoardStage and lays the interface over it. Build creates the
 * stage first, because AddToken, ThrowDie and DrawInterface all use it, then puts down sky,
 * ground, slots, things, tokens and the die. AddToken also fills the tokens list that
 * DrawInterface reads, so the tokens are added before the interface is handed over. DrawGround and
 * DrawThrow are given to the stage as drawings and take no state from the scene object.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>A battle in full swing: board, tokens, a thrown die and the interface around them. Nothing in it is played.</summary>
public sealed class BattleScene : Scene
{
    private const float Cell = BoardSpace.CellSize;
    /// <summary>
    /// Layers for the stage: the sky takes Behind - 1, so -5, then come the ground at -4, the slots
    /// at -2, and token discs and the throw's light at -1. A new layer has to fit into that order.
    /// </summary>
    private const int Behind = -4;
    private const int Slots = -2;
    private const int OnSlots = -1;

    /// <summary>Slots by their texture; the northern row first.</summary>
    private static readonly BoardPlan Plan = new(
    [
        "Start Mana30 MissionSpace Reward10Money WonderPlayer MissionSpace WonderRoad Portal",
        "Reward10Money . MissionSpace . . . . WonderRival",
        "WonderPlayer . Reward10Money . . . . Reward10Money",
        "MissionSpace . MissionSpace . . . . PreEffect",
        "GainEpic . GainEpic . . . . MissionSpace",
        "WonderRival . Mana30 . . . . MissionSpace",
        "MissionSpace . MissionSpace . . . . MissionSpace",
        "Portal MissionSpace PreEffect MissionSpace WonderPlayer Mana30 MissionSpace Heal",
    ]);

    /// <summary>
    /// X and Z count cells, may be fractions and are multiplied by Cell in Build. Size is a plain
    /// scale.
    /// </summary>
    private static readonly (string Name, float X, float Z, float Size)[] Things =
    [
        ("Player/FinancialCenter_2", -1.08f, 5, 1), ("Rival/ResearchCenter_1", -1.08f, 2, 1), ("Player/TacticCenter_3", 4, 8.08f, 1),
        ("BuildingSite", 6, 8.08f, 1), ("Rival/MissileBase_2", 5.94f, 5.95f, 1),
        ("Tree", 1, 5.6f, 1), ("Blossom", 1.05f, 4.4f, .85f), ("Pine", 3.1f, 6, .9f), ("Maple", 4.1f, 6.1f, .7f), ("Blossom", 3.1f, 1.1f, .85f),
        ("Tree", 6, 1.15f, .9f), ("Pine", -1.1f, 6.7f, .8f), ("Tree", -1.2f, .5f, .9f), ("Blossom", 1.4f, 8.2f, .9f), ("Tree", 2.6f, 8.3f, .75f),
        ("Pine", 7.2f, 8.2f, .8f), ("Maple", -1.2f, 3.5f, .8f),
        ("Bush", 1, 3.6f, .9f), ("Bush", 3.1f, 5.3f, .8f), ("GoldBush", 1, 6.3f, .7f), ("Bush", -1.2f, 4.1f, .8f), ("RoseBush", 5.1f, 8.2f, .8f),
        ("Bush", 7.4f, 8.1f, .7f), ("Bush", 4.2f, 1.05f, .8f),
        ("Lamp", 2.95f, 4.9f, 1), ("Lamp", 6.05f, 2, 1), ("Lamp", 2.95f, 2, 1), ("Lamp", 5, 6.1f, 1),
        ("BasicBombNPC", 5, 0, 1), ("BearTrap", 7, 1, 1), ("BananaNPC", 0, 4, 1), ("RoadBlockNPC", 0, 1, 1), ("TrapFireNPC", 7, 5, 1),
    ];

    private static readonly (float X, float Z)[] Flowers =
    [
        (1.3f, 5), (.8f, 1.6f), (1.3f, .9f), (3.2f, 4.2f), (5.6f, 6.2f), (3.6f, 1), (5.6f, 1.2f), (6.2f, 3), (-1.3f, 1.2f), (-1.3f, 6), (.4f, 8.3f), (3.2f, 8.4f), (6.3f, 4),
    ];

    /// <summary>
    /// In world units, unlike the tables above, so it isn't multiplied by Cell. Plaza, die and
    /// throw light share it and move together.
    /// </summary>
    private static readonly Vector3 Plaza = new(45, 0, 34.5f);

    private readonly List<BattleHud.Token> tokens = [];
    private BoardStage? stage;

    protected override void Build()
    {
        // The board stands a little left of its own middle, so that the corners stay free for the interface.
        stage = new(new(43.8f, 0, 26.2f), 48);
        var sky = stage.Put("Sprite/BattleBG/Dusk", stage.PlaceAt(960, 540, 80), Behind - 1);
        sky.Transform.LocalScale = new Vector3(8.9f, 8.9f, 1);
        stage.PutDrawing(DrawGround, new(30, 0, 40), new(1600, 1240), Behind);
        foreach (var (x, z) in Plan.Slots) stage.Put("Texture/Tile/" + Plan.CodeOf(x, z), new Vector3(x, 0, z) * Cell, Slots);
        foreach (var (name, x, z, size) in Things)
        {
            // Things at whole cell coordinates stand on a slot and are raised by 1.5, as tokens
            // are; the rest stand at 0. BearTrap at (7, 1) gets 1.5, the Lamp at (6.05, 2) gets 0.
            // A name with an underscore stays at 0 wherever it is.
            var height = x == MathF.Floor(x) && z == MathF.Floor(z) && !name.Contains('_') ? 1.5f : 0;
            stage.Put("Sprite/Stage/" + name, new(x * Cell, height, z * Cell)).Transform.LocalScale = new(size, size, 1);
        }

        AddToken("Dicewright", 2, 0, true, "You", 1840, 2400, pose: "cheer", active: true);
        AddToken("SamuraiDorin", 7, 3, false, "Kenta", 1260, 2600, FigureSkeletons.Back, mirrored: true);
        AddToken("QueenOrla", 2, 4, false, "Mirabel", 2050, 2300, mirrored: true);
        AddToken("Pimsy", 3, 7, false, "Tilda", 640, 2100, FigureSkeletons.Back);
        ThrowDie();
        Draw(DrawInterface);
        // Reaches the figures through stage.Figures, so a figure that AddToken didn't put there
        // would be left out.
        Step("Idle", () =>
        {
            foreach (var figure in stage.Figures) figure.Play("idle");
        });
    }

    /// <summary>
    /// Puts a disc and a hero on cell (x, z) and records what the life display needs. Works only
    /// once Build has created the stage. With an empty pose no animation is started here.
    /// </summary>
    private void AddToken(
        string hero, int x, int z, bool own, string name, int life, int most, string skin = "", bool mirrored = false, string pose = "", bool active = false)
    {
        var place = new Vector3(x * Cell, 1.5f, z * Cell);
        // Two flags make the sprite's name: own and active give Player/ActiveToken, neither gives
        // Rival/Token.
        stage!.Put($"Sprite/Stage/{(own ? "Player" : "Rival")}/{(active ? "Active" : "")}Token", place, OnSlots);
        var figure = stage.Stand(hero, place + new Vector3(0, .6f, 0)).AddComponent<SkeletonRenderer>();
        figure.Skeleton = FigureSkeletons.Get(hero);
        figure.Skin = skin;
        figure.FlipX = mirrored;
        stage.Figures.Add(figure);
        if (pose != "")
        {
            figure.Play(pose, loop: false);
            figure.Object.AddComponent(new EffectsPause { After = .2f });
        }
        // The screen point is taken once, from the disc and not from the raised figure, so the
        // display wouldn't follow a token moved later. Top is negative above the figure's origin:
        // a Top of -300 would pass 150, half that height.
        tokens.Add(new(name, own ? Palette.Own : Palette.Enemy, life, most, active, stage.ScreenOf(place), -Figure.Get(hero).Bounds().Top / 2));
    }

    private void ThrowDie()
    {
        var middle = stage!.PlaceOn(Plaza, 0, 8);
        stage.PutDrawing(DrawThrow, Plaza, new(420, 560), OnSlots);
        var die = stage.Stand("Die", middle);
        die.Transform.Rotation = stage.Turned(-34, 32, -10);
        die.AddComponent(new DieRenderer { Size = 9.4f });
    }

    private static void DrawGround(SKCanvas canvas)
    {
        var theme = IslandTheme.Meadow;
        new IslandGround(new(30, 0, 40), 94, 94, 16).Draw(canvas, theme);
        canvas.DrawRoad(Plan, theme);
        canvas.DrawPlaza(Plaza, 15.2f);
        canvas.DrawPond(new(10, 0, 24), 4.2f, theme.Water);
        for (var i = 0; i < Flowers.Length; i++) canvas.DrawFlowers(new Vector3(Flowers[i].X, 0, Flowers[i].Z) * Cell, theme, i);
    }

    /// <summary>The way that the die has come, its shadow and the light around it.</summary>
    private static void DrawThrow(SKCanvas canvas)
    {
        var ground = BoardSpace.At(Plaza);
        canvas.FillOval(ground.X + 14, ground.Y + 12, 60, 30, Palette.Ink.Opacity(.35f), 7);
        // The die's spot, 74 above the plaza's point. Trail and sparkles are measured from here,
        // the shadow and the ring from ground.
        var (x, y) = (ground.X + 4, ground.Y - 74);
        using (canvas.Placed(x, y))
        {
            var trail = SvgPaths.Get("M112,-176C70,-166,-6,-120,-46,-10L46,-20C52,-90,80,-140,112,-176Z");
            var light = new SKColor(0xFFFFF9DC);
            using (var fading = Paints.Between(new(110, -176), new(0, -10), [light.Opacity(0), light.Opacity(.35f), light.Opacity(.9f)])) canvas.DrawPath(trail, fading);
            foreach (var (left, top, size) in new[] { (-96f, -50f, 16f), (92, -66, 20), (104, 26, 12), (-78, 52, 11), (20, -106, 13) }) canvas.Sparkle(left, top, size, new(0xFFFFF3A0));
        }
        using var ring = Paints.Line(Palette.White.Opacity(.8f), 4);
        var edge = new SKRect(ground.X - 86, ground.Y - 40, ground.X + 90, ground.Y + 52);
        // Skia measures angles clockwise from the right, so 20 to 80 and 110 to 150 degrees both
        // fall on the lower side of the ring, with a gap at the bottom.
        canvas.DrawArc(edge, 20, 60, false, ring);
        canvas.DrawArc(edge, 110, 40, false, ring);
    }

    private void DrawInterface(SKCanvas canvas)
    {
        foreach (var token in tokens) BattleHud.DrawLife(canvas, token);
        // Has to match BasicBombNPC in Things by hand: its x of 5 gives 50 while Cell is 10.
        var bomb = stage!.ScreenOf(new(50, 1.5f, 0));
        BattleHud.DrawCount(canvas, bomb.X + 27, bomb.Y - 53, "2");
        for (var step = 1; step <= 5; step++)
        {
            // Numbers the slots ahead of the own token at x 2: step 1 falls on column 3, step 5 on
            // column 7, the plan's last. If that token moves, the 2 here has to change.
            var at = stage.ScreenOf(new((step + 2) * Cell + 2.6f, 1.5f, -2.6f));
            canvas.DrawLineCentered($"{step}", at.X, at.Y, TextStyles.Steps with { Size = 42 });
        }
        BattleHud.Draw(canvas);
    }
}
