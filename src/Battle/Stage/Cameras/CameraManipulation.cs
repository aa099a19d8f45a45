using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Brings the view near to a place of the board, and back.</summary>
public class CameraManipulation : Component
{
    private const float ResetTime = 1;

    public Curve zoomInCurve = Curve.Parse("0:0 1:1", Ease.SineInOut);
    public Curve moveCurve = Curve.Parse("0:0 1:1", Ease.SineInOut);
    public float zoomInTime = 0.6f;
    public float moveTime = 0.6f;

    /// <summary>The value at which the zoom's curve has arrived.</summary>
    public float zoomInMax = 1;
    public float moveMax = 1;

    [NotCopied] private List<Camera> zoomIn_targetCameras = [];
    [NotCopied] private List<Camera> move_targetCameras = [];
    [NotCopied] private float initOtho;
    [NotCopied] private Vector3 initPos;
    [NotCopied] private bool hasZoomIn;

    public float GetAnimationTime => MathF.Max(zoomInTime, moveTime);

    /// <summary>Remembers the full view that <see cref="ResetCamera"/> returns to, unless the camera is already zoomed in.</summary>
    public void InitCameras(Camera camera)
    {
        if (hasZoomIn) return;
        zoomIn_targetCameras = GetComponent<CameraGroup>()!.OneView;
        move_targetCameras = [camera];
        initOtho = camera.OrthographicSize;
        initPos = camera.Transform.Position;
    }

    /// <param name="targetSize">Half the height that is seen in the end.</param>
    public void StartCameraAnimation(float targetSize, Vector3 centre, float time)
    {
        if (hasZoomIn) return;
        hasZoomIn = true;
        Go(targetSize, centre, time);
    }

    public void ResetCamera()
    {
        hasZoomIn = false;
        Go(initOtho, initPos, ResetTime);
    }

    /// <summary>Pans the view as if the camera stood at this offset from its first place.</summary>
    public void MoveCamera(Vector3 offset)
    {
        foreach (var camera in GetComponent<CameraGroup>()!.OneView) camera.Pan = InViewPlane(offset);
    }

    /// <summary>Announces the greatest offset of <see cref="MoveCamera"/>, so that panning redraws nothing.</summary>
    public void SetMoveRange(Vector3 offset)
    {
        foreach (var camera in GetComponent<CameraGroup>()!.OneView) camera.PanRange = Vector2.Abs(InViewPlane(offset));
    }

    private Vector2 InViewPlane(Vector3 offset) => new(Vector3.Dot(offset, Transform.Right), Vector3.Dot(offset, Transform.Up));

    private void Go(float targetSize, Vector3 centre, float time)
    {
        // One that is still on its way would pull the other way.
        StopAllRoutines();
        StartRoutine(Zoom(targetSize, time));
        StartRoutine(Move(centre));
    }

    private IEnumerator Zoom(float target, float time)
    {
        var from = zoomIn_targetCameras.ConvertAll(static camera => camera.OrthographicSize);
        for (var elapsed = 0f; elapsed <= time; elapsed += Clock.FrameTime)
        {
            var share = zoomInCurve.At(elapsed / time) / zoomInMax;
            for (var i = 0; i < from.Count; i++) zoomIn_targetCameras[i].OrthographicSize = from[i] + share * (target - from[i]);
            yield return null;
        }
        foreach (var camera in zoomIn_targetCameras) camera.OrthographicSize = target;
    }

    /// <summary>The place comes into the middle of the view; the cameras stay as far from the board as they are.</summary>
    private IEnumerator Move(Vector3 centre)
    {
        var from = move_targetCameras.ConvertAll(static camera => camera.Transform.Position);
        var way = move_targetCameras.ConvertAll(camera =>
        {
            var all = centre - camera.Transform.Position;
            return all - Vector3.Dot(all, camera.Transform.Forward) * camera.Transform.Forward;
        });
        for (var elapsed = 0f; elapsed <= moveTime; elapsed += Clock.FrameTime)
        {
            Place(moveCurve.At(elapsed / moveTime) / moveMax);
            yield return null;
        }
        Place(1);

        void Place(float share)
        {
            for (var i = 0; i < from.Count; i++) move_targetCameras[i].Transform.Position = from[i] + share * way[i];
        }
    }
}
