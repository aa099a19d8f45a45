namespace ZarnGame;

/// <summary>The own side of a battle: hand, skill, dice. The rules behind it are real, the board isn't shown.</summary>
public sealed class BattleHandScene : InterfaceScene
{
    private const int Seed = 7;

    private readonly OskraBattleInputExecutorBase seat = new();

    protected override void BuildScreens()
    {
        var battle = new HeadlessBattleController();
        var panel = Manager.ShowPanel<BattleInputPanel1>();
        seat.reciever = panel;
        RandomGenerator.RunWith(new SeededRandom(Seed), () =>
        {
            var setting = new RandomSetup(Players: 2).Make();
            setting.startRule = new();
            battle.SetData(setting);
            battle.playerInputs.Add(0, seat);
            battle.playerInputs.Add(1, new BattleInputExecutorBase());
            battle.Init();
            battle.StartGame();
        });
        seat.RefreshData(EUIType.Init);
        seat.RefreshData(EUIType.StartTurn | EUIType.Hand | EUIType.FitHand | EUIType.Skill | EUIType.Dice);

        Step("choose", () => panel.ActiveThisCard(panel.handPanelV3.currentHandCards.Values[0]));
        Step("go back", panel.bottomArea.OnClick_CardControlArea_Prev);
    }
}
