/*
 * Shows the wonder popups with sample data and callbacks that do nothing: first the list for an
 * unbuilt wonder, then the upgrade pane, and last, after closing that popup, the choice for
 * rebuilding.
 */
namespace ZarnGame.Battle;

/// <summary>The questions about wonders in a battle.</summary>
public sealed class BuildWonderScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        List<EWonderType> allowed = [EWonderType.MissileBase, EWonderType.FinancialCenter];
        var popup = Manager.PopupDirectly<BattleWonderBuildPanel>()!;
        popup.Init(allowed);
        popup.SetData(1, 0, allowed, static (_, _, _) => { }, isRebuild: false);
        // Has to follow SetData, which itself calls Show(0) on the timer.
        popup.turnTimeObject.Show(20);
        Step("grow", () =>
        {
            // Level 1 brings up the upgrade pane, and the single kind enables its confirm button.
            popup.SetData(1, 1, [EWonderType.MissileBase], static (_, _, _) => { }, isRebuild: false);
            popup.turnTimeObject.Show(9);
        });
        Step("rebuild", () =>
        {
            Manager.ClosePopupDirectly<BattleWonderBuildPanel>();
            var rebuild = Manager.PopupDirectly<BattleWonder_ReconstructPanel>()!;
            rebuild.SetData(1, allowed, static (_, _) => { }, static () => { }, "Turn a wonder of yours into another one.", isTwoStepMode: true);
        });
    }
}
