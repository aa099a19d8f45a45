using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The moving bar of a hero that is not active yet: their pieces against those that activate them.</summary>
public class MovableProgressBarForSimpleChar : MovableProgressBar
{
    public SKColor notFullProgressColor = new(0xFFC58BFF);
    public SKColor fullProgressColor = new(0xFFFFD24A);

    protected override void PaintFill(bool isFull)
    {
        scrollImage.Sprite = StaticDataGetter.LoadScrollBarImage("White");
        scrollImage.Color = isFull ? fullProgressColor : notFullProgressColor;
    }
}
