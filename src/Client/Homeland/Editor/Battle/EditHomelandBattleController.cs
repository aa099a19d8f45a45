using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The battle behind the editor: two bots walk the board of the homeland that is being decorated, for as long as the player stays.</summary>
public class EditHomelandBattleController : ClientDemoBattleController
{
    /// <summary>The preview and its footprint have a camera of their own, so that dragging them leaves the pictures of all else cached.</summary>
    public const LayerIndex PreviewLayer = LayerIndex.HomelandPreview;

    /// <summary>Edit mode darkens the cells under the board, where no building may stand.</summary>
    public bool IsShowBlackRange = true;

    private readonly Dictionary<Camera, int> hiddenLayers = [];
    private Camera previewCamera = null!;

    public HomelandSlotController homelandController { get; private set; } = null!;

    public BattleDecorationCreater Decorations => decoManager!;

    protected override int MaxRound => int.MaxValue;

    protected override bool PlaysMusic => true;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.HomelandEditor;

    public static bool CheckOutRange(Vector2 start, Vector2 range) => !Footprint(start, range).All(IsValid);

    /// <summary>The number of the square ring around <paramref name="middle"/> on which a cell lies.</summary>
    public static int SlotShowSeq(int x, int y, Vector2 middle, bool isShow) =>
        isShow ? Math.Max(Math.Abs(x - (int)middle.X), Math.Abs(y - (int)middle.Y)) : 0;

    public override void InitHandler()
    {
        base.InitHandler();
        UseHandlers(typeof(ClientDAHandlerBase_Homeland<>));
        homelandController = SceneObject.Instantiate(StaticDataGetter.LoadBattleDecoPrefab(nameof(HomelandSlotController)), transCustomDeco.Transform)
            .GetComponent<HomelandSlotController>()!;
    }

    /// <summary>There are no panels that an opening would bring in.</summary>
    public override List<DisplayActionBase> GetAfterPlayerInitDA() => [];

    public void ShowDisplayMode()
    {
        foreach (var (camera, layers) in hiddenLayers) camera.Layers = layers;
        hiddenLayers.Clear();
        homelandController.ClearAllSlots();
    }

    /// <summary>The battle is hidden from the cameras instead of switched off, which would end the routines that it waits for.</summary>
    public void ShowEditMode()
    {
        var cameras = cameraGroup!;
        foreach (var camera in cameras.OneView.Except([cameras.mapBgCam, cameras.backDecoCam, cameras.frontDecoCam, previewCamera]))
        {
            if (hiddenLayers.TryAdd(camera, camera.Layers)) camera.Layers = 0;
        }
        homelandController.ShowGrid(IsShowBlackRange);
    }

    /// <summary>Colours a preview's footprint.</summary>
    /// <returns>True if it may not stand there.</returns>
    public bool ShowFakeBuildingRange(BattleDecoration_Base preview, Vector2 start, Vector2 range)
    {
        var isRefused = CheckHasBuilding(preview, start, range) || CheckOutRange(start, range);
        homelandController.ShowFootprint([.. Footprint(start, range).Where(IsValid)], isRefused ? EQuibSlotColor.Red : EQuibSlotColor.Blue);
        return isRefused;
    }

    /// <summary>Floors and terrain may lie under anything.</summary>
    public bool CheckHasBuilding(BattleDecoration_Base preview, Vector2 start, Vector2 range) =>
        preview.excel.Layer is not (EHomelandDecoLayer.Floor or EHomelandDecoLayer.Terrain)
        && Footprint(start, range).Any(cell => Decorations.constructionDic.GetValueOrDefault(cell, "") != "");

    public PlayerUsingDecoDBEntity? FindExistDeco(BattleDecoration_Base view) => Decorations.FindDecoDB(view);

    /// <summary>The cell that is seen at a point of the screen; it may lie outside the homeland.</summary>
    public (int X, int Y) CellAt(Vector2 screenPoint)
    {
        var ray = battleCamera.ScreenToRay(screenPoint);
        var cell = ray.PointAt(-ray.Origin.Y / ray.Direction.Y) / BattleDisplayUtilities.HOMESLOT_DISTANCE;
        return ((int)MathF.Round(cell.X), (int)MathF.Round(cell.Z));
    }

    /// <summary>The nearest building that is seen at a point of the screen, or else the topmost terrain.</summary>
    public BattleDecoration_Base? DecorationAt(Vector2 screenPoint) =>
        Rays.All(battleCamera.ScreenToRay(screenPoint), GameobjectLayer.GetMultiLayerIndex([LayerIndex.BattleFrontDecos, LayerIndex.BattleBackDecos]))
            .Select(static hit => hit.Collider.GetComponentInParent<BattleDecoration_Base>() is { } view && view.Covers(hit.Point) ? view : null)
            .OfType<BattleDecoration_Base>()
            .MaxBy(static view => (view.excel.Layer == EHomelandDecoLayer.Building, view.spriteRenderers!.Order));

    protected override void InitIslandAndBG() { }

    protected override void InitCustomDecos() => ShowHomeland(battleSetting.playerHomeLand!);

    protected override Camera InitCamera()
    {
        var camera = base.InitCamera();
        previewCamera = new SceneObject("Previews", camera.Transform).AddComponent<Camera>();
        previewCamera.CopyFrom(camera);
        previewCamera.Depth = camera.Depth + 2;
        previewCamera.Layers = GameobjectLayer.GetSingleLayerIndex(PreviewLayer);
        return camera;
    }

    private static bool IsValid((int X, int Y) cell) => HomelandSlotController.IsInTotalRange(cell.X, cell.Y);

    private static IEnumerable<(int X, int Y)> Footprint(Vector2 start, Vector2 range) =>
        HomelandGrid.Footprint((int)start.X, (int)start.Y, (int)range.X, (int)range.Y);
}
