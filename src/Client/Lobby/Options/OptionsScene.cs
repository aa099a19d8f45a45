/*
 * Opens the settings, then the credits as a named step.
 */
namespace ZarnGame.Client;

public sealed class OptionsScene : InterfaceScene
{
    protected override void BuildScreens() => Step("credits", Manager.Popup<OptionsPanel>().OnClick_Credits);
}
