/*
 * Sets a text's colour by a method call, alpha included.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

public static class TextExtension
{
    public static void SetColor(this Text text, SKColor color) => text.Color = color;
}
