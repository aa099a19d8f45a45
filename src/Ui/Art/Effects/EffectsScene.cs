/*
 * Shows six sample effects in a grid of three by two panels, with three copies side by side that
 * are held at successive moments. Build bakes the panels into a sprite at the back of the stage,
 * stands tiles, shadows, figures and effects before it, and leaves labels and numbers to a
 * separate drawing. Panels, figures and labels compute their places from the same grid steps, 628
 * across and 520 down, so these must change together.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Effects as they hit a figure, each at three moments; the steps play every effect once.</summary>
public sealed class EffectsScene : Scene
{
    /// <summary>
    /// The height of the page in world units: 1080 pixels at 1080 / 80 = 13.5 pixels per unit make
    /// 80 units.
    /// </summary>
    private const float UnitsPerScreen = 80;
    private static readonly float[] Moments = [.05f, .2f, .5f];

    /// <summary>
    /// Six samples fill the page. A seventh would start at 28 + 2 * 520 = 1068, almost below its
    /// 1080 pixels.
    /// </summary>
    private static readonly Sample[] Samples =
    [
        new("Explosion", "Explosion", "MissionSpace", "Pimsy", "hurt", "-320", TextStyles.Damage),
        new("Freeze", "IceBurst", "Mana30", "Fennick", "", "Frozen!", TextStyles.ManaGain),
        new("Heal", "HealGlow", "Heal", "Sorrel", "cheer", "+180", TextStyles.Heal),
        new("Coins", "CoinShower", "Reward10Money", "Tobrick", "cheer", "+240",
            TextStyles.Damage with { Color = new(0xFFFFF6C8), BottomColor = new(0xFFFFB52E) }),
        new("Landing", "LandingDust", "WonderPlayer", "Korrinel", "", "", TextStyles.Heal),
        new("Spirit", "Blessing", "GainEpic", "OldFarrow", "cheer", "Blessed!",
            TextStyles.Damage with { Color = new(0xFFFFFBE0), BottomColor = new(0xFFFFC53D) }),
    ];

    protected override void Build()
    {
        BoardStage stage = new(default, UnitsPerScreen / 2);
        var page = stage.Stand("Page", stage.PlaceAt(960, 540, 60)).AddComponent<SpriteRenderer>();
        page.Sprite = new Sprite(new Texture(PictureFile.Draw(1920, 1080, DrawPage), "page")) { PixelsPerUnit = 1080 / UnitsPerScreen };
        // One below the -1 of tiles and shadows, so that the page stays behind them.
        page.Order = -2;
        for (var i = 0; i < Samples.Length; i++)
        {
            for (var moment = 0; moment < Moments.Length; moment++) Show(stage, Samples[i], MiddleOf(i, moment), Moments[moment]);
        }
        Draw(DrawNumbers);
    }

    /// <summary>
    /// Sample 4 at moment 2 is in column 1 of row 1: (140 + 628 + 2 * 192, 380 + 520) = (1152,
    /// 900). Moment 1 falls on the middle of its panel.
    /// </summary>
    private static SKPoint MiddleOf(int sample, int moment) => new(140 + sample % 3 * 628 + moment * 192, 380 + sample / 3 * 520);

    private static void Show(BoardStage stage, Sample sample, SKPoint at, float moment)
    {
        var place = stage.PlaceAt(at.X, at.Y + 11);
        stage.Put("Texture/Tile/" + sample.Slot, place, -1);
        stage.Put("Sprite/Stage/Shadow", stage.PlaceAt(at.X, at.Y, -1), -1);
        var figure = stage.Stand(sample.Hero, stage.PlaceAt(at.X, at.Y, -20)).AddComponent<SkeletonRenderer>();
        figure.Skeleton = FigureSkeletons.Get(sample.Hero);
        if (sample.Movement != "") figure.Play(sample.Movement, loop: false);
        // The figure stops at .25 at the latest: in the third copy the effect plays on to .5 while
        // the figure already holds still.
        figure.Object.AddComponent(new EffectsPause { After = Math.Min(moment, .25f) });
        // At .05 the figure still has its own colours; the copies at .2 and .5 look frozen. This
        // and the landing depend on the sample's Name, so renaming a sample loses its special
        // look.
        if (sample.Name == "Freeze" && moment > .1f) figure.Material = new Material(FrozenLook.Shared);
        if (sample.Name == "Landing") Land(figure.Transform, moment);

        var effect = StaticDataGetter.Templates.Instantiate(sample.Effect)!;
        effect.Transform.Position = stage.PlaceAt(at.X, at.Y, -20);
        effect.AddComponent(new EffectsPause { After = moment });
    }

    /// <summary>Still in the air, then pressed down, then upright again.</summary>
    private static void Land(Transform figure, float moment)
    {
        // Of the three moments, .05 lifts the figure, .2 squashes it and .5 leaves it as it is.
        // New values in Moments need a look at these limits.
        if (moment < .1f) figure.Position += figure.Up * 3;
        else if (moment < .3f) figure.LocalScale = new(1.04f, .87f, 1);
    }

    private static void DrawPage(SKCanvas canvas)
    {
        using (var air = Backdrop.Dusk.Air(Rects.At(0, 0, 1920, 1080))) canvas.DrawRect(0, 0, 1920, 1080, air);
        canvas.Glow(960, 540, 1200, new(0xFFCFC4FF), .35f);
        for (var i = 0; i < Samples.Length; i++)
        {
            var area = Rects.At(28 + i % 3 * 628, 28 + i / 3 * 520, 608, 494);
            // Six higher than the area, so that a dark edge shows below the lawn.
            canvas.DrawPiece(new NightPiece(608, 500, 34) { Opacity = .96f }, area.Left, area.Top);
            using (canvas.Within(area, 34))
            {
                using (var lawn = Paints.Vertical(area, new(0xFF8FDDA0), new(0xFF4FAE8C))) canvas.DrawRect(area, lawn);
                using var light = Paints.Fill(Palette.White.Opacity(.08f));
                for (var x = 0; x < 8; x++)
                {
                    // Starting at 0 or 1 and going on by two gives a chequered lawn. Its 640 by
                    // 540 is more than the panel's 608 by 494, and the clip cuts off the rest.
                    for (var y = x % 2; y < 9; y += 2) canvas.DrawRect(area.Left + x * 80, area.Top + y * 60, 80, 60, light);
                }
                using var rim = Paints.Line(new SKColor(0xFFECFFC8).Opacity(.8f), 7);
                canvas.Round(area, 34, rim);
            }
        }
    }

    private static void DrawNumbers(SKCanvas canvas)
    {
        for (var i = 0; i < Samples.Length; i++)
        {
            var sample = Samples[i];
            var (left, top) = (28 + i % 3 * 628, 28 + i / 3 * 520);
            canvas.Tag(left + 26, top + 42, sample.Name, KitColor.Night, 32);
            for (var moment = 0; moment < Moments.Length; moment++)
            {
                var middle = MiddleOf(i, moment).X;
                canvas.DrawPiece(new NightPiece(92, 34, 17) { HasLip = false, Opacity = .9f, Shadow = 0 }, middle - 46, top + 440);
                canvas.DrawLineCentered($"{Moments[moment]:0.00} s", middle, top + 457, TextStyles.Hud with { Size = 22, Outline = 0 });
            }
            // The number stands above the third copy. "-320" has four characters and gets size 62,
            // "Frozen!" has seven and gets 44.
            if (sample.Number != "") canvas.DrawLine(sample.Number, MiddleOf(i, 2).X, MiddleOf(i, 2).Y - 214,
                sample.Style with { Size = sample.Number.Length > 5 ? 44 : 62 }, TextAnchor.Middle);
        }
    }

    /// <summary>
    /// Slot is a tile's name below Texture/Tile/. An empty Movement leaves the figure without an
    /// animation, and an empty Number draws no text.
    /// </summary>
    private sealed record Sample(string Name, string Effect, string Slot, string Hero, string Movement, string Number, TextStyle Style);
}
