/*
 * Opens the option panel of a battle, then picks choice 2 for casting cards.
 */
namespace ZarnGame;

/// <summary>The options of a battle.</summary>
public sealed class BattleOptionsScene : BattleScreenScene
{
    protected override void BuildScreens()
    {
        Manager.PopupDirectly<BattleOptionPanel>();
        Step("at once", () => Manager.GetPopup<BattleOptionPanel>().OnClick_CastCardSimplified(2));
    }
}
