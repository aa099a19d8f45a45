/*
 * Runs a drag from press to release, frame by frame. Take picks the topmost draggable thing and
 * remembers its place and scale, Drag moves it and tells cells when it comes and goes, and Drop
 * puts it back and notifies what lies beneath. A drop never leaves the thing at its new place; any
 * effect is up to the receiver of the message. objectToDrag is null while nothing is dragged.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>On a camera: lets objects of the interface be dragged over the cells that the camera sees, and dropped there.</summary>
public class DragHandler : Component
{
    public const string DRAGGABLE_TAG = "UIDraggable";
    public const string RAYCAST_POINT = "RaycastPoint";
    private const float RayLength = 200;

    /// <summary>In pixels; nearer to where it lay, a thing is over no cell.</summary>
    public float thresholdDistance;
    [NotCopied] private Transform? objectToDrag;
    [NotCopied] private Vector3 originalScale;
    [NotCopied] private Vector3 originalPosition;
    [NotCopied] private SceneObject? objectUnder;
    [NotCopied] private SceneObject? objectOld;

    /// <summary>
    /// Only the topmost hit counts, so anything without the tag that lies over a draggable thing
    /// blocks it.
    /// </summary>
    public Transform? GetDraggableObjectUnderMouse() =>
        GetUIObjectUnderMouse() is { Tag: DRAGGABLE_TAG } thing ? thing.Transform : null;

    public SceneObject? GetUIObjectUnderMouse() =>
        Pointer.HitsAt(Object.World.Input.PointerPosition) is [var first, ..] ? first.Object : null;

    /// <summary>What stands under a point of the screen.</summary>
    public SceneObject? GetObjectUnder(Vector3 point) =>
        Rays.Nearest(ScreenPoints.ToRay(new Vector2(point.X, point.Y), GetComponent<Camera>()), length: RayLength) is { } hit ? hit.Object : null;

    protected override void OnFrame()
    {
        var input = Object.World.Input;
        if (input.PointerDown) Take();
        if (objectToDrag == null) return;
        // Drag runs before Drop, so that a release acts on what lies under the pointer's latest
        // position.
        Drag(objectToDrag, input.PointerPosition);
        if (input.PointerUp) Drop(objectToDrag);
    }

    private static Camera? CameraOf(Transform thing) => thing.GetComponentInParent<Canvas>() is { } canvas ? canvas.Camera : null;

    private void Take()
    {
        objectToDrag = GetDraggableObjectUnderMouse();
        if (objectToDrag == null) return;
        // As the last sibling it is drawn over the others of its parent.
        objectToDrag.SetAsLastSibling();
        originalPosition = objectToDrag.Position;
        originalScale = objectToDrag.LocalScale;
    }

    private void Drag(Transform thing, Vector2 pointer)
    {
        var camera = CameraOf(thing);
        if (ScreenPoints.ToWorld(thing, pointer, camera, out var place)) thing.Position = place;
        // Both places are compared on the screen, so the threshold does not depend on the canvas's
        // scale.
        var way = Vector2.Distance(ScreenPoints.FromWorld(thing.Position, camera), ScreenPoints.FromWorld(originalPosition, camera));
        if (way <= thresholdDistance) return;

        thing.LocalScale = new Vector3(0.5f);
        // The ray starts at the child named RaycastPoint if there is one, else at the thing's own
        // position.
        var tip = thing.Object.Find(RAYCAST_POINT) is { } marked ? marked.Transform.Position : thing.Position;
        objectUnder = GetObjectUnder(new Vector3(ScreenPoints.FromWorld(tip, camera), 0));
        // objectOld changes only when another cell is entered. Over empty ground the old cell is
        // thus told to exit in each frame, and SingleGrid ignores the repeats.
        if (objectUnder != objectOld && CellOf(objectOld) is { } left) left.OnTouchExit();
        if (CellOf(objectUnder) is not { } entered) return;
        entered.OnTouchEnter();
        objectOld = objectUnder;
    }

    private void Drop(Transform thing)
    {
        thing.Position = originalPosition;
        thing.LocalScale = originalScale;
        // What lies there need not be a cell, so the call goes by name; nameof keeps that name in
        // step with SingleGrid.
        if (objectUnder != null) objectUnder.SendMessage(nameof(SingleGrid.OnTouchRelease));
        objectUnder = null;
        objectToDrag = null;
    }

    private static SingleGrid? CellOf(SceneObject? thing) => thing == null ? null : thing.GetComponent<SingleGrid>();
}
