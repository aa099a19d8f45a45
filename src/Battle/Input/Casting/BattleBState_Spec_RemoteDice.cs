/*
 * Lets the player pick a number of steps in a popup while the board shows where throws lead. The
 * player to be moved is already in targetPlayerIndex, and the confirmed number goes to
 * otherParam1. The popup's answer and a click on nothing both end in onClick_Confirm, which goes
 * on or back.
 */
namespace ZarnGame.Battle;

/// <summary>How many steps shall the dice show?</summary>
public class BattleBState_Spec_RemoteDice : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        // No dimming: the player chooses by the numbered slots.
        if (OverlapUIManager.Instance.PopupDirectly<StepControlPanelGai>(showWithTransparentPanel: true) is not { } popup) return;
        popup.SetData(DescribeCard(), Card, onClick_Confirm, KeepForLesson, GetTwoStepMode());
        ShowWhereThrowsLead();
        // The target's buffs set the number of dice, and one is assumed when no such player is
        // found.
        popup.ShowTotals(Battle.runtimeModel.getPlayer(CardInput.targetPlayerIndex)?.buffCarrier.GetTotalDiceCount() ?? 1);
        cardView = popup.cardView;
        cardView.Show(Card, Panel.Executor.ownPlayer, Localizer.GetLocalization("BattleScreen", "HowManySteps"));
    }

    private void ShowWhereThrowsLead()
    {
        // Set even if no figure is found for the target, in which case no step numbers appear.
        DisplayerHandler.Instance.hidesLifeBars = true;
        if (ClientBattleControllerBase.Instance is { } battle && battle.GetCharacter(CardInput.targetPlayerIndex) is { } token) battle.CreateStepNumbers(token);
    }

    /// <param name="step">-1 goes back.</param>
    public void onClick_Confirm(int step) => CloseThen<StepControlPanelGai>(() =>
    {
        // The card itself judges the number, and one it refuses leads back just as -1 does.
        if (Card is not StepCardBase card || !card.CheckStepIsLegal(step))
        {
            // The popup also reports through KeepForLesson, so a number from there is overwritten
            // when the player goes back.
            KeepForLesson(-1);
            OnClick_Skill_PrevStep();
            return;
        }
        KeepForLesson(step);
        CardInput.otherParam1 = step;
        OnClick_Skill_NextStep();
    });

    public override void OnClick_Slot(MapSlotBehavior slot) => AskForChoice();

    public override void OnClick_Wonder(WonderBehavior wonder) => AskForChoice();

    /// <summary>
    /// Takes the popup's way out, so that it is closed before the step is left.
    /// </summary>
    public override void OnClick_Nothing() => onClick_Confirm(-1);

    private static void AskForChoice() => ShowMessageToPlayer(GameOPResultCode.Battle_PleaseUsingPanel.getDisplayString());
}
