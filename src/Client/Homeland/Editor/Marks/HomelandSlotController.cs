using Engine;

namespace ZarnGame.Client;

/// <summary>The editor's grid. Plain cells are drawn together; only a cell that has had a colour of its own gets a mark.</summary>
public class HomelandSlotController : QuibSlotController
{
    public const float HomeDelayTimeBetweenSlotColor = 0.1f;

    [Part] private SceneObject gridLines = null!;
    [Part] private SceneObject boardCells = null!;
    [Part] private Transform GreySlotParent = null!;
    [Part] private Transform NonGreySlotParent = null!;
    [Part] private Transform TransSlotParent = null!;

    [NotCopied] private readonly Dictionary<(int X, int Y), HomelandSlot> slotTables = [];
    [NotCopied] private HashSet<(int X, int Y)> footprint = [];

    public static bool IsInTotalRange(int x, int y) => HomelandGrid.IsInTotalRange(x, y);

    public static bool IsInBattleSlot(int x, int y) => HomelandGrid.IsInBattleSlot(x, y);

    public static bool IsInBattleSlot(float x, float y) => IsInBattleSlot((int)MathF.Floor(x), (int)MathF.Floor(y));

    public override void SetArrowHide() { }

    /// <summary>Shows all cells without any mark.</summary>
    /// <param name="darkensBoard">The cells under the board are black.</param>
    public void ShowGrid(bool darkensBoard)
    {
        ShowFootprint([], EQuibSlotColor.NotShow);
        gridLines.Active = true;
        boardCells.Active = darkensBoard;
    }

    /// <summary>Colours these cells instead of the former footprint.</summary>
    public void ShowFootprint(HashSet<(int X, int Y)> cells, EQuibSlotColor color)
    {
        foreach (var (x, y) in footprint.Except(cells)) SetOneSlot(x, y, EQuibSlotColor.NotShow, isShowSelectMark: false, delaySeq: 0);
        foreach (var (x, y) in cells) SetOneSlot(x, y, color, isShowSelectMark: false, delaySeq: 0);
        footprint = cells;
    }

    public new void ClearAllSlots()
    {
        foreach (var (x, y) in slotTables.Keys) SetOneSlot(x, y, EQuibSlotColor.NotShow, isShowSelectMark: false, delaySeq: 0);
        gridLines.Active = boardCells.Active = false;
    }

    /// <summary>Creates the mark if the cell has none.</summary>
    public HomelandSlot GetOneSlot(int x, int y)
    {
        if (slotTables.TryGetValue((x, y), out var known)) return known;
        var mark = (HomelandSlot)SceneObject.Instantiate(quibSlotPrefab, Transform);
        mark.Object.Active = true;
        mark.Object.SetLayerRecursively_Morvia((int)EditHomelandBattleController.PreviewLayer);
        mark.SetToZarnGamePosition(x, y);
        return slotTables[(x, y)] = mark;
    }

    /// <param name="delaySeq">How many steps later the colour appears.</param>
    public new HomelandSlot SetOneSlot(int x, int y, EQuibSlotColor color, bool isShowSelectMark, int delaySeq)
    {
        var mark = GetOneSlot(x, y);
        mark.Enabled = delaySeq > 0;
        mark.SetColor(color, HomeDelayTimeBetweenSlotColor * delaySeq);
        mark.SetSelectMark(isShowSelectMark);
        var parent = color switch
        {
            EQuibSlotColor.NotShow => TransSlotParent,
            EQuibSlotColor.Grey => GreySlotParent,
            _ => NonGreySlotParent,
        };
        if (mark.Transform.Parent != parent) mark.Transform.SetParent(parent);
        return mark;
    }

    /// <summary>Unlike its base, it doesn't become the marker of the battle's board.</summary>
    protected override void OnCreated() { }

    protected override QuibSlot MarkAt(int x, int y) => GetOneSlot(x, y);
}
