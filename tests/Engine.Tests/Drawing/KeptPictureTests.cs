/*
 * Checks that still parts of a scene are kept as pictures and reused without looking different
 * from a fresh drawing. The constructor fills a canvas with twelve masked panels, a text and a
 * small red square; the tests change these and step frames with Draw. Drawn counts frames with a
 * new picture, while Draws on the nested visuals counts calls of their own Draw. Pixels are
 * compared with an earlier frame or with a Capture, and a difference of up to 2 in a byte is let
 * pass. KeepsPicture makes frames redraw just the changed area.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class KeptPictureTests : PictureFixture
{
    private readonly Image moving;
    private readonly Text text;

    public KeptPictureTests()
    {
        MakeCamera().Background = new SKColor(0xFF7259D6);
        var canvas = MakeCanvas().Transform;
        // Four columns and three rows: i = 6 gives x = 6 % 4 * 400 - 600 = 200 and y = 6 / 4 * 250
        // - 250 = 0. Even i = 11 adds just 0xB000B0 to the colour, so nothing carries over into
        // the alpha of 0xC0.
        for (var i = 0; i < 12; i++)
        {
            var panel = MakeGraphic<Image>(canvas, (i % 4 * 400) - 600, (i / 4 * 250) - 250, 380, 200, new SKColor((uint)(0xC0203040 + (i * 0x100010))));
            if (i % 3 == 1) panel.Object.AddComponent<ImageMask>();
            else panel.Object.AddComponent<RectMask>().Radius = 30;
            var label = MakeGraphic<Text>(panel.Transform, 30, 0, 380, 200);
            label.Content = $"Panel {i}";
            label.Style = new TextStyle { Size = 70, Weight = 700, Outline = 0.1f };
            label.Alignment = Alignment.MiddleCenter;
        }
        text = MakeGraphic<Text>(canvas, 0, 450, 400, 100);
        // Made last, so it lies over the panels. At 6 units to a pixel it covers 10 by 10 pixels
        // about (160, 90).
        moving = MakeGraphic<Image>(canvas, 0, 0, 60, 60, SKColors.Red);
    }

    [Fact]
    public void AStillScreenIsDrawnOnceAndCostsNoMemory()
    {
        Draw(5);
        Assert.Equal(1, Drawn);

        // Something may still be made once, when other tests keep the machine busy.
        Assert.Contains(0, new long[] { MemoryOf(50), MemoryOf(50), MemoryOf(50) });

        // Text, place, colour and activity change in turn, with five frames after each: the first
        // draws, the other four must reuse its picture. Together with the picture from the start
        // that makes 5.
        text.Content = "changed";
        Draw(5);
        moving.Rect.AnchoredPosition += Vector2.One;
        Draw(5);
        moving.Color = SKColors.Blue;
        Draw(5);
        moving.Object.Active = false;
        Draw(5);
        Assert.Equal(5, Drawn);

        long MemoryOf(int frames)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Draw(frames);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void PicturesKeptOfStillPartsLookLikeTheParts()
    {
        Draw();
        var live = Pixels();
        for (var i = 0; i < 30; i++)
        {
            // The square goes from -29 to 0, a sixth of a pixel a frame, and so ends where live
            // was taken. The first step already differs from its old place, which makes 1 + 30
            // pictures.
            moving.Rect.AnchoredPosition = new Vector2(i - 29, 0);
            Draw();
        }
        Assert.Equal(31, Drawn);
        Assert.True(LargestDifference(live, Pixels()) <= 2);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void AChangeAfterARestRedrawsTheNeighboursUnlessItHasASeparatePicture(bool isSeparate, bool redraws)
    {
        var neighbour = MakeGraphic<Counted>(moving.Transform.Parent!, 0, 0, 200, 200);
        if (isSeparate) moving.Object.AddComponent<SeparatePicture>();
        // The rest comes first, so that the neighbour can be part of a kept picture when the
        // colour changes. Without SeparatePicture it is then redrawn along with the square; with
        // it, its count must stand still.
        Draw(10);
        var before = neighbour.Draws;
        moving.Color = SKColors.Blue;
        Draw(10);
        Assert.Equal(redraws, neighbour.Draws > before);
        Assert.Equal(SKColors.Blue, Pixel(160, 90));
    }

    [Fact]
    public void ScrolledRowsStayInsideTheirClipAndComeToRestBetweenPixels()
    {
        var window = MakeGraphic<Image>(moving.Transform.Parent!, 0, 0, 600, 300, SKColors.Black);
        window.Object.AddComponent<RectMask>();
        // In pixels the window reaches from y = 65 to 115, and the row, 123 / 6 = 20.5 above the
        // middle, from 59.5 to 79.5. So 62 is cut off by the clip, 77 lies on the row and 82 on
        // the black below it.
        var row = MakeGraphic<Image>(window.Transform, 0, 123, 480, 120, SKColors.Lime);
        Draw();
        var (direct, outside) = (Pixels(), Pixel(160, 62));

        // Sixteen positions, 20 units apart, end at 123 again, where direct was drawn, so the two
        // can be compared once the row has rested.
        for (var y = -177; y <= 123; y += 20)
        {
            row.Rect.AnchoredPosition = new Vector2(0, y);
            Draw();
        }
        Assert.Equal((outside, SKColors.Lime, SKColors.Black), (Pixel(160, 62), Pixel(160, 77), Pixel(160, 82)));

        Draw(10);
        Assert.True(LargestDifference(direct, Pixels()) <= 2);
    }

    [Fact]
    public void WhatMovesAsOneKeepsItsPlaceAndColoursWhileItMoves()
    {
        var canvas = moving.Transform.Parent!;
        var group = new SceneObject("Group", canvas, rect: true).Transform;
        // Red grows by 0x1C a square: the middle one, i = 4, has 0x70 and the upper right one, i =
        // 8, has 0xE0.
        for (var i = 0; i < 9; i++)
            MakeGraphic<Image>(group, (i % 3 * 200) - 200, (i / 3 * 200) - 200, 190, 190, new SKColor((uint)(0xFF0000FF + (i * 0x1C0000))));
        for (var i = 0; i < 20; i++)
        {
            // Each frame goes one pixel to the right and grows by a hundredth, so the squares 200
            // units off the middle, 33 pixels, also drift outwards with the scale.
            group.LocalPosition = new Vector3(i * 6, 0, 0);
            group.LocalScale = new Vector3(1 + (i * 0.01f));
            Draw();
            // The group's middle and the middle of its upper right square; a pixel is 6 units.
            var right = 160 + i + (int)(33 * group.LocalScale.X);
            var top = 90 - (int)(33 * group.LocalScale.Y);
            Assert.Equal((0x70, 0xE0), (Pixel(160 + i, 90).Red, Pixel(right, top).Red));
        }

        // Where it comes to rest it is as sharp as if it had never moved.
        Draw(10);
        using var fresh = World.System<DrawingSystem>().Capture(320, 180).Image.PeekPixels();
        Assert.True(LargestDifference(fresh.GetPixelSpan().ToArray(), Pixels()) <= 2);
        // Once settled, the group must not cause another picture.
        var drawn = Drawn;
        Draw(10);
        Assert.Equal(drawn, Drawn);
    }

    [Fact]
    public void APanningCameraDrawsNothingAgainAndAgreesWithItsConversions()
    {
        moving.Transform.Parent!.Object.Active = false;
        var camera = MakeCamera("Panning", depth: 1);
        camera.PanRange = new Vector2(3, 1);
        // The view ends at x = 8 and the square starts at 9, yet it has to be drawn ahead, since a
        // pan of up to 3 brings it into sight.
        var beyondTheEdge = new SceneObject("Square").AddComponent<CountedSquare>();
        beyondTheEdge.Transform.Position = new Vector3(9.5f, 0, 0);
        Draw(10);
        // One pan is made before counting, with the square still out of sight, so a drawing caused
        // by it isn't held against the pans that follow.
        camera.Pan = Vector2.UnitY;
        Draw();
        var draws = beyondTheEdge.Draws;

        foreach (var pan in (Vector2[])[new(2.03f, 0), new(3, -1), new(-3, 1), new(2.5f, 0.52f)])
        {
            camera.Pan = pan;
            Draw();
        }
        Assert.Equal(draws, beyondTheEdge.Draws);

        // A unit is 20 pixels.
        Assert.Equal(SKColors.White, Pixel(300, 100));
        // The last pan is (2.5, 0.52), so x is 160 + (9.5 - 2.5) * 20 = 300. The expected 80 is 90
        // - 10: the pan of 0.52 * 20 = 10.4 pixels counts as 10 whole ones. Here y runs upwards,
        // unlike in Pixel, and z is the distance from the camera at -10.
        var seen = camera.WorldToScreen(beyondTheEdge.Transform.Position);
        Assert.True(Vector3.Distance(new(300, 80, 10), seen) < 0.01f);
        Assert.True(Vector3.Distance(beyondTheEdge.Transform.Position, camera.ScreenToWorld(seen)) < 0.01f);
        using var fresh = World.System<DrawingSystem>().Capture(320, 180).Image.PeekPixels();
        Assert.True(LargestDifference(fresh.GetPixelSpan().ToArray(), Pixels()) <= 2);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void DrawingOnlyTheChangesLeavesNothingStale(int seed)
    {
        KeepsPicture = true;
        // The seed decides the whole run, so a failing round can be repeated. An added or moved
        // call of Pick changes what comes after it.
        var random = new RandomSource(seed);
        var canvas = moving.Transform.Parent!;
        Draw(10);
        for (var round = 0; round < 60; round++)
        {
            // Read anew each round to take in what was made or destroyed before. Inactive visuals
            // are included so that case 3 can wake them again.
            var graphics = canvas.Object.GetComponentsInChildren<Graphic>(includeInactive: true);
            for (var changes = Pick(1, 4); changes > 0; changes--) Change(graphics[Pick(0, graphics.Count)]);
            Draw(Pick(1, 12));
            // About one round in three is compared; the others let their changes pile up on
            // pictures that may not have settled.
            if (Pick(0, 3) > 0) continue;
            Draw(8);
            using var fresh = World.System<DrawingSystem>().Capture(320, 180).Image.PeekPixels();
            Assert.True(LargestDifference(fresh.GetPixelSpan().ToArray(), Pixels()) <= 2, $"round {round}");
        }

        // The upper bound is left out, as the indexing of graphics needs: Pick(1, 4) gives 1 to 3.
        int Pick(int from, int below) => (int)random.Next(from, below);

        void Change(Graphic graphic)
        {
            switch (Pick(0, 8))
            {
                case 0 or 1:
                    graphic.Rect.AnchoredPosition += new Vector2(Pick(-300, 300), Pick(-200, 200));
                    break;
                case 2:
                    // The highest bit keeps alpha at 128 or more, so the visual can't turn
                    // invisible by its colour.
                    graphic.Color = new SKColor((uint)random.NextSeed() | 0x80000000);
                    break;
                case 3:
                    graphic.Object.Active = !graphic.Object.Active;
                    break;
                case 4:
                    graphic.Transform.SiblingIndex = Pick(0, canvas.ChildCount);
                    break;
                case 5:
                    graphic.Transform.LocalScale *= 0.8f + (random.Next() * 0.4f);
                    break;
                case 6:
                    MakeGraphic<Image>(canvas, Pick(-900, 900), Pick(-500, 500), 90, 70, new SKColor((uint)random.NextSeed() | 0xFF000000));
                    break;
                // Direct children of the canvas may go, but not the labels inside the panels nor
                // the moving square. Where the guard fails, this turn changes nothing.
                case 7 when graphic.Transform.Parent == canvas && graphic != moving:
                    EngineObject.Destroy(graphic.Object);
                    break;
            }
        }
    }

    [Fact]
    public void AChangeDrawsOnlyWhatLiesUnderIt()
    {
        KeepsPicture = true;
        // In x, far spans 500 to 700 and stays clear of the square at -30 to 30, while near spans
        // -80 to 120 and covers it.
        var far = MakeGraphic<Counted>(moving.Transform.Parent!, 600, 300, 200, 200);
        var near = MakeGraphic<Counted>(moving.Transform.Parent!, 20, 0, 200, 200);
        Draw(10);
        var (farBefore, nearBefore) = (far.Draws, near.Draws);
        moving.Color = SKColors.Blue;
        Draw();
        Assert.Equal((farBefore, nearBefore + 1), (far.Draws, near.Draws));
        // The square is 10 by 10 pixels; the limit of 20 leaves room for a margin but not for a
        // neighbour, which is 33 wide.
        Assert.True(World.Picture.Changed.Parts is [{ Width: < 20, Height: < 20 }]);
    }

    [Fact]
    public void AVisualThatFailsIsReportedOnceAndTheRestIsDrawn()
    {
        var broken = MakeGraphic<Broken>(moving.Transform.Parent!, 0, 0, 100, 100);
        // The square moves to force a new picture each frame, so broken gets five chances to fail.
        // It stays within a pixel of its place and still covers (160, 90).
        for (var i = 0; i < 5; i++)
        {
            moving.Rect.AnchoredPosition = new Vector2(-i, 0);
            Draw();
        }
        Assert.Contains("Broken", TakeError());
        Assert.Equal(SKColors.Red, Pixel(160, 90));

        broken.Redraw();
        Draw();
        TakeError();

        // The same for what it says about itself, and for what it does as a mask.
        broken.FailsEarly = true;
        broken.Redraw();
        Draw(2);
        TakeError();
        broken.FailsEarly = false;
        broken.Redraw();
        broken.Object.AddComponent<ImageMask>().ShowsImage = false;
        // The mask needs something to cut, hence the child.
        MakeGraphic<Image>(broken.Transform, 0, 0, 10, 10);
        Draw(2);
        TakeError();
    }

    [Fact]
    public void ACopiedVisualDrawsForItself()
    {
        moving.Kind = ImageKind.Filled;
        moving.Fill = ImageFill.Radial;
        moving.FillAmount = 0.5f;
        Draw();
        // Copied after a drawing, so the original already holds whatever it keeps for its filled
        // shape. The amounts then part, 0.4 and 0.6, and the pixels read are the same spot of
        // both, the copy being 300 / 6 = 50 pixels higher.
        var copy = SceneObject.Instantiate(moving, moving.Transform.Parent);
        copy.Rect.AnchoredPosition = new Vector2(0, 300);
        copy.FillAmount = 0.6f;
        copy.Color = SKColors.Lime;
        Draw();
        moving.FillAmount = 0.4f;
        Draw();
        Assert.Equal((SKColors.Red, SKColors.Lime), (Pixel(162, 89), Pixel(162, 39)));
    }

    /// <summary>
    /// Counts its drawings and leaves no pixels, so what lies beneath it can still be read.
    /// </summary>
    private sealed class Counted : Graphic
    {
        public int Draws { get; private set; }

        protected override void Draw(Brush brush) => Draws++;
    }

    private sealed class CountedSquare : Renderer
    {
        public int Draws { get; private set; }

        protected override SKRect DrawnArea => new(-0.5f, -0.5f, 0.5f, 0.5f);

        protected override void Draw(Brush brush)
        {
            Draws++;
            brush.DrawRect(DrawnArea);
        }
    }

    private sealed class Broken : Graphic
    {
        public bool FailsEarly { get; set; }

        /// <summary>
        /// Throws while FailsEarly is set, so a failure in telling the area can be tested apart
        /// from the one in Draw, which comes regardless of the flag.
        /// </summary>
        protected override SKRect DrawnArea => FailsEarly ? throw new InvalidOperationException("early") : base.DrawnArea;

        protected override void Draw(Brush brush) => throw new InvalidOperationException("on purpose");
    }
}
