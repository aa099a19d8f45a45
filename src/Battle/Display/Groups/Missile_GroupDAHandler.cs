/*
 * Drops the missile effect on the action's slot; its strike shakes the camera and starts all
 * sub-actions together, and the last of them reports the action.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>Something falls on a slot; what it does there begins when it strikes.</summary>
public class Missile_GroupDAHandler : ClientDAHandlerBase<Missile_GroupDA>
{
    protected override IEnumerator ExecuteDAInternal(Missile_GroupDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        ShowFall(action, () =>
        {
            GroupShake.Start();
            ExecuteAllSubDA(() => FinishHandler(action));
        });
    }

    internal static void ShowFall(Missile_GroupDA action, Action onStrike)
    {
        var fall = DisplayerHandler.Instance.SetEffect(action.missileName, new Vector2(action.x, action.y), _ => onStrike());
        DisplayerHandler.Instance.SetEffect(TriggerEvent.DropDown);
        // With no effect there is nothing to strike, so the strike is called here; otherwise the
        // action would stay open until ReportWatch steps in.
        if (fall == null) onStrike();
    }
}
