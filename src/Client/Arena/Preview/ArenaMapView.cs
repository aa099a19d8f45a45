/*
 * Draws a preview battle into a texture that originMap displays. Both Show methods go through
 * Build, which has the shared bridge create the battle and keeps it as preview; the ladder version
 * can also slide the new board in beside a still of the old one. Holding the pointer starts Hold,
 * which casts rays into the preview and fills the popup for what they hit. Clear ends the
 * explanation and the battle, and also runs when the component is disabled.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A live picture of an arena's board. Holding the pointer on a slot or wonder explains it.</summary>
[NeedsRect]
public class ArenaMapView : Component, IPressHandler
{
    private const float SlideTime = 0.3f;

    [Part] private RawImage originMap = null!;

    /// <summary>A still of the previous board while it slides out.</summary>
    [Part] private RawImage copyMap = null!;

    [NotCopied] private RenderTexture? arenaMap;
    [NotCopied] private ClientBattleControllerBase? preview;
    [NotCopied] private Routine? sliding;
    [NotCopied] private Routine? holding;
    [NotCopied] private BattlePopupInfoPanel? popupInfoPanel;

    private static BattleBridgeController Bridge => BattleBridgeController.Instance;

    /// <param name="from">The side that the board comes in from: -1 left, 1 right, 0 for no slide.</param>
    public void Show(EArenaType ladder, int level, int from = 0)
    {
        sliding?.Stop();
        // Copied before Build, because the new board is drawn into the same texture. On the very
        // first show there is nothing to copy.
        if (from != 0 && arenaMap != null) copyMap.Texture = arenaMap.Copy();
        Build(static () => new ArenaInfoBattleController(), ladder, level, overrideExcelID: -1);
        // Started even without a slide, since its last lines put the board back in place and hide
        // a still left by a slide that was stopped halfway.
        sliding = StartRoutine(Slide(from));
    }

    public void Show(ArenaSettingExcelEntity look) => Build(static () => new SingleBattlePreviewBattleController(), EArenaType.Standard, 1, look.id);

    /// <summary>Ends the preview, unless another battle has taken its place.</summary>
    public void Clear()
    {
        StopExplaining();
        // The bridge holds one battle for everyone. Without the comparison, closing this view
        // could destroy a battle that was started after the preview.
        if (preview is not null && preview == ClientBattleControllerBase.Instance) Bridge.DestroyBattleController();
        preview = null;
    }

    public void OnPointerDown(PointerEvent e) => holding = StartRoutine(Hold());

    public void OnPointerUp(PointerEvent e) => StopExplaining();

    protected override void OnDisabled() => Clear();

    private void Build(Func<ArenaInfoBattleController> create, EArenaType ladder, int level, int overrideExcelID)
    {
        // Made once, in the size of the rectangle, and used again for later boards.
        // TargetUnderPointer relies on one pixel per unit.
        if (arenaMap == null) originMap.Texture = arenaMap = new RenderTexture((int)originMap.Object.Rect.Width, (int)originMap.Object.Rect.Height);
        Bridge.CreateArenaMapInfoPartBeforeMoving(create, arenaMap, level, overrideExcelID, ladder);
        Bridge.CreateArenaMapInfoPartAfterMoving();
        preview = Bridge.battleController;
    }

    private IEnumerator Slide(int from)
    {
        var distance = from * Screens.myCanvas.Rect.Width;
        copyMap.Object.Active = from != 0;
        for (var time = 0f; from != 0 && time < SlideTime; time += Clock.FrameTime)
        {
            // The share of the way still to go, fast at first: after half the time it is 0.125.
            // With a width of 1000 and from = 1, the new board is then at 125 and the old one at
            // -875, always one width apart.
            var left = MathF.Pow(1 - time / SlideTime, 3);
            originMap.Object.Rect.AnchoredPosition = new(distance * left, 0);
            copyMap.Object.Rect.AnchoredPosition = new(distance * (left - 1), 0);
            yield return null;
        }
        originMap.Object.Rect.AnchoredPosition = Vector2.Zero;
        copyMap.Object.Active = false;
        copyMap.Texture = null;
    }

    private IEnumerator Hold()
    {
        // A press that ends sooner is stopped here by StopExplaining, and no popup appears.
        yield return Wait.Seconds(GameDefinitions.Instance.BATTLE_CARD_HOLD_THRESHOLD);
        popupInfoPanel = Screens.GetPopup<BattlePopupInfoPanel>();
        popupInfoPanel.InitOnce();
        popupInfoPanel.HideAllPanel();
        object? explained = null;
        while (true)
        {
            // Fills the popup only when the target changes. Off any target the last explanation
            // stays until the pointer is released.
            if (TargetUnderPointer() is { } target && target != explained)
            {
                explained = target;
                if (target is MapGridSlot slot) popupInfoPanel.SetData(slot, shouldDataSetted: false);
                else popupInfoPanel.SetData((WonderSundry)target, isAlly: true, shouldDataSetted: false);
                popupInfoPanel.ShowPanel(EBattlePopupType.Slot);
                popupInfoPanel.SetPosition();
            }
            yield return null;
        }
    }

    private object? TargetUnderPointer()
    {
        var (picture, pointer) = (originMap.Object.Rect, Object.World.Input.PointerPosition);
        // The local point counts from the middle of the picture, the ray from its corner, hence
        // the half size added below: in a 400 × 300 picture, (-50, 0) becomes (150, 150).
        if (preview is null || !ScreenPoints.ToLocal(picture, pointer, Screens.myCanvas.Camera, out var local)) return null;
        // The texture has one pixel for each unit of the rectangle.
        var ray = preview.battleCamera.ScreenToRay(local + picture.Size / 2);
        // Slots are tried first, so a slot wins over a wonder under the same point.
        if (Find<MapSlotBehavior>(LayerIndex.BattleMapSlot) is { SlotData: { } slot }) return slot;
        return Find<WonderBehavior>(LayerIndex.BattleWonders) is { wonder: { } wonder } ? wonder : null;

        T? Find<T>(LayerIndex layer) where T : class => Rays.Nearest(ray, GameobjectLayer.GetSingleLayerIndex(layer))?.Object.GetComponent<T>();
    }

    private void StopExplaining()
    {
        holding?.Stop();
        // Still null if no hold has ever lasted long enough.
        if (popupInfoPanel != null) popupInfoPanel.HideAllPanel();
    }
}
