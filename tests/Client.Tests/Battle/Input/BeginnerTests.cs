/*
 * Starts a battle for each test and then changes the player's tutorial progress to see what the
 * battle screen withholds. Progress lives in the global ClientDataController, so tests replace its
 * entity after the battle has started and then call the panel again to make it take notice. One
 * test watches the options button, the other catches the answer that the panel gives in the
 * player's place.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>What a battle holds back from players whom the tutorial still leads.</summary>
public sealed class BeginnerTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly ClientBattleControllerBase battle;
    private readonly BattleInputPanel1 panel;

    public BeginnerTests()
    {
        battle = StartBattle(host, Banana);
        panel = host.Find<BattleInputPanel1>();
    }

    private static PlayerData Player => ClientDataController.Instance.fromServerData.playerData;

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheOptionsAppearWhenTheTutorialShowsThem()
    {
        Assert.True(panel.Btn_option.Object.ActiveInHierarchy);
        Player.playerDBEntity = new() { PlayerKey = "7", tutorialType = GameDefinitions.NewestTutorial };
        // The new progress has no effect on the button until the panel refreshes; the tutorial
        // action below shows it without another refresh.
        panel.RefreshUI(EUIType.Init);
        Assert.False(panel.Btn_option.Object.ActiveInHierarchy);
        new TutorialActionData { actionType = ETutorialActionType.Set_Battle_Option_Related_Button }.ExecuteAction();
        Assert.True(panel.Btn_option.Object.ActiveInHierarchy);
    }

    [Fact]
    public void NobodyIsAskedToBuildBeforeTheFirstWonderIsOpen()
    {
        Player.playerDBEntity = new() { tutorialType = 6, startGameVersion = "1201501", registerTime = new(2021, 1, 1) };
        battle.campaignController.campaignExcel = new() { IsLikeNormalBattle = true };
        battle.dataModel.arenaData = null;
        var seat = panel.inputExecutor!;
        var answers = new Answers(seat);
        // From here on, answers of this seat end in the list instead of the battle.
        seat.handler = answers;
        // The seat is put into the state of an open question by hand, because the battle itself
        // hasn't asked.
        seat.controllerState = EBattleModelState.AcceptBuildingWonder;
        panel.OnWaitingBuildWonder(seat, new SelectBuildWonderDA(0, 0, [], originLevel: 0, canCancel: true));
        host.Wait(0.3);
        host.FindText(Localizer.GetLocalization("FourCardsTutorial", "WonderNotOpen"));
        Assert.Null(OverlapUIManager.Instance.currentPopup as BattleWonderBuildPanel);
        // Exactly one answer must have been given without any click, and it must decline to build.
        Assert.True(Assert.IsType<ConstructWonderPIAction>(Assert.Single(answers.Sent)).isNotBuild);
    }

    /// <summary>Keeps what the player answers from the battle, which has no question open.</summary>
    private sealed class Answers(BattleInputExecutorBase seat) : PlayerInputHandlerBase(seat)
    {
        public List<PlayerInputActionBase> Sent { get; } = [];

        public override void HandleAction(PlayerInputActionBase pia) => Sent.Add(pia);
    }
}
