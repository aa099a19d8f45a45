using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// A scroll view's content that shows a long list with a few recycled rows. Indexes are unbounded, so the code that fills the rows decides what lies
/// beyond the data.
/// </summary>
[NeedsRect]
public class InfiniteScroll : Component
{
    [Part] public RectTransform itemPrototype = null!;
    public int instantateItemCount = 9;
    public Direction direction = Direction.Vertical;

    /// <summary>A row has moved and shows another number now.</summary>
    public ControlEvent<OnItemPositionChange> onUpdateItem = new();

    /// <summary>In the order in which they are seen.</summary>
    [NotCopied] public readonly LinkedList<RectTransform> itemList = new();
    [NotCopied] protected float diffPreFramePosition;
    [NotCopied] protected int currentItemNo;
    [NotCopied] private float _itemScale = -1;

    public enum Direction
    {
        Vertical,
        Horizontal,
    }

    public RectTransform rectTransform => Object.Rect;

    /// <summary>Falls while the list scrolls forwards, on either axis.</summary>
    private float anchoredPosition => direction == Direction.Vertical ? -rectTransform.AnchoredPosition.Y : rectTransform.AnchoredPosition.X;

    /// <summary>The length of one row along the list.</summary>
    public float itemScale
    {
        get
        {
            if (_itemScale < 0 && itemPrototype != null) _itemScale = direction == Direction.Vertical ? itemPrototype.SizeDelta.Y : itemPrototype.SizeDelta.X;
            return _itemScale;
        }
    }

    public void CreateMap()
    {
        var setups = Object.GetComponents<IInfiniteScrollSetup>();
        if (GetComponentInParent<ScrollView>(includeInactive: true) is { } view)
        {
            view.Horizontal = direction == Direction.Horizontal;
            view.Vertical = direction == Direction.Vertical;
            view.Content = rectTransform;
        }
        itemPrototype.Object.Active = false;
        for (var i = 0; i < instantateItemCount; i++)
        {
            var item = SceneObject.Instantiate(itemPrototype.Object, Transform).Rect;
            item.Object.Name = $"{i}";
            Place(item, i);
            itemList.AddLast(item);
            item.Object.Active = true;
            foreach (var setup in setups) setup.OnUpdateItem(i, item.Object);
        }
        foreach (var setup in setups) setup.OnPostSetupItems();
    }

    public void RemoveMap()
    {
        foreach (var item in itemList) Destroy(item.Object);
        itemList.Clear();
        diffPreFramePosition = 0;
        currentItemNo = 0;
    }

    protected override void OnFrame()
    {
        if (itemList.First is null || itemScale <= 0) return;
        SkipUnseen();
        while (anchoredPosition - diffPreFramePosition < -2 * itemScale)
        {
            diffPreFramePosition -= itemScale;
            var item = itemList.First!.Value;
            itemList.RemoveFirst();
            itemList.AddLast(item);
            Show(item, currentItemNo + instantateItemCount);
            currentItemNo++;
        }
        while (anchoredPosition - diffPreFramePosition > 0)
        {
            diffPreFramePosition += itemScale;
            var item = itemList.Last!.Value;
            itemList.RemoveLast();
            itemList.AddFirst(item);
            currentItemNo--;
            Show(item, currentItemNo);
        }
    }

    /// <summary>After a jump over many rows each is filled once, and not once for every number on the way.</summary>
    private void SkipUnseen()
    {
        var way = anchoredPosition - diffPreFramePosition;
        var rows = (int)(way < 0 ? MathF.Ceiling((-way / itemScale) - 2) : MathF.Ceiling(way / itemScale)) - instantateItemCount;
        if (rows <= 0) return;
        if (way > 0) rows = -rows;
        diffPreFramePosition -= rows * itemScale;
        currentItemNo += rows;
    }

    private void Show(RectTransform item, int number)
    {
        Place(item, number);
        onUpdateItem.Invoke(new OnItemPositionChange(number, item.Object));
    }

    private void Place(RectTransform item, int number) =>
        item.AnchoredPosition = direction == Direction.Vertical ? new Vector2(0, -itemScale * number) : new Vector2(itemScale * number, 0);
}

/// <summary>A row and the number that it shows from now on.</summary>
public readonly record struct OnItemPositionChange(int itemCount, SceneObject obj);
