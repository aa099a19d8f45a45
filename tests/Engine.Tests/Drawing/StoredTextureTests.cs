/*
 * Checks which copy of a stored texture is read, and which texture is dropped when memory is
 * short. Store makes textures whose loader draws its picture on demand and notes each reading in
 * the shared list, which the tests then compare.
 */
using Engine;
using SkiaSharp;

public sealed class StoredTextureTests : PictureFixture
{
    private readonly PictureMemory memory = new();
    private readonly List<string> read = [];

    [Theory]
    [InlineData(300, "half")]
    [InlineData(480, "whole")]
    public void ItReadsTheSmallestCopyThatShowsAll(float width, string expected)
    {
        // Six units are a pixel of the screen.
        MakeGraphic<Image>(MakeCanvas().Transform, 0, 0, width, width).Sprite = new Sprite(Store("Ball"));

        Draw();

        Assert.Equal([$"Ball {expected}"], read);
        var quarter = (int)width / 24;
        Assert.Equal((SKColors.Red, SKColors.Blue), (Pixel(160 - quarter, 90), Pixel(160 + quarter, 90)));
    }

    [Fact]
    public void WhatWasNotShownForLongIsGivenUpFirst()
    {
        var (old, shown) = (Store("Old"), Store("Shown"));
        _ = (old.Image, shown.Image);
        for (var i = 0; i < 100; i++)
        {
            _ = shown.Image;
            // At four bytes a pixel, two whole copies take 80,000 and one takes 40,000, so just
            // one fits. Touching Shown before each trim makes Old the one to go.
            memory.Trim(most: 50_000);
        }
        read.Clear();

        _ = (shown.Image, old.Image);

        Assert.Equal(["Old whole"], read);
    }

    private StoredTexture Store(string name) => new(name, 100, 100, isHalf =>
    {
        lock (read) read.Add($"{name} {(isHalf ? "half" : "whole")}");
        var side = isHalf ? 50 : 100;
        using var bitmap = new SKBitmap(side, side);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Red);
            // The clip limits the second Clear to the right half, which leaves the left half red.
            canvas.ClipRect(new SKRect(side / 2, 0, side, side));
            canvas.Clear(SKColors.Blue);
        }
        return SKImage.FromBitmap(bitmap);
    }, memory);
}
