/*
 * Moves the camera and keeps the action open until the move is over: a receiver of -1 zooms out,
 * another index zooms in on that player. In a battle that is only watched, the camera stays put.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>The camera goes near a player, or back.</summary>
public class CameraControlDAHandler : ClientDAHandlerBase<CameraControlDA>
{
    protected override IEnumerator ExecuteDAInternal(CameraControlDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshInputs(EUIType.BlockInput);
        if (!controller.IsOnlyWatched())
        {
            yield return action.receiverIndex == -1
                ? controller.ZoomOut()
                : controller.ZoomIn(controller.FindCharacter(action.receiverIndex, this), action.zoomInRatio, action.zoomInTime);
        }
        FinishHandler(action);
    }
}
