/*
 * Checks what blessings do at the start of a game and on later turns, who sees an event's bonus,
 * and which blessing a player ends up with. A blessing needs its owner before GetDAs is called,
 * and the actions that it returns change the model when they are executed. The tests share a
 * controller built over the fixture's model.
 */
namespace ZarnGame;

public class BlessingTests : BoardFixture
{
    private readonly BattleController controller;

    public BlessingTests() : base(0, 1, 1)
    {
        GiveHeroes(life: 1000);
        controller = FakeBattleController.For(Model);
        Model.modelState = EBattleModelState.ChooseBless;
    }

    [Fact]
    public void EveryShippedBlessingGivesItsStartWithoutAFault()
    {
        foreach (var row in BlessExcelManager.Instance.GetList())
        {
            var bless = BlessFactory.CreateBless(row.blessId);
            // The message names the row, because the loop would otherwise hide which one has
            // failed.
            Assert.True(bless != null, $"{row.blessId} names the class {row.blessClassName}, which is no blessing");
            // For these two kinds the test ends with their creation.
            if (bless is UseCardBlessBase or PlayerPassiveBless) continue;
            bless.SetOwner(0);
            foreach (var action in bless.GetDAs(controller).Where(action => action is not BuildWonderDA)) action.ExcuteOutside(Model);
        }
    }

    [Theory]
    [InlineData(8, true)]
    [InlineData(72, false)]
    public void AnEventsBonusForACardIsShownOnlyToWhoBroughtTheCard(int card, bool isShown)
    {
        SingleBattleStartingBuffDBEntity bonus = new() { specialGeneralBuffId = "SoloStartMana", intParam = 20, intParamList = [card] };
        // The deck holds card 8 alone, so a bonus for card 72 finds no match and stays hidden.
        Player(0).cardControl.originCardList = [Model.GetCardDataByID(8, 1)];
        foreach (var action in Player(0).buffCarrier.AddBuff(new BringCardGainManaBuff(bonus, indexList: 0), Model)) action.ExcuteOutside(Model);
        Assert.Equal(isShown, Assert.Single(Player(0).buffCarrier.buffDictionary.Values).ShowBuffOnUI());
    }

    [Theory]
    [InlineData("B", "B")]
    [InlineData("C", "A")]
    [InlineData("X", "A")]
    public void APlayerGetsWhatHeMayChooseOrTheFirst(string wish, string granted)
    {
        // The first player may choose among the first two of three, so C is refused like the
        // unknown X. The second has no count and gets A even when he wishes for the listed B. The
        // third has no list and ends with empty_bless.
        controller.battleSetting = new BattleSetting
        {
            startRule = new() { byPlayersParams = new() { [0] = ["A", "B", "C"], [1] = ["A", "B"] }, byPlayerAllowCount = new() { [0] = 2 } },
        };
        foreach (var player in new[] { 0, 1, 2 })
            new StartGame_ChooseBless_PIAction(player, wish) { resultCode = GameOPResultCode.Success }.ExecuteAction(controller);
        Assert.Equal([granted, "A", "empty_bless"], controller.startGamePlayerSelection.Values);
    }

    [Theory]
    [InlineData("steady_income", "2 2 2")]
    [InlineData("late_bloomer", "0 1 2")]
    public void AnIncomeOfABlessingIsPaidEachTurn(string id, string paid)
    {
        var bless = BlessFactory.CreateBless(id)!;
        bless.SetOwner(0);
        foreach (var action in bless.GetDAs(controller).OfType<AddBuffDA>()) action.ExcuteOutside(Model);
        // Select is lazy: the three turns run inside string.Join, once and in order. The turn
        // count has to be set before OnTurnStart, as late_bloomer pays 0, 1 and 2 by it.
        var income = Enumerable.Range(1, 3).Select(round =>
        {
            Model.turnCount = round;
            return Player(0).buffCarrier.OnTurnStart(Model)?.OfType<ModifyManaDA>().Sum(static gain => gain.displayManaValue) ?? 0;
        });
        Assert.Equal(paid, string.Join(' ', income));
    }
}
