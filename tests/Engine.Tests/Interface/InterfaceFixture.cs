using System.Numerics;
using Engine;

/// <summary>A screen of 1920 by 1080 with a canvas on it, and a pointer. Places count from the middle of the screen.</summary>
public abstract class InterfaceFixture : WorldFixture
{
    protected InterfaceFixture() => Canvas = MakeCanvas("canvas");

    protected Canvas Canvas { get; }

    protected static Canvas MakeCanvas(string name) => new SceneObject(name, rect: true).AddComponent<Canvas>();

    /// <summary>An object with an image that takes hits.</summary>
    protected static SceneObject Make(string name, Transform parent, float x, float y, float width, float height)
    {
        var thing = new SceneObject(name, parent, rect: true);
        thing.Rect.AnchoredPosition = new Vector2(x, y);
        thing.Rect.SizeDelta = new Vector2(width, height);
        thing.AddComponent<Image>();
        return thing;
    }

    protected T Make<T>(string name, float x, float y, float width, float height) where T : Component, new() =>
        Make(name, Canvas.Transform, x, y, width, height).AddComponent<T>();

    /// <summary>Moves the pointer and lets a frame pass.</summary>
    protected void Move(float x, float y)
    {
        World.Input.Move(new Vector2(960 + x, 540 + y));
        Step();
    }

    protected void Press(float x, float y)
    {
        World.Input.Move(new Vector2(960 + x, 540 + y));
        World.Input.Press();
        Step();
    }

    protected void Release()
    {
        World.Input.Release();
        Step();
    }

    protected void Click(float x, float y)
    {
        Press(x, y);
        Release();
    }

    protected List<string> TakeCalls()
    {
        var calls = Calls.ToList();
        Calls.Clear();
        return calls;
    }
}
