using System.Numerics;
using Engine;

namespace ZarnGame.Game;

/// <summary>Something on the screen that takes the pointer, unless it is covered.</summary>
/// <param name="Name">The screen and the end of the object's path. The rows of a list share one name.</param>
internal sealed record ExplorerTarget(SceneObject Thing, string Name, Vector2 At, float Area, bool IsDraggable, bool TakesText, bool IsButton)
{
    /// <summary>This looks at the whole screen, so it is asked only for what is about to be used.</summary>
    public bool IsUncovered
    {
        get
        {
            using var scope = Thing.World.Enter();
            return Pointer.HitsAt(At) is [var hit, ..] && IsWithin(hit.Object, Thing);
        }
    }

    /// <summary>A button in one of the colours that ask to be pressed.</summary>
    public bool IsMainAction => IsButton && Thing.GetComponentsInChildren<PieceImage>().Exists(static piece =>
        piece.State != PressState.Off && (piece.Piece.Contains("color=gold") || piece.Piece.Contains("color=green")));

    public static List<ExplorerTarget> FindAll(World world)
    {
        using var scope = world.Enter();
        return [.. world.AllObjects().Select(Of).OfType<ExplorerTarget>()];
    }

    private static ExplorerTarget? Of(SceneObject thing)
    {
        if (thing.Transform is not RectTransform || !thing.Components.Any(IsListening)) return null;
        var at = HeadlessHost.MiddleOf(thing);
        var screen = thing.World.Screen;
        if (at.X < 0 || at.Y < 0 || at.X >= screen.Width || at.Y >= screen.Height) return null;

        var owner = thing.GetComponentInParent<UIBase>() is { } element ? element.GetType().Name : "";
        return new(thing, $"{owner}: {string.Join('/', thing.Path.Split('/').TakeLast(2))}", at, thing.Rect.Width * thing.Rect.Height,
            IsDraggable: thing.Components.Any(static part => part is IDragHandler), TakesText: thing.GetComponent<InputField>() != null,
            IsButton: thing.GetComponent<ButtonAnimationComponent>() != null);
    }

    private static bool IsListening(Component part) => part is { Enabled: true } and (IClickHandler or IPressHandler or IDragHandler);

    private static bool IsWithin(SceneObject? hit, SceneObject thing) => hit != null && (hit == thing || IsWithin(hit.Parent, thing));
}
