using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>
/// Marks the board while a card is aimed: where it may be used, what it hits, and what is chosen. Marks are made when
/// first needed and used again.
/// </summary>
public partial class QuibSlotController : Component
{
    private static readonly WorldLocal<QuibSlotController?> mInstance = new();

    [Part] public QuibSlot quibSlotPrefab = null!;
    public SKColor colorGrey = new(0x3A, 0x2A, 0x70, 0x38);

    /// <summary>Slots and owners have colours of every kind, so what may be clicked is told by its light alone.</summary>
    public SKColor colorBlue = new(0xFF, 0xFF, 0xFF, 0x50);
    public SKColor colorBlack = new(0x1C, 0x12, 0x40, 0x98);
    public SKColor colorRed = new(0xFF, 0x2E, 0x40, 0xB8);

    /// <summary>Seconds between neighbouring cells, so that the marks spread.</summary>
    public float DelayTimeBetweenSlotColor = 0.05f;
    [NotCopied] private readonly Dictionary<MapSlotCoordinate, QuibSlot> slotTables = [];

    /// <summary>The marker of the battle that is shown.</summary>
    public static QuibSlotController? instance => mInstance.Value != null ? mInstance.Value : null;

    /// <summary>The marker belongs to the running battle from now on.</summary>
    public void Init()
    {
        SetArrowHide();
        mInstance.Value = this;
    }

    /// <returns>null for a colour that marks don't use.</returns>
    public SKColor? ColorOf(EQuibSlotColor color) => color switch
    {
        EQuibSlotColor.NotShow => SKColors.Transparent,
        EQuibSlotColor.Grey => colorGrey,
        EQuibSlotColor.Blue => colorBlue,
        EQuibSlotColor.Red => colorRed,
        EQuibSlotColor.Black => colorBlack,
        _ => null,
    };

    public void ClearAllSlots()
    {
        foreach (var mark in slotTables.Values)
        {
            mark.SetHit(false);
            mark.SetColorDirect(EQuibSlotColor.NotShow);
            mark.SetSelectMark(false);
        }
    }

    /// <summary>Shows over the marks of a card's reach what it would hit, and nothing else as hit.</summary>
    public void ShowHits(ICollection<MapSlotCoordinate> slots)
    {
        foreach (var (cell, mark) in slotTables) mark.SetHit(slots.Contains(cell));
        foreach (var cell in slots) MarkAt(cell.x, cell.y).SetHit(true);
    }

    /// <summary>One slot is chosen, and no other.</summary>
    public void SetSingleSelectMark(int x, int y)
    {
        ClearSelectMarks();
        MarkAt(x, y).SetSelectMark(true);
    }

    public void ClearSelectMarks()
    {
        foreach (var mark in slotTables.Values) mark.SetSelectMark(false);
    }

    /// <param name="isNew">Makes a missing one.</param>
    public QuibSlot? GetOneSlot(int x, int y, bool isNew) => isNew ? MarkAt(x, y) : slotTables.GetValueOrDefault(new(x, y));

    /// <param name="delaySeq">How many steps later than the first it lights up.</param>
    public QuibSlot SetOneSlot(int x, int y, EQuibSlotColor color, bool isShowSelectMark, int delaySeq)
    {
        var mark = MarkAt(x, y);
        Paint(mark, color, isShowSelectMark, delaySeq);
        return mark;
    }

    /// <summary>The same for a mark that is there already.</summary>
    public void ClearOneSlot(int x, int y, EQuibSlotColor color, bool isShowSelectMark, int delaySeq)
    {
        if (GetOneSlot(x, y, isNew: false) is { } mark) Paint(mark, color, isShowSelectMark, delaySeq);
    }

    protected override void OnCreated() => Init();

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(mInstance.Value, this)) mInstance.Value = null;
    }

    private void Paint(QuibSlot mark, EQuibSlotColor color, bool isSelected, int delaySeq)
    {
        mark.SetColor(color, DelayTimeBetweenSlotColor * delaySeq);
        mark.SetSelectMark(isSelected);
    }

    protected virtual QuibSlot MarkAt(int x, int y)
    {
        if (slotTables.TryGetValue(new(x, y), out var known)) return known;
        var mark = SceneObject.Instantiate(quibSlotPrefab, Transform);
        mark.Object.Active = true;
        mark.SetToZarnGamePosition(x, y);
        mark.SetRotation(EDirection.Middle);
        return slotTables[new(x, y)] = mark;
    }
}
