using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// Dragging a card over the deck: where it would be dropped, and the line that shows it.
public partial class NewCardDeckPanel
{
    /// <summary>How close to the list's edge the pointer makes it scroll, and how far it scrolls per frame.</summary>
    private const float AutoScrollDistance = 20;

    [Part] public RectTransform checkIsLeftPanelPlace = null!;
    [Part] public RectTransform checkIsRightPanelPlace = null!;
    [Part] private DraggableCard draggableCardPrefab = null!;
    [Part] private RectTransform line = null!;
    [NotCopied] private DraggableCard? draggedCard;

    private static Camera? Camera => Screens.myCanvas.Camera;

    public bool IsInside(RectTransform area, Vector2 screenPoint) => ScreenPoints.IsInside(area, screenPoint, Camera);

    public Vector3 ToWorld(Vector2 screenPoint) => ScreenPoints.ToWorld(Transform, screenPoint, Camera, out var world) ? world : Transform.Position;

    /// <param name="indexInDeck">Or <see cref="DraggableCard.FromCollection"/>.</param>
    public DraggableCard StartDrag(NewCardController card, int indexInDeck, Action<DraggableCard> onDrop)
    {
        draggedCard = SceneObject.Instantiate(draggableCardPrefab, container!.Transform);
        draggedCard.Object.Active = true;
        draggedCard.Init(card, this, indexInDeck, onDrop);
        return draggedCard;
    }

    /// <summary>Scrolls the deck if the pointer is at its edge, and marks the place where the card would go.</summary>
    /// <returns>The index after which the card would go; -1 for the first place.</returns>
    public int AddNewCardPreview(Vector2 mousePos, int oriCardIndex)
    {
        var pointer = ToWorld(mousePos);
        var viewport = cardColumnScroll.Object.Rect;
        AutoScroll(viewport, viewport.InverseTransformPoint(pointer).Y);
        var after = currentCardObjects.Count(row => HeightOf(row, 0.5f) > pointer.Y) - 1;

        // Next to its own row a card stays where it is.
        line.Object.Active = currentCardObjects.Count > 0 && after != oriCardIndex && after + 1 != oriCardIndex;
        if (line.Object.Active)
        {
            var y = after < 0 ? HeightOf(currentCardObjects[0], 1) : HeightOf(currentCardObjects[after], 0);
            line.Position = line.Position with { Y = Math.Clamp(y, HeightOf(viewport, 0), HeightOf(viewport, 1)) };
        }
        return after;
    }

    public void HideLine() => line.Object.Active = false;

    /// <summary>The world y at a share of a rectangle's height, from 0 at its bottom to 1 at its top.</summary>
    private static float HeightOf(Component part, float share)
    {
        var (min, size) = part.Object.Rect.LocalRect;
        return part.Transform.TransformPoint(new Vector3(0, min.Y + size.Y * share, 0)).Y;
    }

    private void AutoScroll(RectTransform viewport, float pointerY)
    {
        var (min, size) = viewport.LocalRect;
        var hidden = cardColumn.Height - size.Y;
        var direction = pointerY >= min.Y + size.Y - AutoScrollDistance ? 1 : pointerY <= min.Y + AutoScrollDistance ? -1 : 0;
        if (hidden > 0 && direction != 0)
            cardColumnScroll.VerticalPosition = Math.Clamp(cardColumnScroll.VerticalPosition + direction * AutoScrollDistance / hidden, 0, 1);
    }
}
