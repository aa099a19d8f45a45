/*
 * Opens the selection popup with fixed data for player 0, then offers steps that confirm the
 * choice and show the info panel.
 */
namespace ZarnGame.Battle;

/// <summary>Before a battle everybody chooses a blessing.</summary>
public sealed class ChooseBlessingScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var popup = Manager.PopupDirectly<BattleBlessSelectPanel>()!;
        // With 2 allowed, late_bloomer is locked. Player 1 has nothing to choose from, but their
        // key alone makes the popup show that others are still choosing.
        popup.SetData(0, new BattleSetting_StartRule
        {
            startRuleType = EBattleStartRuleType.BlessSelection,
            byPlayersParams = { [0] = ["full_purse", "steady_income", "late_bloomer"], [1] = [] },
            byPlayerAllowCount = { [0] = 2 },
        }, seconds: 20, _ => { });
        Step("take", popup.OnClick_Confirm);
        Step("all that can be offered", () =>
        {
            // The callback above does nothing, so the step closes the popup itself.
            Manager.ClosePopupDirectly<BattleBlessSelectPanel>();
            Manager.PopupDirectly<BattleBlessInfoPanel>()!.SetData(BattleStartRuleExcelManager.Instance.GetDataByID("BlessSelection"));
        });
    }
}
