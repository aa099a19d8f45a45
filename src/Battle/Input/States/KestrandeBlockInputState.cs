namespace ZarnGame.Battle;

/// <summary>Nothing can be played: the dice roll, or the time is up.</summary>
public class KestrandeBlockInputState(BattleInputPanel1 panel) : KestrandeStateBase(panel)
{
    /// <summary>Choices that lose their meaning now.</summary>
    private static readonly Type[] Choices = [typeof(StepControlPanel), typeof(BattleWonderBuildPanel), typeof(PlayerSelectPanel), typeof(DiscardPanel)];

    public override void OnStartState()
    {
        Panel.PutBackDraggedCard();
        Panel.ActiveThisCard(null);
        OverlapUIManager.Instance.ClosePopupDirectly(typeof(BattleCardControlArea));
        Panel.SwitchOffDiceAndSkill();
        Panel.bottomArea.diceArea.selfTimer.StopCountdown();
        Panel.handPanelV3.SetTrashCan(false);
        if (Panel.handPanelV3.trashCanPanel is { } trash) trash.Active = false;
        Panel.ResetAllSlots();
        if (BattleInputPanel1.EdgeScrolling is { } view) view.ResetCamera();
        foreach (var choice in Choices) OverlapUIManager.Instance.ClosePopupDirectly(choice);
    }

    public override void OnWaitingAction() => Panel.EnterOwnAction();

    /// <summary>A choice made while input is blocked still counts.</summary>
    public override void OnDiscardSelected(int cardIndex) =>
        Panel.Answered(Panel.Executor.Discard(cardIndex, isFromSlotDeck: false));
}
