namespace ZarnGame.Client;

/// <summary>Keeps the rating changes of a watched battle for its result.</summary>
public sealed class FinishBattleForInspectorEventHandler : TemplateEventHandler<FinishBattleForInspectorEvent>
{
    protected override void Handle(FinishBattleForInspectorEvent incomeEvent)
    {
        if (BattleBridgeController.Instance.battleController is ClientInspectBattleController battle)
            BattleResultPopup.Of(battle).playerELOChangeForInspect = incomeEvent.eloTable;
    }
}
