namespace ZarnGame.Client;

/// <summary>Keeps the end and the rating changes of a watched battle for its result.</summary>
public sealed class FinishBattleForInspectorEventHandler : TemplateEventHandler<FinishBattleForInspectorEvent>
{
    protected override void Handle(FinishBattleForInspectorEvent incomeEvent)
    {
        if (BattleBridgeController.Instance.battleController is not ClientInspectBattleController battle) return;
        battle.EndedAt = TimeControl.GetNowTime();
        BattleResultPopup.Of(battle).playerELOChangeForInspect = incomeEvent.eloTable;
    }
}
