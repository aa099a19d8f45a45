/*
 * Shows the popups of a battle's choices one after another with sample data: the step panel with a
 * card, its simple form, the tip for a new slot and the result. BuildScreens opens the first at
 * once, and the steps change or replace it. From "simple" on, each step first closes the popup
 * that the one before it opened, so their order matters.
 */
namespace ZarnGame.Battle;

/// <summary>What a battle asks the player while they aim a card.</summary>
public sealed class BattleChoicesScene : BattleScreenScene
{
    protected override void BuildScreens()
    {
        var player = SamplePlayers.At(0);
        var steps = Manager.PopupDirectly<StepControlPanelGai>(showWithTransparentPanel: true)!;
        steps.SetData("Walk just as far as you like.", null, null, null, isTwoStepMode: true);
        steps.cardView.Show(player.activeSkillCard, player, Localizer.GetLocalization("BattleScreen", "HowManySteps"));
        // This step and the next fetch the open panel through GetPopup, so they belong before
        // "simple", which closes it.
        Step("three", () => Manager.GetPopup<StepControlPanelGai>().OnClick_ChooseStep(3));
        Step("two dice", () => Manager.GetPopup<StepControlPanelGai>().ShowTotals(diceCount: 2));
        Step("simple", () =>
        {
            Manager.ClosePopupDirectly<StepControlPanelGai>();
            Manager.PopupDirectly<StepControlPanel>()!.SetData(null, null);
        });
        Step("new slot", () =>
        {
            Manager.ClosePopupDirectly<StepControlPanel>();
            Manager.PopupDirectly<MapSlotTipPopup>()!.SetData("Mana30", "Mana");
        });
        Step("result", () =>
        {
            Manager.ClosePopupDirectly<MapSlotTipPopup>();
            Manager.PopupDirectly<BattleGameoverPopup>()!.SetData(EWinOrLoseState.Victory, () => Manager.ClosePopupDirectly<BattleGameoverPopup>());
        });
    }
}
