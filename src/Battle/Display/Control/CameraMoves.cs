using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Camera moves that the battle waits for.</summary>
public static class CameraMoves
{
    /// <param name="ratio">How much of the present view is seen in the end.</param>
    public static IEnumerator ZoomIn(this ClientBattleControllerBase controller, BattleCharacter character, float ratio, float seconds)
    {
        var camera = controller.battleCamera;
        if (camera.GetComponent<CameraManipulation>() is not { } moves) yield break;
        moves.InitCameras(camera);
        moves.StartCameraAnimation(camera.OrthographicSize * ratio, character.Transform.Position, seconds);
        yield return Wait.Seconds(moves.GetAnimationTime);
    }

    public static IEnumerator ZoomOut(this ClientBattleControllerBase controller)
    {
        if (controller.battleCamera.GetComponent<CameraManipulation>() is not { } moves) yield break;
        moves.ResetCamera();
        yield return Wait.Seconds(moves.GetAnimationTime);
    }
}
