/*
 * Moves the battle camera for one action, waits for the motion and then finishes the action.
 */
using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>The camera goes near a player, or back.</summary>
public class CameraControlDAHandler : ClientDAHandlerBase<CameraControlDA>
{
    protected override IEnumerator ExecuteDAInternal(CameraControlDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshInputs(EUIType.BlockInput);
        if (!controller.IsOnlyWatched() && controller.battleCamera.GetComponent<CameraManipulation>() is { } motion)
        {
            // Index -1 stands for no player and sends the camera back.
            if (action.receiverIndex == -1) motion.ResetCamera();
            else
            {
                motion.InitCameras(controller.battleCamera);
                var place = controller.FindCharacter(action.receiverIndex, this).Transform.Position;
                // The ratio multiplies the current size: 5 with 0.5 becomes 2.5.
                motion.StartCameraAnimation(controller.battleCamera.OrthographicSize * action.zoomInRatio, place, action.zoomInTime);
            }
            yield return Wait.Seconds(motion.GetAnimationTime);
        }
        // Outside the condition, so watched battles finish the action too, without waiting.
        FinishHandler(action);
    }
}
