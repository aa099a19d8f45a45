/*
 * Shows the popups for choosing steps and a map slot, one after another. The steps must run in
 * this order, since "three" needs the panel opened at the start and each later step closes the one
 * before it.
 */
namespace ZarnGame;

/// <summary>What a battle asks the player while he aims a card.</summary>
public sealed class BattleChoicesScene : BattleScreenScene
{
    protected override void BuildScreens()
    {
        Manager.PopupDirectly<StepControlPanelGai>()!.SetData("Walk just as far as you like.", null, null, null, isTwoStepMode: true);
        Step("three", () => Manager.GetPopup<StepControlPanelGai>().OnClick_ChooseStep(3));
        Step("simple", () =>
        {
            Manager.ClosePopupDirectly<StepControlPanelGai>();
            Manager.PopupDirectly<StepControlPanel>()!.SetData(null, null);
        });
        Step("new slot", () =>
        {
            Manager.ClosePopupDirectly<StepControlPanel>();
            Manager.PopupDirectly<MapSlotTipPopup>()!.SetData("Mana30", "Mana", null);
        });
    }
}
