/*
 * Replays player actions on a battle whose models StartGame creates first.
 * ExecutePlayerInputAction tests each action, runs it, keeps it in pastPIAQueue and fetches the
 * next; QuickExecutePia runs a whole queue with neither tests nor history.
 */
namespace ZarnGame;

/// <summary>A battle for running recorded actions again: it starts empty, asks nobody, and lets exceptions through.</summary>
public class AIUseBattleController : BattleController
{
    public override void StartGame() => CreateModels();

    public override void ExecutePlayerInputAction(PlayerInputActionBase pia)
    {
        // Must come before the state test, so that an action meant for WaitingSystemAction also
        // fits a battle that was accepting input.
        if (dataModel.modelState == EBattleModelState.AcceptInputAction) dataModel.modelState = EBattleModelState.WaitingSystemAction;
        var fitsState = pia.AllowBreakState == EBattleModelState.PIACanBreakAnyState || pia.AllowBreakState == dataModel.modelState;
        var result = fitsState ? pia.CheckAction(this) : GameOPResultCode.BattlePIA_ErrorState;
        if (result.IsGeneralSuccsess())
        {
            if (battleSetting.shouldDetermineRandomValue) pia.DetermineRandomValue(this);
            pia.ExecuteAction(this);
            pastPIAQueue.Enqueue(pia);
        }
        else MorviaLogger.m_errorLogger($"Exec PIA fail = {result}" + (fitsState ? "" : $"  <{dataModel.modelState}/{pia.AllowBreakState}>"));
        // Reached after a refused action too, so one failure is logged and the replay goes on.
        FetchNextAction();
    }

    /// <summary>Applies the actions to the data model without showing anything.</summary>
    public void QuickExecutePia(Queue<PlayerInputActionBase> actions)
    {
        // Random values are not determined here, so the actions must already carry theirs.
        foreach (var pia in actions) pia.ExecuteAction(this);
        displayActionQueue.Clear();
    }

    public void ResumeGameOperation(Queue<PlayerInputActionBase> actions) => QuickExecutePia(actions);
}
