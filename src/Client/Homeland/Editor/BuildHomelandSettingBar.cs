/*
 * Runs the controls shown while something is placed in the homeland editor, in one of two modes.
 * In normal mode Init copies one record, ChangePos and OnClick_Rotate keep its corner and facing
 * up to date, and OK or Stock hands it to the panel. In floor mode InsertOneDeco and RemoveOneDeco
 * keep a list of tiles, which OnClick_OKFloor hands over together. Init or InitWithFloorMode has
 * to run first, because they fill or reset this data and switch the groups of buttons.
 */
using System.Numerics;
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>The buttons beside what is being placed. It holds the records that a confirmation hands to the panel.</summary>
[NeedsRect]
public class BuildHomelandSettingBar : Component
{
    public bool isBuildAnimOn = true;

    [Part] public SceneObject container = null!;
    [Part] public ButtonAnimationComponent btn_OK = null!;
    [Part] private RectTransform normalModeOB = null!;
    [Part] private Animator anim = null!;
    [Part] private Text txtItemName = null!;
    [Part] private Text txtCount = null!;
    [Part] private SceneObject floorModeOB = null!;
    [Part] private RectTransform floorBtns = null!;
    [Part] private SceneObject floorFullfillDesc = null!;

    /// <summary>Swallows input during a fill.</summary>
    [Part] private SceneObject floorFullBlock = null!;
    [Part] private RectTransform rightbotFloorPin = null!;
    [Part] private Image imgFloor = null!;

    /// <summary>The painted tiles.</summary>
    [NotCopied] private readonly List<PlayerUsingDecoDBEntity> multiFakeData = [];
    [NotCopied] private PlayerUsingDecoDBEntity fakeData = new();
    /// <summary>
    /// Read from the panel once in Init and not updated afterwards, so SetIsComfirAble judges by
    /// the stock at that moment.
    /// </summary>
    [NotCopied] private int remainCount;

    private BuildHomeLandFacilityPanel panel => GetComponentInParent<BuildHomeLandFacilityPanel>()!;

    /// <summary>For a new decoration.</summary>
    public void Init(BattleDecoration_Base preview) =>
        Init(new PlayerUsingDecoDBEntity { decoID = preview.excel.DecoID, playerUsingDecoKey = preview.buildingIndex, layerIndex = preview.layerIndex });

    /// <summary>For a placed one. It works on a copy, because the layout shares the record.</summary>
    public void Init(PlayerUsingDecoDBEntity placed)
    {
        fakeData = placed.Clone();
        remainCount = panel.StockOf(placed.excel!);
        txtItemName.Content = placed.excel!.itemName;
        txtCount.Content = $"{TextOf("Remain")} {remainCount}";
        ShowMode(isFloor: false);
    }

    public void ShowWithPos(BattleDecoration_Base preview)
    {
        ChangePos(preview);
        if (isBuildAnimOn) anim.SetTrigger("FadeIn");
    }

    /// <summary>Moves the bar under the preview, and the record to the preview's corner.</summary>
    public void ChangePos(BattleDecoration_Base preview)
    {
        var size = preview.GetBuildingScale();
        // Half of the average side: 3 by 3 gives 6 / 4 = 1.5, so the bar aims at the preview's
        // position shifted by (1.5, -1.5) cells.
        var toNearEdge = (size.X + size.Y) / 4;
        var below = preview.movableTransform.Position + BattleDisplayUtilities.getPositionByHomeSlot(toNearEdge, -toNearEdge);
        MoveTo(normalModeOB, ScreenPoints.FromWorld(below, ClientBattleControllerBase.Instance!.battleCamera));
        // OK and Stock send the corner written last, so a move of the preview that skips this
        // method would be confirmed at the old cell.
        fakeData.cornerPointZarnCordX = (int)preview.cornorPos.X;
        fakeData.cornerPointZarnCordY = (int)preview.cornorPos.Y;
    }

    /// <summary>
    /// A remaining count of 0 still allows confirming; only a negative one greys the button when
    /// canBuild is true.
    /// </summary>
    public void SetIsComfirAble(bool canBuild) => btn_OK.SetInteractableAndGrey(canBuild && remainCount >= 0);

    public void OnClick_OK() => panel.OnClick_ConfirmOneBuilding([fakeData]);

    public void OnClick_Cancel() => panel.OnClick_CancelOneBuilding();

    public void OnClick_Stock() => panel.OnClick_Stock([fakeData]);

