using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A camera as battles have it, and sprites that stand before it.</summary>
public sealed class BoardStage
{
    private readonly SceneObject root = new("Stage");
    private readonly Transform camera;
    private readonly Vector3 middle;
    private readonly float size;

    /// <param name="size">Half of the height that the camera sees.</param>
    public BoardStage(Vector3 middle, float size)
    {
        this.middle = middle;
        this.size = size;
        var eye = new SceneObject("Camera", root.Transform) { Tag = Camera.MainTag };
        camera = eye.Transform;
        camera.LocalEulerAngles = new(36, 315, 0);
        camera.Position = middle - camera.Forward * 200;
        var view = eye.AddComponent<Camera>();
        view.OrthographicSize = size;
        view.Background = new(0xFF8C8BF2);
    }

    public void Remove() => EngineObject.Destroy(root);

    /// <summary>Stands a sprite on a place of the board, facing the camera.</summary>
    /// <param name="order">Of equal ones the farther is drawn first.</param>
    public SpriteRenderer Put(string sprite, Vector3 place, int order = 0)
    {
        var renderer = Stand(sprite[(sprite.LastIndexOf('/') + 1)..], place).AddComponent<SpriteRenderer>();
        renderer.Sprite = GameSprites.Get(sprite);
        renderer.Order = order;
        return renderer;
    }

    /// <summary>The place that is seen at a point of a screen of 1920 x 1080.</summary>
    /// <param name="away">Farther from the camera than the board's middle, or nearer when negative.</param>
    public Vector3 PlaceAt(float x, float y, float away = 0)
    {
        var unit = size * 2 / 1080;
        return middle + camera.Right * ((x - 960) * unit) + camera.Up * ((540 - y) * unit) + camera.Forward * away;
    }

    /// <summary>Puts a drawing of the board in its place, made once.</summary>
    /// <param name="draw">Draws with <see cref="BoardSpace"/>'s points.</param>
    /// <param name="middle">The picture's middle on the board.</param>
    /// <param name="room">The picture's size.</param>
    public void PutDrawing(Action<SKCanvas> draw, Vector3 middle, SKSize room, int order)
    {
        const float Detail = 2;
        var picture = PictureFile.Draw((int)(room.Width * Detail), (int)(room.Height * Detail), canvas =>
        {
            canvas.Scale(Detail);
            canvas.Translate(room.Width / 2 - BoardSpace.At(middle).X, room.Height / 2 - BoardSpace.At(middle).Y);
            draw(canvas);
        });
        var renderer = Stand("Drawing", middle).AddComponent<SpriteRenderer>();
        renderer.Sprite = new Sprite(new Texture(picture, "drawing")) { PixelsPerUnit = BoardSpace.UnitLength * Detail };
        renderer.Order = order;
    }

    public SceneObject Stand(string name, Vector3 place)
    {
        var thing = new SceneObject(name, root.Transform);
        thing.Transform.Rotation = camera.Rotation;
        thing.Transform.Position = place;
        return thing;
    }
}
