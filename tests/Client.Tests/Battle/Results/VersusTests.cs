/*
 * Plays the intro before a local battle in a headless host and checks that it shows the right
 * things and then makes way. The constructor builds the stage, each test starts a battle and takes
 * the intro from it, and WaitForFirstTurn proves that the battle went on. The host has to exist
 * before the stage, which holds because field initializers run before the constructor's body.
 */
using Engine;

namespace ZarnGame;

public sealed class VersusTests : IDisposable
{
    private readonly HeadlessHost host = new(960, 540);

    public VersusTests() => LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());

    private static ClientBattleControllerBase Battle => ClientBattleControllerBase.Instance!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void ADuelBeginsWithBothPlayersAndTheirTurnOrderAndEscapeDoesNotSkipIt()
    {
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, arenaLevel: 2, EArenaType.Standard);
        // The name looks like markup, so it must appear escaped.
        setting.playerInfoList[1].playerAccountName = "<b>Me";
        setting.gameMode = EGameMode.PvPFairFight;
        BattleBridgeController.Instance.StartLocalBattle(new ClientLocalBattleController(), setting, localSeat: 1);
        var intro = Assert.IsType<PreBattlePopupNew>(Battle.Intro);
        host.WaitUntil(() => intro.arenaNameText.Content == "Fair fight", "the mode's name, not the board's arena", 10);
        host.WaitUntil(() => intro.playerList.TrueForAll(static side => side.healthText.numberText is { Content: "" }), "no life before it is counted", 10);
        // Behind it the board is built without the pauses in which it would be seen to grow.
        host.WaitUntil(() => intro.shakingEffect.Object.ActiveInHierarchy, "the players come in", 10);
        // Escape is pressed during the entrance; the waits that follow would fail if it closed the
        // intro.
        host.PressBack();
        host.WaitUntil(() => intro.playerList.TrueForAll(static side => side.chooseSide.Object.ActiveInHierarchy), "the cards spin", 600);
        // Looks 30 times during the spin: the two cards may not show the same place at any of
        // them.
        for (var i = 0; i < 30; i++)
        {
            Assert.NotEqual(IsSecond(intro.playerList[0]), IsSecond(intro.playerList[1]));
            host.Wait(0.02);
        }
        host.WaitUntil(() => intro.playerList.TrueForAll(static side => side.ChooseSideAnimFinish), "the turn order", 600);

        var own = intro.playerList[0].Object.GetComponentsInChildren<Text>().Select(static text => text.Content).ToHashSet();
        Assert.Superset(new HashSet<string> { Text.Escape("<b>Me"), $"{setting.playerInfoList[1].maxLife}" }, own);
        // The local player has seat 1 but stands first in the list, and goes second.
        Assert.True(IsSecond(intro.playerList[0]));
        // No turn may begin while the intro is still up.
        Assert.Equal(-1, Battle.runtimeModel.currentPlayerIndex);
        WaitForFirstTurn(seconds: 8);
        Assert.Null(OverlapUIManager.Instance.currentPopup);
    }

    [Theory]
    [InlineData(true, 6)]
    [InlineData(false, 21)]
    public void AnIntroThatIsClosedOrStuckDoesNotHoldTheBattleUp(bool isClosed, int seconds)
    {
        LocalBattleScene.Start(new ClientLocalBattleController(), BattleSetting.GetFakeData2v2(EBattleConnectionType.Local, arenaLevel: 1));
        var intro = Assert.IsType<PreBattlePopupNew_Multi>(Battle.Intro);
        host.Wait(1);
        // A closed intro and one whose animation stands still must both let the battle start, the
        // second after a longer wait.
        if (isClosed) OverlapUIManager.Instance.ClearPopUp();
        else intro.Animator!.Speed = 0;
        WaitForFirstTurn(seconds);
    }

    private static bool IsSecond(PreBattlePopupSinglePlayer side) => side.chooseSide.Object.Find("Card/Second")!.Active;

    /// <summary>
    /// Turns seconds into frames at 60 a second, so 21 seconds allow 1260 frames.
    /// </summary>
    private void WaitForFirstTurn(int seconds) => host.WaitUntil(static () => Battle.runtimeModel.currentPlayerIndex == 0, "the first turn", 60 * seconds);
}
