using System.Numerics;

namespace Engine;

/// <summary>Positions are pixels from the lower left corner; objects are touched in their middle.</summary>
public sealed partial class HeadlessHost
{
    private const int DragFrames = 12;

    /// <summary>The pixel at a point of the reference screen, 1920 x 1080, counted from the lower left corner, too.</summary>
    public Vector2 At(float x, float y) => new Vector2(x, y) * (World.Screen.Height / Canvas.SizeFor(World.Screen.Aspect).Y);

    /// <summary>Presses and releases, then lets the world answer.</summary>
    public void Click(Vector2 at)
    {
        Press(at);
        Release();
    }

    public void Click(string name) => Click(Find(name));

    public void Click(SceneObject thing) => Click(MiddleOf(thing));

    /// <summary>Clicks on and on in one place, as somebody does who doesn't wait to read what comes up.</summary>
    public void KeepClicking(Vector2 at, int clicks, double seconds = 0.4)
    {
        for (var click = 0; click < clicks; click++)
        {
            Click(at);
            Wait(seconds);
        }
    }

    public void RightClick(Vector2 at)
    {
        World.Input.Move(at);
        World.Input.PressSecondary();
        Step();
        World.Input.ReleaseSecondary();
        Step();
    }

    public void Press(Vector2 at)
    {
        World.Input.Move(at);
        World.Input.Press();
        Step();
    }

    public void Release()
    {
        World.Input.Release();
        Step();
    }

    public void MoveTo(Vector2 to)
    {
        World.Input.Move(to);
        Step();
    }

    public void Hold(Vector2 at, double seconds = 1)
    {
        Press(at);
        Wait(seconds);
        Release();
    }

    public void Hold(string name, double seconds = 1) => Hold(MiddleOf(Find(name)), seconds);

    public void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        for (var i = 1; i <= DragFrames; i++) MoveTo(Vector2.Lerp(from, to, (float)i / DragFrames));
        Release();
    }

    public void Drag(string from, string to) => Drag(MiddleOf(Find(from)), MiddleOf(Find(to)));

    public void TurnWheel(Vector2 at, float turns)
    {
        World.Input.Move(at);
        World.Input.Turn(new Vector2(0, turns));
        Step();
    }

    public void PressKey(Key key)
    {
        World.Input.Press(key);
        Step();
        World.Input.Release(key);
        Step();
    }

    public void PressBack() => PressKey(Key.Escape);

    public void Type(string text)
    {
        World.Input.Type(text);
        Step();
    }

    /// <summary>As when the player turns to another window, or back.</summary>
    public void SetFocus(bool focused)
    {
        World.MakeCurrent();
        if (!focused) World.Input.Lose();
        World.TellFocus(focused);
        Step();
    }

    /// <summary>As when the window is minimised, or shown again.</summary>
    public void SetPause(bool paused)
    {
        World.MakeCurrent();
        if (paused) World.Input.Lose();
        World.TellPause(paused);
        Step();
    }
}
