/*
 * Opens the tester popup first, then its simulation popup as a step.
 */
namespace ZarnGame.Client;

public sealed class TesterToolsScene : InterfaceScene
{
    protected override void BuildScreens() => Step("simulation", Manager.PopupDirectly<TestFunctionPopup>()!.OnClick_ShowComplicatePanel);
}
