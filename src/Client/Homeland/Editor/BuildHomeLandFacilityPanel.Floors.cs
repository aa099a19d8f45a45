using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// Painting floors cell by cell, and filling the whole homeland ring by ring.
public partial class BuildHomeLandFacilityPanel
{
    private const float DelayTimeBetweenFloor = 0.06f;

    /// <summary>Pixels between the points of a stroke, so that a fast mouse leaves no gaps.</summary>
    private const float BrushStep = 12;

    /// <summary><c>null</c> unless a floor is being painted.</summary>
    [NotCopied] private HomeLandFacilityExcelEntity? floorBrush;
    [NotCopied] private (int X, int Y)? lastMouseZarnPos;

    /// <summary>A fill is running.</summary>
    [NotCopied] private bool isDelayOn;
    [NotCopied] private ILookup<int, (int X, int Y)> seqDic = null!;
    [NotCopied] private int buildingFloorIndex;
    [NotCopied] private float currentTime;

    public void OnClick_FullfillFloor()
    {
        seqDic = HomelandGrid.Cells.ToLookup(static cell => EditHomelandBattleController.SlotShowSeq(cell.X, cell.Y, StartCell, isShow: true));
        isDelayOn = floorBrush != null;
        buildingFloorIndex = 0;
        currentTime = 0;
    }

    private void StartFloorBuild(HomeLandFacilityExcelEntity floor)
    {
        floorBrush = floor;
        optionBar.InitWithFloorMode(floor);
    }

    private void StepFloorFill()
    {
        if (!isDelayOn) return;
        for (currentTime += Clock.FrameTime; buildingFloorIndex * DelayTimeBetweenFloor <= currentTime; buildingFloorIndex++)
        {
            foreach (var cell in seqDic[buildingFloorIndex]) Paint(cell);
        }
        isDelayOn = seqDic.Contains(buildingFloorIndex);
        if (!isDelayOn) optionBar.HideFloorBlock();
    }

    /// <summary>Each cell that the pointer enters is painted, or wiped if it has just been painted.</summary>
    private void StepFloorBrush(InputState input)
    {
        if (isFirstClickOnUI) return;
        if (input.PointerDown)
        {
            lastMouseZarnPos = null;
            nowMouseState = EBuildMouseState.Draging;
            optionBar.HideFloorBtns();
        }
        if (nowMouseState != EBuildMouseState.Draging) return;

        var steps = 1 + (int)(Vector2.Distance(lastMouseRealPos, nowMouseRealPos) / BrushStep);
        for (var step = 1; step <= steps; step++)
        {
            var cell = controller!.CellAt(Vector2.Lerp(lastMouseRealPos, nowMouseRealPos, (float)step / steps));
            if (cell == lastMouseZarnPos || !HomelandGrid.IsInTotalRange(cell.X, cell.Y)) continue;
            lastMouseZarnPos = cell;
            if (Paint(cell)) continue;
            optionBar.RemoveOneDeco(cell);
            Decorations.DeleteOneFakeFloor(cell);
        }
        if (input.PointerHeld) return;
        nowMouseState = EBuildMouseState.WaitForDown;
        optionBar.ShowFloorBtnsWithPos(nowMouseRealPos);
    }

    private bool Paint((int X, int Y) cell)
    {
        if (!Decorations.CreateOneFakeFloor(floorBrush!, cell)) return false;
        optionBar.InsertOneDeco(floorBrush!, cell);
        return true;
    }
}
