namespace ZarnGame;

public class ImaginaryWalkTests
{
    /// <summary>The rules of a walk, up to the end of the turn.</summary>
    private sealed class RealWalk : BattleController
    {
        private string? m_result;

        public RealWalk(BattleModel model)
        {
            battleSetting = new();
            dataModel = model.CopyLazilyToPlayOn();
            dataModel.modelState = EBattleModelState.WaitingSystemAction;
            OnBrokenStep = static (_, exception) => throw exception;
        }

        /// <returns>How everybody stands then; <c>null</c> if the walk asks something, or ends the battle.</returns>
        public string? Go(int steps)
        {
            new RollDicePIAction(dataModel.currentPlayerIndex) { diceList = [steps], modelRandomValue = dataModel.storeRandomValue }.ExecuteAction(this);
            return m_result;
        }

        public override bool EnqueueDisplayAction(DisplayActionBase da)
        {
            if (da is SomeoneTurnEndDA) m_result ??= Describe(dataModel);
            var stops = base.EnqueueDisplayAction(da);
            displayActionQueue.Clear();
            return stops;
        }
    }

    private static string Describe(BattleModel model) =>
        string.Join('\n', model.players.Select(static player => $"{player.currentLife} {player.currentMana} {player.currentSlot?.GetCoordinate()}"));

    /// <summary>
    /// Computer players would misjudge every card that leads somebody somewhere. Rare chains of effects, such as those of a gravity bomb, may end otherwise:
    /// about one walk in 3,000.
    /// </summary>
    [Fact]
    public void AnImaginaryWalkEndsAsTheRealOne()
    {
        var (compared, different) = (0, new List<string>());
        for (var seed = 0; seed < 300; seed++)
            RandomBattle.Play(seed, new RandomSetup { Players = 2 }.Make, battle =>
            {
                var model = battle.dataModel;
                if (model.modelState != EBattleModelState.AcceptInputAction || model.getCurrentPlayer() is not { currentSlot: not null } walker) return;
                // A spirit that leaves at the turn's end still acts in it.
                if (walker.buffCarrier.buffDictionary.Values.Any(static buff => buff is GodBuffBase)) return;
                foreach (var steps in AbstractAIDecisionMakerFunctions.PossibleMoves(walker))
                {
                    if (new RealWalk(model).Go(steps) is not { } real) continue;
                    var copy = model.CopyLazily();
                    ImaginaryWalk.Move(copy, copy.players[walker.playerIndex], steps);
                    // What buffs do at a turn's end belongs to their own worth.
                    foreach (var change in copy.players[walker.playerIndex].CreateTurnEndDA(copy))
                        if (change is not SomeoneTurnEndDA) change.ExcuteOutside(copy);
                    compared++;
                    if (Describe(copy) != real) different.Add($"seed {seed}, round {model.turnCount}, {steps} steps: {Describe(copy)} instead of {real}");
                }
            });
        Assert.True(compared > 500);
        Assert.True(different.Count <= compared / 1000, $"{different.Count} of {compared}\n{string.Join('\n', different.Take(5))}");
    }
}
