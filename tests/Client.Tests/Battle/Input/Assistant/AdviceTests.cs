/*
 * Checks the two kinds of advice in a running battle. The assistant's window is opened by a click
 * and must give way when the player begins a card or throws the dice. The hand's recommendation is
 * asked for directly, before and after the players are brought together.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>What the game recommends: tips of the assistant button, and cards worth playing.</summary>
public class AdviceTests
{
    private const int BottleRocket = 211;

    [Fact]
    public void ABulbAdvisesWhoeverAsks()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana).battleSetting.gameMode = EGameMode.Local;
        var assistant = host.Find<BattleInputPanel1>().battleAssistantButton;
        assistant.CheckShowAssistant();
        // The flag shows that CheckShowAssistant has marked the assistant as seen.
        Assert.Contains(GameDefinitions.Instance.CONSULT_FIRST_SEEN_TUTORIAL_FLAG_ID, ClientDataController.Instance.clientLocalData.tempFlagTable.Keys);
        assistant.GenerateTips();
        // Generating tips only prepares them; the window waits for the click.
        Assert.False(assistant.textUiView.IsVisible);
        host.Click(assistant.Object);
        host.WaitUntil(() => assistant.textUiView.IsVisible, "advice");
        Assert.NotEmpty(assistant.tipText.Content);

        // Escape closes what lies on top.
        host.Click("Btn_option");
        host.Wait(0.5);
        host.PressBack();
        host.Wait(0.5);
        // One press of back closes the options alone and leaves the advice beneath them open.
        Assert.Equal((false, true), (host.Find<BattleOptionPanel>().IsOpen, assistant.textUiView.IsVisible));

        // It has nothing to say while a target is sought.
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.WaitUntil(() => !assistant.textUiView.Object.Active, "the end of the advice");
        // The card has to be taken back first, since the assistant stays silent while aiming.
        panel.bottomArea.OnClick_CardControlArea_Prev();
        host.Wait(1);
        host.Click(assistant.Object);
        host.WaitUntil(() => assistant.textUiView.IsVisible, "new advice");

        host.Click("btnDiceMain");
        host.WaitUntil(() => !assistant.textUiView.Object.Active, "the end of the advice");
    }

    [Theory]
    [InlineData(BottleRocket)]
    [InlineData(TwoGoodBoys)]
    public void ACardIsRecommendedOnlyWithATargetWithinReach(int card)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, card);
        var hand = host.Find<BattleInputPanel1>().handPanelV3;
        var players = battle.dataModel.players;
        // With enough mana, only the distance can speak against the card.
        MakeRich(battle);
        Assert.False(hand.HaveRecommandUseHandCard());

        // Everybody moves to one slot in dataModel alone, which is enough to turn the
        // recommendation round. It is therefore worked out from that model.
        foreach (var player in players) player.currentSlot = players[0].currentSlot;
        Assert.True(hand.HaveRecommandUseHandCard());
    }
}
