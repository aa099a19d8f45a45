using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>How much of a hero a picture shows.</summary>
public enum HeroCrop
{
    /// <summary>Down to the feet.</summary>
    Whole,

    /// <summary>Head and chest, cut off at the lower edge: for cards.</summary>
    Chest,

    /// <summary>The face fills the picture: for portraits.</summary>
    Face,

    /// <summary>Only the head, as a thing of its own.</summary>
    Head,
}

/// <summary>How a hero feels in a picture.</summary>
public enum HeroMood
{
    Calm,
    Happy,
    Hurt,
}

/// <summary>A hero without background, fitted into a rectangle, hat included.</summary>
public sealed record HeroPiece(float Width, float Height, string Hero, HeroCrop Crop, HeroMood Mood = HeroMood.Calm) : KitPiece(Width, Height)
{
    /// <summary>With the arm down, what is held doesn't get in front of a face.</summary>
    private const float LoweredArm = -42;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var figure = Figure.Get(Hero);
        using var clipped = new SKAutoCanvasRestore(canvas, true);
        canvas.ClipRect(Area);
        // The part of the figure that must be seen; the picture shows more where its shape asks for it. It is alike for
        // all, so that they are of one size beside each other, and only tall hats push the others down a little.
        var bounds = figure.Bounds(headOnly: Crop != HeroCrop.Whole);
        var seen = Crop switch
        {
            HeroCrop.Whole => SKRect.Union(bounds, new(-125, -350, 175, 12)),
            HeroCrop.Head => bounds,
            HeroCrop.Chest => new SKRect(-106, Math.Clamp(bounds.Top, -345, -300), 126, -92),
            _ => new SKRect(-100, Math.Clamp(bounds.Top + 14, -320, -286), 104, -118),
        };
        var scale = Math.Min(Width / seen.Width, Height / seen.Height);
        canvas.Translate(Width / 2, Crop == HeroCrop.Head ? Height / 2 + seen.Height * scale / 2 : Height);
        canvas.Scale(scale);
        canvas.Translate(-seen.MidX, -seen.Bottom);
        if (Crop == HeroCrop.Head) figure.DrawHead(canvas, Pose);
        else figure.Draw(canvas, Pose);
    }

    private FigurePose Pose
    {
        get
        {
            var arm = ("armRight.rotation", Crop == HeroCrop.Face ? LoweredArm : 0f);
            return Mood == HeroMood.Calm
                ? FigurePose.Of(arm)
                : FigurePose.Of(arm, ("face.active", 0), (Mood == HeroMood.Happy ? "faceHappy.active" : "faceHurt.active", 1));
        }
    }
}
