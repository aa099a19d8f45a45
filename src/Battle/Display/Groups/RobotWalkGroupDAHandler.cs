/*
 * Creates the walking animation with index 0 on the start slot, plays the sub-actions in order,
 * then destroys it and reports.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A robot that a card has called walks and goes again.</summary>
public class RobotWalkGroupDAHandler : ClientDAHandlerBase<RobotWalkGroupDA>
{
    protected override IEnumerator ExecuteDAInternal(RobotWalkGroupDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        var stage = DisplayerHandler.Instance;
        if (stage.CreateWalkingAnimationByNameAndIndex(action.animationName, null, null, 0) is { } robot)
            robot.Transform.Position = BattleDisplayUtilities.getPositionByGridSlot(action.startX, action.startY);
        // Movement sub-actions look their figure up by name and index, so the robot has to exist
        // before the first one starts.
        SequentiallyExecuteAllSubDA(() =>
        {
            stage.DestroyWalkingAnimationByNameAndIndex(action.animationName, 0);
            FinishHandler(action);
        });
    }
}
