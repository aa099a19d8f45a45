namespace ZarnGame.Client;

/// <summary>The testers' view of an ad platform that always has an ad.</summary>
public sealed class AdsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        PlatformKits.Current.AdKit = new SimulatedPlatform();
        var tools = Manager.PopupDirectly<AD_Area_Test>()!;
        Step("units", () =>
        {
            tools.OnClick_Toggle();
            tools.OnClick_Start();
            tools.OnClick_InitUnits();
            tools.OnClick_Reload();
        });
    }
}