    /// <summary>
    /// Turns front, left, back, right and then front again; the last arm also catches any other
    /// value. The record is changed before the panel gets the new facing, so a later OK sends what
    /// is shown.
    /// </summary>
    public void OnClick_Rotate() => panel.OnClick_Rotate(fakeData.faceDir = fakeData.faceDir switch
    {
        EDecoFaceDir.FaceFront => EDecoFaceDir.FaceLeft,
        EDecoFaceDir.FaceLeft => EDecoFaceDir.FaceBack,
        EDecoFaceDir.FaceBack => EDecoFaceDir.FaceRight,
        _ => EDecoFaceDir.FaceFront,
    });

    public void OnClick_Close() => container.Active = false;

    /// <summary>
    /// The flag is flipped first and its new value then enables or disables the animator.
    /// ShowWithPos reads the same flag, so no fade is triggered while the animator is off.
    /// </summary>
    public void OnClick_OptionBarAnim() => anim.Enabled = isBuildAnimOn = !isBuildAnimOn;

    /// <summary>
    /// The list is emptied so that tiles painted earlier aren't confirmed along with this floor.
    /// </summary>
    public void InitWithFloorMode(HomeLandFacilityExcelEntity floor)
    {
        multiFakeData.Clear();
        AsyncDataGetter.Load_Homeland_Facility_IconWithAsync(floor.UIImage, RewardWidgets.Into(imgFloor));
        ShowMode(isFloor: true);
        ShowWithFloorMode();
    }

    public void ShowWithFloorMode()
    {
        floorBtns.Object.Active = true;
        // MoveTo changes the anchors and zeroes the offset, so both have to be copied from the pin
        // to bring the buttons back to it.
        floorBtns.AnchorMin = floorBtns.AnchorMax = rightbotFloorPin.AnchorMin;
        floorBtns.AnchoredPosition = rightbotFloorPin.AnchoredPosition;
    }

    /// <summary>
    /// Doesn't look for a tile already on the cell: two calls for one cell give two records, and
    /// RemoveOneDeco takes out both.
    /// </summary>
    public void InsertOneDeco(HomeLandFacilityExcelEntity floor, (int X, int Y) cell) =>
        multiFakeData.Add(new() { decoID = floor.DecoID, cornerPointZarnCordX = cell.X, cornerPointZarnCordY = cell.Y });

    public void RemoveOneDeco((int X, int Y) cell) => multiFakeData.RemoveAll(tile => tile.Corner == cell);

    public void HideFloorBtns() => floorBtns.Object.Active = false;

    public void ShowFloorBtnsWithPos(Vector2 screenPoint)
    {
        floorBtns.Object.Active = true;
        MoveTo(floorBtns, screenPoint);
    }

    public void OnClick_FullFill()
    {
        panel.OnClick_FullfillFloor();
        ShowWithFloorMode();
        // The block stays up until HideFloorBlock is called, which ShowMode also does whenever a
        // mode is opened.
        floorFullfillDesc.Active = floorFullBlock.Active = true;
    }

    public void HideFloorBlock() => floorFullfillDesc.Active = floorFullBlock.Active = false;

    public void OnClick_OKFloor()
    {
        // The panel gets a new list, so clearing multiFakeData later doesn't empty what was handed
        // over. With no tiles, OK acts as cancel.
        if (multiFakeData.Count > 0) panel.OnClick_ConfirmOneBuilding([.. multiFakeData]);
        else OnClick_CancelFloor();
    }

    public void OnClick_CancelFloor() => OnClick_Cancel();

    private void ShowMode(bool isFloor)
    {
        container.Active = true;
        normalModeOB.Object.Active = !isFloor;
        floorModeOB.Active = isFloor;
        HideFloorBlock();
    }

    /// <summary>Puts a group's pivot on a point of the screen, as far as the group stays inside the window.</summary>
    private void MoveTo(RectTransform group, Vector2 screenPoint)
    {
        var (window, screen) = (Object.Rect.Size, Object.World.Screen);
        var (wanted, share) = (screenPoint / new Vector2(screen.Width, screen.Height), group.Size / window);
        // Anchors are fractions of the window, so the limits keep the whole group inside. A group
        // 200 wide in a window of 1000 with pivot .5 has a share of .2 and may range from .1 to
        // .9; a point at the left edge, 0, becomes .1. The limits are in order only while the
        // group is no larger than the window.
        group.AnchorMin = group.AnchorMax = Vector2.Clamp(wanted, share * group.Pivot, Vector2.One - share * (Vector2.One - group.Pivot));
        group.AnchoredPosition = Vector2.Zero;
    }
}
