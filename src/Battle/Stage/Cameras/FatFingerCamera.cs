using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// Helps to drop a card on the right slot: the first drag brings the board nearer, and the view then follows a
/// pointer that comes near the screen's edge.
/// </summary>
public class FatFingerCamera : Component
{
    private const int ZoomSteps = 10;
    private const float ZoomShare = 0.3f;

    /// <summary>How broad the border is in which the view moves, as a share of the interface's width and height.</summary>
    public Vector2 viewThresholdRatio = new(0.15f, 0.2f);
    public Vector2 speed = new(0.05f, 0.05f);

    /// <summary>The least and the most of one step.</summary>
    public Vector2 minmaxOffset = new(-1.3f, 1.3f);

    /// <summary>The board's width and depth divided by these is how far the view may go.</summary>
    public Vector2 xyRatio = new(3.5f, 3.5f);

    [NotCopied] private Transform tf = null!;
    [NotCopied] private Camera cam = null!;
    [NotCopied] private Vector3 originPos;
    [NotCopied] private bool firstTime = true;
    [NotCopied] private bool fatFingerEnable;
    [NotCopied] private float oriOrthoSize;
    [NotCopied] private float disX, disZ;

    /// <summary>Least x and y, greatest x and y, in pixels from the lower left.</summary>
    [NotCopied] private Vector4 UIedgeInScreenPos;
    [NotCopied] private Vector4 InnerEdgeInScreenPos;
    [NotCopied] private Routine? nowCoroutine;

    /// <summary>The board is near, and the view follows the pointer.</summary>
    public bool isFatFingerWorking => fatFingerEnable && !firstTime;

    public bool isFatFingerEnable => fatFingerEnable;

    protected override void OnCreated()
    {
        tf = Transform;
        cam = GetComponent<Camera>()!;
    }

    public void SetFatFingerMode() => fatFingerEnable = true;

    public void UnSetFatFingerMode() => fatFingerEnable = false;

    /// <summary>Once for each battle, when its cameras stand.</summary>
    public void CalculateBoundary(FullMapData board)
    {
        fatFingerEnable = ClientDataController.Instance.clientLocalData.useFatFinger;
        disX = board.xSize * BoardSpace.CellSize / xyRatio.X;
        disZ = board.ySize * BoardSpace.CellSize / xyRatio.Y;
        CalculateUIBoundary();
    }

    /// <summary>Where the interface lies on the screen, and the part of it in which the view stands still.</summary>
    public void CalculateUIBoundary()
    {
        var screen = Object.World.Screen;
        var shown = Canvas.SizeFor(screen.Aspect);
        var size = Canvas.ReferenceSize * (screen.Width / shown.X);
        var middle = Middle(screen);
        var (least, greatest) = (middle - size / 2, middle + size / 2);
        UIedgeInScreenPos = new(least, greatest.X, greatest.Y);
        var border = size * viewThresholdRatio;
        InnerEdgeInScreenPos = new(least + border, greatest.X - border.X, greatest.Y - border.Y);
    }

    /// <summary>A card is held over the board. The first time, the board comes nearer.</summary>
    public void CheckAndSetCameraFirstTime()
    {
        if (!fatFingerEnable || !firstTime) return;
        // The window may have another size since the last time.
        CalculateUIBoundary();
        originPos = tf.Position;
        if (cam.Orthographic)
        {
            oriOrthoSize = cam.OrthographicSize;
            nowCoroutine = StartRoutine(SetOrthoSize());
        }
        firstTime = false;
    }

    /// <summary>The whole board again.</summary>
    public void ResetCamera()
    {
        if (firstTime) return;
        nowCoroutine?.Stop();
        nowCoroutine = null;
        firstTime = true;
        tf.Position = originPos;
        if (cam.Orthographic) ShowSize(oriOrthoSize);
    }

    public bool InUIRect(Vector2 screenPoint) => IsIn(UIedgeInScreenPos, screenPoint);

    public bool ExceedInnerRect(Vector2 screenPoint) => !IsIn(InnerEdgeInScreenPos, screenPoint);

    public Vector3 ViewportVector(Vector2 screenPoint)
    {
        var from = (screenPoint - Middle(Object.World.Screen)) / new Vector2(UIedgeInScreenPos.Z - UIedgeInScreenPos.X,
            UIedgeInScreenPos.W - UIedgeInScreenPos.Y);
        return new(from + new Vector2(0.5f), 0);
    }

    public void CheckAndMove(Vector3 origin, Vector3 offset, Vector2 speed)
    {
        var to = tf.Position + new Vector3(Step(speed.X * offset.X), 0, Step(speed.Y * offset.Z));
        tf.Position = new(Math.Clamp(to.X, origin.X - disX, origin.X + disX), to.Y, Math.Clamp(to.Z, origin.Z - disZ, origin.Z + disZ));

        float Step(float wanted) => Math.Clamp(wanted, minmaxOffset.X, minmaxOffset.Y);
    }

    public bool CheckCanMove(Vector3 position) => MathF.Abs(position.X - originPos.X) <= disX && MathF.Abs(position.Z - originPos.Z) <= disZ;

    protected override void OnFixedStep()
    {
        if (!isFatFingerWorking) return;
        var pointer = Object.World.Input.PointerPosition;
        if (!InUIRect(pointer) || !ExceedInnerRect(pointer)) return;
        CheckAndMove(originPos, cam.ViewportToWorld(ViewportVector(pointer)) - tf.Position, speed);
    }

    private IEnumerator SetOrthoSize()
    {
        for (var step = 1; step <= ZoomSteps; step++)
        {
            ShowSize(oriOrthoSize * (1 - ZoomShare * step / ZoomSteps));
            yield return Wait.FixedStep;
        }
    }

    private void ShowSize(float size)
    {
        foreach (var camera in GetComponent<CameraGroup>()!.OneView) camera.OrthographicSize = size;
    }

    private static bool IsIn(Vector4 edges, Vector2 point) => point.X >= edges.X && point.Y >= edges.Y && point.X <= edges.Z && point.Y <= edges.W;

    private static Vector2 Middle(ScreenSize screen) => new(screen.Width / 2, screen.Height / 2);
}
