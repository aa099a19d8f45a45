using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// The pointer on the stage: it drags the view, takes up a decoration that it holds, and drags a preview.
public partial class BuildHomeLandFacilityPanel
{
    /// <summary>A preview that is dragged this many pixels near the window's edge scrolls the view.</summary>
    private const float ScreenBoundry = 100;

    /// <summary>Steps of the view offset in a second: from one end to the other in two.</summary>
    private const float ScreenMoveSpeed = 365;

    /// <summary>Steps of the view offset in one unit of the stage.</summary>
    private const float OffsetPerUnit = 16;

    private static readonly Vector2 MostViewOffset = new(365, 160);

    /// <summary>From a view offset's x and y to the camera's x, y and z.</summary>
    private static readonly Vector3 ViewMapping = new Vector3(0.70710677f, 1.5f, 0.70710677f) / OffsetPerUnit;

    [NotCopied] private CameraManipulation camera = null!;
    [NotCopied] private EBuildMouseState nowMouseState;
    [NotCopied] private bool isFirstClickOnUI;
    [NotCopied] private Vector2 mouseDownRealPos, lastMouseRealPos, nowMouseRealPos;

    /// <summary>From the cell under the pointer to the dragged preview's corner.</summary>
    [NotCopied] private Vector2 grip;

    /// <summary>The placed decoration that is pressed.</summary>
    [NotCopied] private BattleDecoration_Base? rememberBase;
    [NotCopied] private float pressTime;

    private enum EBuildMouseState
    {
        None,
        WaitForDown,
        Draging,
    }

    [field: NotCopied]
    public Vector2 ViewOffset { get; private set; }

    private Vector2 PointedCell => controller!.CellAt(nowMouseRealPos) is var (x, y) ? new(x, y) : default;

    private void InitCamera()
    {
        camera = controller!.battleCamera.GetComponent<CameraManipulation>()!;
        camera.InitCameras(controller.battleCamera);
        camera.SetMoveRange(CameraOffsetOf(MostViewOffset));
        ViewOffset = default;
        isFirstClickOnUI = true;
    }

    private void StepPointer()
    {
        var input = Object.World.Input;
        lastMouseRealPos = input.PointerDown ? input.PointerPosition : nowMouseRealPos;
        nowMouseRealPos = input.PointerPosition;
        if (input.PointerDown)
        {
            mouseDownRealPos = nowMouseRealPos;
            isFirstClickOnUI = Pointer.IsOverInterface;
        }

        if (floorBrush != null) StepFloorBrush(input);
        else if (fakeBuilding != null) StepPreview(input);
        else if (!input.PointerHeld)
        {
            ForgetPressBuilding();
            if (nowState == EBuildState.MoveCamera) nowState = EBuildState.None;
        }
        else if (isFirstClickOnUI) return;
        else if (nowState == EBuildState.MoveCamera || HasLeftPressPoint())
        {
            nowState = EBuildState.MoveCamera;
            DragView(lastMouseRealPos - nowMouseRealPos);
        }
        else StepLongPress(input);
    }

    private bool HasLeftPressPoint() => Vector2.Distance(mouseDownRealPos, nowMouseRealPos) >= GameDefinitions.Instance.HOMELAND_MOVE_CAMERA_THRESHOLD;

    private void StepLongPress(InputState input)
    {
        if (input.PointerDown) rememberBase = controller!.DecorationAt(nowMouseRealPos);
        pressTime += Clock.FrameTime;
        if (rememberBase == null || pressTime < GameDefinitions.Instance.HOMELAND_TAKE_EXIST_BUILDING_THRESHOLD) return;

        // The same press can go on to drag it.
        nowMouseState = EBuildMouseState.Draging;
        grip = rememberBase.cornorPos - PointedCell;
        StartDragExistBuilding(rememberBase);
    }

    private void ForgetPressBuilding()
    {
        rememberBase = null;
        pressTime = 0;
    }

    private void StepPreview(InputState input)
    {
        var preview = fakeBuilding!;
        if (input.PointerDown && !isFirstClickOnUI)
        {
            // A press on the preview keeps hold of it there; a press beside it brings its middle to the pointer.
            var isOnPreview = preview.Covers(controller!.battleCamera.ScreenToRay(nowMouseRealPos).Origin);
            var heldCell = isOnPreview ? PointedCell : Vector2.Round(preview.middleZarnPos, MidpointRounding.ToNegativeInfinity);
            nowMouseState = EBuildMouseState.Draging;
            grip = preview.cornorPos - heldCell;
        }
        if (nowMouseState != EBuildMouseState.Draging) return;

        if (!input.PointerHeld) nowMouseState = EBuildMouseState.WaitForDown;
        else if (HasLeftPressPoint()) ScrollAtEdge();
        MovePreview(PointedCell + grip);
    }

    private void ScrollAtEdge()
    {
        var screen = Object.World.Screen;
        var half = new Vector2(screen.Width, screen.Height) / 2;
        var fromMiddle = nowMouseRealPos - half;
        if (MathF.Abs(fromMiddle.X) > half.X - ScreenBoundry || MathF.Abs(fromMiddle.Y) > half.Y - ScreenBoundry)
            MoveView(Vector2.Normalize(fromMiddle) * (ScreenMoveSpeed * Clock.FrameTime));
    }

    /// <summary>Moves the view by as many pixels as the pointer has moved, whatever the window's size.</summary>
    private void DragView(Vector2 pixels)
    {
        var seenBy = controller!.battleCamera;
        var units = pixels * (2 * seenBy.OrthographicSize / seenBy.PixelHeight);
        MoveView(new(units.X * OffsetPerUnit, units.Y / (ViewMapping.Y * seenBy.Transform.Up.Y)));
    }

    private void MoveView(Vector2 step)
    {
        ViewOffset = Vector2.Clamp(ViewOffset + step, -MostViewOffset, MostViewOffset);
        camera.MoveCamera(CameraOffsetOf(ViewOffset));
    }

    private static Vector3 CameraOffsetOf(Vector2 viewOffset) => new Vector3(viewOffset.X, viewOffset.Y, viewOffset.X) * ViewMapping;
}
