using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A battle that only builds its board, to be drawn into a picture with a clear background. Nobody is seated and no turn is played.</summary>
public class ArenaInfoBattleController : ClientDemoBattleController
{
    private const float Zoom = 0.95f;

    public override void StartGame()
    {
        CreateModels();
        EnqueuePlayerInputActionInside(new InitArenaInfoPIAction());
    }

    /// <summary>The picture's shape is fixed, so the view follows neither the window nor the pointer.</summary>
    protected override Camera InitCamera()
    {
        var camera = InitCamera_Begin();
        camera.OrthographicSize = battleSetting.mapData!.cameraData.orthogonalSize * Zoom;
        InitCamera_After(camera);
        camera.GetComponent<BoardFraming>()!.Enabled = false;
        camera.GetComponent<FatFingerCamera>()!.Enabled = camera.GetComponent<CameraManipulation>()!.Enabled = false;
        var island = camera.GetComponent<CameraGroup>()!.mapBgCam;
        island.Clear = CameraClear.Color;
        island.Background = SKColors.Transparent;
        return camera;
    }

    protected override void InitIslandAndBG()
    {
        base.InitIslandAndBG();
        transBackground.Object.Active = false;
    }
}
