/*
 * Covers effects laid over or around the interface: outlines, camera pictures with and without
 * blur, darkening, draw order above popups, shakes, touch marks and a moving background.
 * MakeCamera supplies the cameras for the screenshot tests, which run through the single
 * ScreenShotManager and check their results without stepping the host. The other tests put
 * components on fresh scene objects and let the host's time pass before they look at them.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

public sealed class ScreenEffectTests : InterfaceFixture
{
    /// <summary>
    /// The scale is the smaller of the aspect and 16:9 divided by the larger: (4/3) / (16/9) = 0.75
    /// for a narrower screen, (16/9) / 2 = 0.8889 for a wider one.
    /// </summary>
    [Theory]
    [InlineData(16 / 9f, 1)]
    [InlineData(4 / 3f, 0.75f)]
    [InlineData(2f, 0.8888889f)]
    public void OutlinesFollowTheShapeOfTheScreen(float aspect, float scale) => Assert.Equal(scale, TestUIOutline.ScaleFor(aspect), 5);

    [Fact]
    public void EachCameraGivesTheMaskItsPictureWithinTheCall()
    {
        var blurs = Enumerable.Range(0, 3).Select(_ => MakeCamera()).ToArray();
        var (ends, given) = (0, new List<int>());

        // The end callback runs once for the whole set of cameras, and the mask holds their
        // textures in the order of the indices.
        ScreenShotManager.Instance.TakeScreenShot(blurs, [0, 1, 2], () => ends++);
        Assert.Equal(1, ends);
        Assert.Equal(blurs.Select(blur => (Texture?)blur.screenShotTex), Mask.screenShotObjects.Take(3).Select(image => image.Texture));
        Assert.Equal((1280, 720), (blurs[0].screenShotTex!.Width, blurs[0].screenShotTex!.Height));

        // Here the indices are the caller's own numbers. They are handed back with each picture,
        // so they need not start at 0.
        ScreenShotManager.Instance.TakeScreenShotGeneneral(blurs, [5, 6, 7], useBlur: false, (_, index) => given.Add(index), () => ends++);
        Assert.Equal([5, 6, 7], given);
        Assert.Equal(2, ends);
        Assert.Equal(CameraClear.Color, blurs[0].CurrentCamera!.Clear);
    }

    [Fact]
    public void BlurringSpreadsWhatTheCameraSees()
    {
        var blur = MakeCamera();
        var box = new SceneObject("Box").AddComponent<SpriteRenderer>();
        using var white = new SKBitmap(100, 100);
        white.Erase(SKColors.White);
        box.Sprite = new Sprite(new Texture(SKImage.FromBitmap(white)));

        Assert.Equal(0, AlphaBeside(useBlur: false));
        Assert.InRange(AlphaBeside(useBlur: true), 10, 245);

        int AlphaBeside(bool useBlur)
        {
            // No callbacks are given, so the picture is fetched from the camera's own texture
            // after the call.
            ScreenShotManager.Instance.TakeScreenShotGeneneral([blur], [0], useBlur, null, null);
            using var pixels = SKBitmap.FromImage(blur.screenShotTex!.Copy().Image);
            // The box is 72 pixels wide; this is a little to its left.
            return pixels.GetPixel(640 - 36 - 6, 360).Alpha;
        }
    }

    [Fact]
    public void DarkenedPicturesGetTheirOwnColoursBack()
    {
        var parent = new SceneObject("Parent", Manager.Transform, rect: true);
        var darkening = parent.AddComponent<AllImageColorGrey>();
        // The picture is inactive, yet it has to be darkened with the rest.
        var picture = new SceneObject("Picture", parent.Transform, rect: true) { Active = false }.AddComponent<Image>();
        picture.Color = new SKColor(200, 100, 50, 128);

        darkening.SetAllImageColorGrey(true);
        // The second call must change nothing: 200, 100, 50 is halved once to 100, 50, 25, and
        // alpha stays 128. Halving again would also lose the colours to go back to.
        darkening.SetAllImageColorGrey(true);
        // This image arrives after the darkening, so no earlier colour is known for it and
        // switching back must leave it white.
        var later = new SceneObject("Later", parent.Transform, rect: true).AddComponent<Image>();
        Assert.Equal(new SKColor(100, 50, 25, 128), picture.Color);
        darkening.SwitchAllImageColorGrey();
        Assert.Equal((new SKColor(200, 100, 50, 128), SKColors.White), (picture.Color, later.Color));
    }

    [Fact]
    public void WhatBelongsToAPopupStaysRightAboveIt()
    {
        var popup = Manager.PopupDirectly<PopupA>()!;
        var glow = new SceneObject("Glow", popup.container!.Transform, rect: true);
        glow.AddComponent<ParticleSystem>();
        glow.AddComponent(new SetParticalOrderByOffset { offset = 2 });
        var inner = new SceneObject("Inner", popup.container.Transform, rect: true).AddComponent<Canvas>();
        inner.Object.AddComponent<SetCanvasOrderByOffset>();
        var legendary = new SceneObject("Legendary", popup.container.Transform, rect: true);
        legendary.AddComponent(
            new CloseLegendaryEffectWhenNotAtTop { legendaryAnimator = new SceneObject("Shine", legendary.Transform, rect: true).AddComponent<Animator>() });
        Settle();
        // Both orders are counted from the popup's own: the particles add their offset of 2, and
        // the canvas, given no offset, adds 1.
        Assert.Equal((popup.getNowCanvasOrder() + 2, popup.getNowCanvasOrder() + 1), (glow.GetComponent<ParticleSystem>()!.Order, inner.Order));
        Assert.True(Host.IsShown("Shine"));

        // The shine depends on its popup being topmost, so it goes when another opens above and
        // returns when that one closes.
        Manager.PopupDirectly<PopupB>();
        Settle();
        Assert.False(Host.IsShown("Shine"));
        Manager.ClosePopupDirectly<PopupB>();
        Settle();
        Host.Step();
        Assert.True(Host.IsShown("Shine"));
    }

    [Fact]
    public void AShakeFadesAndEndsAtRest()
    {
        var shaken = new SceneObject("Shaken", Manager.Transform, rect: true);
        shaken.Transform.Position = new Vector3(5, 5, 0);
        var shaking = shaken.AddComponent(new UIShakingEffect { targetTrans = shaken.Transform, SoundFileName = "" }) as UIShakingEffect;
        Host.Step();
        shaking!.StartShaking(1);
        Host.Wait(.9);
        // After 0.9 of 1 second the shake is weak but not over, so the distance is small and above
        // zero. At 1.1 seconds the position must equal the start exactly.
        Assert.InRange(Vector3.Distance(shaken.Transform.Position, new Vector3(5, 5, 0)), 0.0001f, 1.2f);
        Host.Wait(.2);
        Assert.Equal(new Vector3(5, 5, 0), shaken.Transform.Position);

        var shaker = shaken.AddComponent(new UIShaker { amplitude = 30, time = 0.5f }) as UIShaker;
        shaker!.Shake();
        Host.Wait(.1);
        Assert.NotEqual(0, shaken.Transform.LocalEulerAngles.Z);
        // The second shake begins while the thing is tilted. It must still end at angle 0, not at
        // the tilt it started from.
        shaker.Shake();
        Settle();
        Assert.Equal(0, shaken.Transform.LocalEulerAngles.Z, 2);
    }

    [Fact]
    public void OnlyTheBeginOfATouchLeavesAMark()
    {
        var touches = StaticDataGetter.Templates.Instantiate(nameof(ClickEffectManager), Manager.Transform)!.GetComponent<ObjectPool>()!;
        Host.Step();
        Host.Press(new Vector2(960, 540));
        Host.MoveTo(new Vector2(1000, 540));
        // The move and the further frames belong to the same touch, so the count stays at 1. Two
        // seconds after release the mark is back in the pool.
        Host.Step(5);
        Assert.Equal(1, touches.ActiveObjectCount);
        Host.Release();
        Host.Wait(2);
        Assert.Equal(0, touches.ActiveObjectCount);
    }

    [Fact]
    public void ATouchIsAnsweredInFrontOfPopupsAndBars()
    {
        StaticDataGetter.Templates.Instantiate(nameof(ClickEffectManager), Manager.Transform);
        Manager.PopupDirectly<OneButtonPopUpPanel>();
        Manager.ShowBar<TransparentBar>();
        Settle();
        // The picture is taken once everything has settled, so a difference after the press comes
        // from the mark, which must be drawn over both popup and bar.
        var before = Host.Picture();
        Host.Press(new Vector2(960, 540));
        Host.Step(5);
        Assert.NotEqual(before, Host.Picture());
    }

    [Fact]
    public void ATiledBackgroundMovesByOneTileAndStartsAnew()
    {
        using var tile = new SKBitmap(100, 50);
        var place = new SceneObject("Place", Manager.Transform, rect: true);
        place.Rect.SizeDelta = new Vector2(400, 300);
        place.AddComponent(new LoopMovingBG { movingSprite = new Sprite(new Texture(SKImage.FromBitmap(tile))), movePositive_Y = false });
        Host.Step();
        var print = Host.Find("WaterPrint").Rect;
        Host.Wait(1);
        // The motion goes right and down in the tile's 2:1 shape, 84.5 against 42.25 in the first
        // second. At that pace it would stand near 173 after 2.05 seconds; a value of at most 10
        // shows that it began anew at about 169.
        Assert.Equal(84.5f, print.AnchoredPosition.X, 3f);
        Assert.Equal(-42.25f, print.AnchoredPosition.Y, 2f);
        Host.Wait(1.05);
        Assert.InRange(print.AnchoredPosition.X, 0, 10);
    }

    private static BlurEffect MakeCamera()
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Layers = 1;
        // The camera stands at -10, so things made at the origin lie before it.
        return (BlurEffect)camera.Object.AddComponent(new BlurEffect { CurrentCamera = camera });
    }
}
