/*
 * Builds a tiled child image once at the start, one tile larger than its own rectangle, and slides
 * it each frame. OnStarted works out the drawn size of a tile, imageX and imageY, and OnFrame
 * shifts the child by a share of it. After a whole tile the child jumps back to its start, which
 * the repeating pattern hides.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A background of tiles that moves on for ever.</summary>
[NeedsRect]
public class LoopMovingBG : Component
{
    /// <summary>How much larger than elsewhere the sprite is drawn.</summary>
    private const float Magnified = 1.69f;

    /// <summary>Seconds in which it moves by one tile.</summary>
    public float totalMoveTime = 2;
    public Sprite? movingSprite;
    public bool movePositive_X = true;
    public bool movePositive_Y = true;
    [NotCopied] private float imageX;
    [NotCopied] private float imageY;
    [NotCopied] private float movingTime;
    public SceneObject? waterPrint;
    [NotCopied] private RectTransform? waterPrintRect;

    protected override void OnStarted()
    {
        // With waterPrint set beforehand, waterPrintRect stays null and OnFrame moves nothing.
        if (waterPrint != null || movingSprite == null) return;
        waterPrint = new SceneObject("WaterPrint", Transform, rect: true) { ObjectLayer = Object.ObjectLayer };
        waterPrint.Transform.SetAsFirstSibling();
        var picture = waterPrint.AddComponent<Image>();
        picture.TakesHits = false;
        picture.Sprite = movingSprite;
        picture.Kind = ImageKind.Tiled;
        imageX = movingSprite.Size.X * 100 * Magnified;
        imageY = movingSprite.Size.Y * 100 * Magnified;

        // Larger by one tile, on the side that it comes from.
        waterPrintRect = waterPrint.Rect;
        waterPrintRect.LocalScale = new Vector3(Magnified, Magnified, 1);
        waterPrintRect.AnchorMin = waterPrintRect.AnchorMax = waterPrintRect.Pivot = new Vector2(movePositive_X ? 1 : 0, movePositive_Y ? 1 : 0);
        // LocalScale multiplies the size again, so it is divided out here: a width of 1000 and a
        // tile of 169 give about 692, drawn as 1169.
        waterPrintRect.SizeDelta = (Object.Rect.Size + new Vector2(imageX, imageY)) / Magnified;
        waterPrintRect.AnchoredPosition = Vector2.Zero;
    }

    protected override void OnFrame()
    {
        if (waterPrintRect == null) return;
        movingTime += Clock.FrameTime;
        while (movingTime >= totalMoveTime && totalMoveTime > 0) movingTime -= totalMoveTime;
        // At 0.5 of 2 seconds the share is 0.25, a quarter of a tile; a totalMoveTime of 0 or less
        // keeps it still.
        var share = totalMoveTime > 0 ? movingTime / totalMoveTime : 0;
        waterPrintRect.AnchoredPosition = new Vector2(share * imageX * (movePositive_X ? 1 : -1), share * imageY * (movePositive_Y ? 1 : -1));
    }
}
