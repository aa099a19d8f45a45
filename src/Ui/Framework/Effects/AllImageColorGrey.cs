using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Darkens all pictures of an object and below it, and gives each its own colour back.</summary>
public class AllImageColorGrey : Component
{
    [NotCopied] private bool isGrey;
    [NotCopied] private List<MorviaTuple<Graphic, SKColor>> imageList = [];
    [NotCopied] private List<MorviaTuple<SpriteRenderer, SKColor>> spriteList = [];

    public void SetAllImageColorGrey(bool isGrey)
    {
        if (this.isGrey == isGrey) return;
        this.isGrey = isGrey;
        if (isGrey)
        {
            imageList = Darken(Object.GetComponentsInChildren<Graphic>(includeInactive: true).Where(static graphic => graphic is not Text));
            spriteList = Darken(Object.GetComponentsInChildren<SpriteRenderer>(includeInactive: true));
            return;
        }
        GiveBack(imageList);
        GiveBack(spriteList);
    }

    public void SwitchAllImageColorGrey() => SetAllImageColorGrey(!isGrey);

    private static List<MorviaTuple<T, SKColor>> Darken<T>(IEnumerable<T> pictures) where T : Visual
    {
        var known = new List<MorviaTuple<T, SKColor>>();
        foreach (var picture in pictures)
        {
            var color = picture.Color;
            known.Add(new(picture, color));
            picture.Color = new SKColor((byte)(color.Red / 2), (byte)(color.Green / 2), (byte)(color.Blue / 2), color.Alpha);
        }
        return known;
    }

    private static void GiveBack<T>(List<MorviaTuple<T, SKColor>> known) where T : Visual
    {
        foreach (var (picture, color) in known)
        {
            if (picture != null) picture.Color = color;
        }
    }
}
