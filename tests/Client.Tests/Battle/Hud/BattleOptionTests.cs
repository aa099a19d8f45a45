/*
 * Opens the option panels without a battle and checks what they do to the player's local settings.
 * The settings object is shared, so each test first stores or sets the values it depends on.
 */
namespace ZarnGame;

public sealed class BattleOptionTests : InterfaceFixture
{
    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    [Fact]
    public void SwitchesAreStoredAtOnce()
    {
        Settings.showDestination = true;
        Settings.SetToPlayerPref();
        var popup = Manager.PopupDirectly<BattleOptionPanel>()!;
        Settle();
        Host.Click(popup.btn_ShowDestination.Object);
        popup.OnClick_CastCardSimplified(1);
        // Loading again overwrites the values in memory, so the assertion sees only what the
        // clicks have stored.
        Settings.LoadFromPlayerPref();
        Assert.Equal((false, EBattelControlSimplifiedMode.LittleSimplified), (Settings.showDestination, Settings.castCardSimplified));
    }

    [Theory]
    [InlineData(typeof(BattleOptionPanel))]
    [InlineData(typeof(ReplayOptionPanel))]
    public void LookingAtTheOptionsKeepsTheStageThatWasJustPassed(Type options)
    {
        Settings.SetToPlayerPref();
        // Set after storing, so it exists only in memory: a panel that reloaded the settings on
        // opening would lose it.
        Settings.justPassedCampaignID = "Story_1_1";
        Manager.PopupDirectly(options);
        Settle();
        Assert.Equal("Story_1_1", Settings.justPassedCampaignID);
    }

    [Fact]
    public void WithoutABattleNobodyCanGiveUp()
    {
        var popup = Manager.PopupDirectly<BattleOptionPanel>()!;
        Assert.False(popup.btn_Concede.interactable);
    }
}
