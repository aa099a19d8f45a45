using Engine;
using SkiaSharp;

namespace ZarnGame;

public static class TextExtension
{
    public static void SetColor(this Text text, SKColor color) => text.Color = color;
}
