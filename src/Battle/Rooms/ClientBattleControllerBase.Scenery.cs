/*
 * Sets up the battle's camera, the island sprite under the board and the picture behind it.
 * InitScenery drives the rest: it makes the camera first, because InitIslandAndBG turns the island
 * to the camera's rotation. InitCamera runs in two halves, so that a derived class can change the
 * view between them, before the other cameras copy its size. The map's data decides the view and
 * the arena's row decides the pictures, so battleSetting and the scene's transforms must be filled
 * beforehand.
 */
using Engine;

namespace ZarnGame.Battle;

// The camera, the island under the board and what is seen behind it.
public partial class ClientBattleControllerBase
{
    private const float UsualAspect = 16f / 9;
    /// <summary>
    /// Half of a 60 degree field of view, in radians as MathF.Tan wants it.
    /// </summary>
    private const float HalfUsualView = 30 * MathF.PI / 180;

    public Camera battleCamera = null!;
    public CameraGroup? cameraGroup;

    private void InitScenery()
    {
        // A camera that is already there is kept as it stands, with its group.
        if (battleCamera == null)
        {
            battleCamera = InitCamera();
            cameraGroup = battleCamera.GetComponent<CameraGroup>();
        }
        transBackground.camera.Layers = GameobjectLayer.GetSingleLayerIndex(LayerIndex.BattleBackground);
        InitIslandAndBG();
        InitCustomDecos();
        HeroFigure.DrawAhead(battleSetting.playerInfoList);
    }

    protected virtual void InitIslandAndBG()
    {
        // Without a row for this map, both names become empty, and background and island are
        // switched off instead of loaded.
        var arena = ArenaSettingExcelManager.Instance.GetDataByID(battleSetting.overrideMapID);
        var background = arena?.bgName ?? "";
        transBackground.sprite.Object.Active = background != "";
        if (background != "") transBackground.sprite.Sprite = StaticDataGetter.GetBattleBG(background);

        var island = arena == null ? "" : IslandOf(arena);
        transBattlePlane.Object.Active = island != "";
        if (arena == null || island == "") return;
        transBattlePlane.Transform.LocalPosition = new(arena.adjustMapPosX, arena.adjustMapPosY, ArenaSettingExcelEntity.IslandDepth);
        transBattlePlane.Transform.Rotation = battleCamera.Transform.Rotation;
        transBattlePlane.sprite.Sprite = StaticDataGetter.GetBattleIsland(island, true);
    }

    protected virtual Camera InitCamera()
    {
        var camera = InitCamera_Begin();
        InitCamera_After(camera);
        return camera;
    }

    /// <summary>The camera as the map and the screen want it.</summary>
    protected Camera InitCamera_Begin()
    {
        var template = StaticDataGetter.LoadBattlePrefab("BattleCamera") is { } found ? found : throw new PrefabNotFoundException("Prefab/Battle/BattleCamera");
        var camera = SceneObject.Instantiate(template, transCamera).GetComponent<Camera>()!;
        var view = battleSetting.mapData!.cameraData;
        camera.Clear = CameraClear.DepthOnly;
        camera.Transform.Position = view.GetCameraPosition();
        camera.Transform.EulerAngles = view.GetCameraAngle();
        camera.Orthographic = view.orthographic;
        camera.OrthographicSize = view.orthogonalSize;
        camera.FieldOfView = view.fieldOfView;
        // Comes after size and angle have been set, since it checks them and widens the size that
        // it finds.
        SetCameraFOV(camera);
        return camera;
    }

    /// <summary>All other cameras show the same view.</summary>
    protected void InitCamera_After(Camera camera)
    {
        if (camera.GetComponent<OutlineDrawing>() is { } outline) outline.InitSecondCam();
        if (camera.GetComponent<MapSlotCamera>() is { } slots) slots.InitSecondCam();
        if (camera.GetComponent<FatFingerCamera>() is { } following) following.CalculateBoundary(battleSetting.mapData!);
        if (camera.GetComponent<CameraGroup>() is not { } group) return;
        foreach (var other in group.GetAllCameraBesidesMainBattle) other.OrthographicSize = camera.OrthographicSize;
    }

    /// <summary>On narrow screens the board still fits from left to right.</summary>
    protected void SetCameraFOV(Camera camera)
    {
        // Only the value that the camera's projection uses has to be positive.
        if (camera.Orthographic ? camera.OrthographicSize <= 0 : camera.FieldOfView <= 0)
            throw new ArgumentException("SetCameraFOV: camera origin field of view <= 0");
        var aspect = host.Object.World.Screen.Aspect;
        if (aspect >= UsualAspect) return;
        // On a 4:3 screen this is 1.333, so an orthographic size of 6 becomes 8. In perspective
        // the tangent is widened, not the angle: 60 degrees become about 75.
        var more = UsualAspect / aspect;
        if (camera.Orthographic) camera.OrthographicSize *= more;
        else camera.FieldOfView = 2 * MathF.Atan(more * MathF.Tan(HalfUsualView)) * 180 / MathF.PI;
    }

    private string IslandOf(ArenaSettingExcelEntity arena)
    {
        if (GetConnectionType() is EBattleConnectionType.Demo or EBattleConnectionType.SingleModePreview or EBattleConnectionType.HomelandEditor)
            return arena.mainIslandName;
        // A player without a record counts as 0, and an ELO without an arena row gives the
        // ordinary island.
        var elo = ClientDataController.Instance.fromServerData.playerData.playerDBEntity?.HighestELO ?? 0;
        var isFierce = ArenaExcelManager.Instance.GetDataByELO(elo, battleSetting.arenaType)?.isFierceNow(elo) ?? false;
        return isFierce ? arena.FierceIslandName : arena.islandName;
    }
}
