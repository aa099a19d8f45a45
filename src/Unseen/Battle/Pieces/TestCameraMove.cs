using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>For developers: the held pointer drags the view from side to side.</summary>
public class TestCameraMove : Component
{
    public float move_speed = 0.05f;

    /// <summary>The farthest to each side.</summary>
    public float range = 7;
    [NotCopied] private Vector3 startPos;
    [NotCopied] private float move;
    [NotCopied] private float pointerBefore;

    protected override void OnCreated() => startPos = Transform.Position;

    protected override void OnFrame()
    {
        var input = Object.World.Input;
        var moved = input.PointerPosition.X - pointerBefore;
        pointerBefore = input.PointerPosition.X;
        if (!input.PointerHeld || input.PointerDown) return;
        move = Math.Clamp(move + moved * move_speed, -range, range);
        Transform.Position = startPos + Transform.Right * move;
    }
}
