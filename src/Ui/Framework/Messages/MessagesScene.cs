/*
 * Registers three steps that show short messages through the manager: one from a ready text, two
 * from a result code, where the caller passes no wording.
 */
namespace ZarnGame.Ui;

/// <summary>What the player is told when something is refused.</summary>
public sealed class MessagesScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Step("toast", () => Manager.ShowLifeTimeMessage("The card is on its way to your friend", 60));
        Step("no coins", () => Manager.ShowErrorMessage(GameOPResultCode.ShopItemPayment_NotEnoughMoney));
        Step("toast over a popup", () => Manager.ShowErrorMessage(GameOPResultCode.NotEnoughCardError, 60));
    }
}
