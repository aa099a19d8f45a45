namespace ZarnGame.Client;

public sealed class LoginScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        // A login without a token fails at once, and the panel offers its buttons.
        DeveloperLogin.Current = new DeveloperLogin(LoginType.Normal, "", "");
        var panel = Manager.ShowPanel<LoginNewVWendlePanel>();
        Step("terms", panel.ShowTermsOfService);
    }
}
