/*
 * Checks the seat that plays for a computer player: when it asks its decision maker, and what it
 * does with the answer, a failure or a battle that ends early. `Ask` puts a seat with a `Puppet`
 * into a bench battle and makes the battle fetch an action. Time passes only through `Step`, after
 * which the puppet either fails or keeps the callback for the test to call. Whether an answer
 * counted is read from the battle's queue of past inputs.
 */
namespace ZarnGame;

public class AISeatTests
{
    /// <summary>Decides what its test says, when it says so.</summary>
    private sealed class Puppet : AbstractAIDecisionMakerBaseClass
    {
        public readonly List<Action<PlayerInputActionBase>> Asked = [];
        public Exception? Failure { get; init; }

        public override async Task DecideActionFunction(
            PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
        {
            // Failing and recording come after the base's part has completed, so an entry in
            // `Asked` also tells that the wait is over.
            await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
            if (Failure != null) throw Failure;
            Asked.Add(callBack!);
        }
    }

    private static (BenchBattle Battle, Puppet Mind, LocalAIBattleInput Seat) Ask(Puppet mind)
    {
        var battle = new BenchBattle();
        mind.Init(new AIPlayerData { aiUseCardInterval = 1.5f });
        var seat = new LocalAIBattleInput { aiDecisionMaker = mind };
        // The seat needs its player and battle, and its place among the inputs, before
        // `FetchNextAction`, because that call is what asks it.
        seat.SetData(battle.runtimeModel.players[0], battle);
        battle.playerInputs[0] = seat;
        battle.FetchNextAction();
        return (battle, mind, seat);
    }

    private static bool HasThrown(BenchBattle battle) => battle.pastPIAQueue.Any(static pia => pia is RollDicePIAction);

    [Fact]
    public void ItTakesItsTimeAndAnswersOnce()
    {
        var (battle, mind, _) = Ask(new());
        // 1.4 seconds are less than the interval of 1.5, and the 0.2 added below make 1.6. The
        // steps of 0 add no time; they let run what the step before has released.
        battle.Step(1.4);
        battle.Step(0);
        Assert.Empty(mind.Asked);
        battle.Step(0.2);
        battle.Step(0);
        var answer = Assert.Single(mind.Asked);
        answer(new RollDicePIAction(0));
        Assert.True(HasThrown(battle));

        // The next player is asked now; whatever comes late is for nothing.
        var inputs = battle.pastPIAQueue.Count;
        // The same callback is used twice. The second call must leave the queue as it is, or it
        // would act in the turn of somebody else.
        answer(new RollDicePIAction(0));
        Assert.Equal(inputs, battle.pastPIAQueue.Count);
    }

    [Fact]
    public void ADecisionThatFailsIsLoggedAndThrowsTheDice()
    {
        var errors = ErrorLog.During("no idea", static () =>
        {
            var (battle, _, _) = Ask(new() { Failure = new InvalidOperationException("no idea") });
            battle.Step(2);
            battle.Step(0);
            // A decision maker that throws must not leave the battle waiting for an input, so the
            // seat throws the dice in its place.
            Assert.True(HasThrown(battle));
        });
        Assert.Contains(errors, static error => error.Contains("no idea"));
    }

    [Fact]
    public void NobodyThinksOnAfterTheBattleIsTakenAway()
    {
        var (battle, mind, seat) = Ask(new());
        battle.Step(2);
        // The time for thinking has already passed, but the decision hasn't gone on yet. Leaving
        // in between must stop it: neither is the puppet asked nor are dice thrown.
        seat.Leave();
        battle.Step(0);
        Assert.Empty(mind.Asked);
        Assert.False(HasThrown(battle));
    }

    /// <summary>The others build what they like.</summary>
    [Theory]
    [InlineData(EAIUsingCardType.UsingCardWithMaxEfficiency, EWonderType.MissileBase)]
    [InlineData(EAIUsingCardType.UsingCardWithMiddleUpEfficiency, EWonderType.FinancialCenter)]
    public void TheBestPlayersBuildWhatHelpsMost(EAIUsingCardType type, EWonderType built)
    {
        ShippedContent.Load();
        var (battle, mind, _) = Ask(new());
        mind.AIPlayer.aiUsingCardType = type;
        // The preference is the same in both cases. With maximum efficiency it is overruled by
        // `MissileBase`, while the other type follows it.
        mind.AIPlayer.preferWonder = EWonderType.FinancialCenter;
        var wonder = new WonderSundry { index = 1 };
        // Both models hold the same wonder object, so it doesn't matter in which of them the
        // building takes place.
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel })
            model.mapData.runtimeSundryObjects[1] = model.mapData.runtimeWonderObjects[1] = wonder;
        battle.dataModel.players[0].currentMana = 50;
        battle.dataModel.players[0].info.forceMaxLife = battle.runtimeModel.players[0].info.forceMaxLife = 3000;
        battle.Run(controller => controller.EnqueueDisplayAction(
            new SelectBuildWonderDA(0, 1, [EWonderType.TacticCenter, EWonderType.MissileBase, EWonderType.FinancialCenter], originLevel: 0, canCancel: true)));
        battle.Step(1);
        Assert.Equal(built, wonder.wonderType);
    }

    [Fact]
    public void ThePersonalityNamesItsDecisionMaker()
    {
        ShippedContent.Load();
        foreach (var personality in AI_PersonalityExcelManager.Instance.GetList())
        {
            var seat = new LocalAIBattleInput();
            seat.InitDecisionMakerAndSetAI(BattlePlayerInfo.GetAIPlayerInfo(personality.personalityID, false, EAICardUsageLimit.Rank4).aIPlayerData);
            // The table holds class names as text. A name without a matching class would otherwise
            // show up only once that personality plays.
            Assert.Equal(personality.DecisionMakerClassName(EAICardUsageLimit.Rank4), seat.aiDecisionMaker?.GetType().FullName);
        }
    }
}
