using Engine;

namespace ZarnGame.Battle;

/// <summary>The cameras that show the board together: each draws its own layers of one view.</summary>
public class CameraGroup : Component
{
    private static readonly int DrawnByOthers = GameobjectLayer.GetMultiLayerIndex([LayerIndex.BattleBackground, LayerIndex.BattleDice]);

    [Part] public Camera battleCam = null!;
    [Part] public Camera mapSlotCam = null!;
    [Part] public Camera backDecoCam = null!;
    [Part] public Camera frontDecoCam = null!;
    [Part] public Camera mapBgCam = null!;
    [NotCopied] private List<BlurEffect>? m_AllBlurEffectCam;

    protected override void OnCreated()
    {
        mapBgCam.Layers = GameobjectLayer.GetSingleLayerIndex(LayerIndex.BattleFloor);
        backDecoCam.Layers = GameobjectLayer.GetSingleLayerIndex(LayerIndex.BattleBackDecos);
        mapSlotCam.Layers = MapSlotCamera.SlotLayers;
        frontDecoCam.Layers = GameobjectLayer.GetSingleLayerIndex(LayerIndex.BattleFrontDecos);
        battleCam.Layers = ~(mapBgCam.Layers | backDecoCam.Layers | mapSlotCam.Layers | frontDecoCam.Layers | DrawnByOthers);
    }

    public List<Camera> GetAllCameras => [battleCam, .. GetAllCameraBesidesMainBattle];

    public List<Camera> GetAllCameraBesidesMainBattle => [mapSlotCam, backDecoCam, frontDecoCam, mapBgCam];

    /// <summary>What takes blurred pictures of the board, in the order in which the cameras draw.</summary>
    public List<BlurEffect> AllBlurEffectCam => m_AllBlurEffectCam ??=
        [.. Object.GetComponentsInChildren<BlurEffect>(includeInactive: true).OrderBy(static blur => blur.GetComponent<Camera>()!.Depth)];

    /// <summary>All of them, and the one that outlines the active player: they always see the same part of the board.</summary>
    public List<Camera> OneView => [.. Object.GetComponentsInChildren<Camera>(includeInactive: true)];

    public void DisableAllCam()
    {
        foreach (var camera in GetAllCameras) camera.Enabled = false;
    }
}
