/*
 * Checks what happens when a turn or a round begins: mana, skill reminders, buffs that act or
 * count down, and deaths that pass the turn on. The bench battle has three players, kept in
 * `dataModel` and again in `runtimeModel`, so the setup goes through `EveryCopy` to keep both
 * alike. An input action then drives the battle, and the outcome is read from the models and their
 * lists of past actions. The last tests cover undoing the turn actions and restoring recorded
 * ones.
 */
namespace ZarnGame;

public class TurnStartTests
{
    private readonly BenchBattle battle = new(players: 3);

    public TurnStartTests()
    {
        ShippedContent.Load();
        foreach (var player in EveryCopy()) player.activeSkillCard = new CharacterActiveSkillCardBase();
    }

    private IEnumerable<PlayerBase> EveryCopy() => battle.dataModel.players.Concat(battle.runtimeModel.players);

    private void StartTurn(int player) => battle.EnqueuePlayerInputAction(new PlayerStartTurnPIAction(player));

    /// <summary>
    /// Joins each cut-in's id and parameter in the order in which they ran, so an expected string
    /// checks order and number as well.
    /// </summary>
    private string Reminders() => string.Join(' ', battle.runtimeModel.allPastDA.OfType<CutInDA>().Select(cutIn => $"{cutIn.dataId}:{cutIn.param}"));

    /// <summary>
    /// The values are those before the turn begins, which takes one off. With 1 left the skill
    /// becomes ready, with 2 left one turn remains. A full cooldown of 4, a skill that is ready
    /// already and one without cooldown bring no reminder.
    /// </summary>
    [Theory]
    [InlineData(4, 1, 7, "R2:0 SkillReadyCutIn:0")]
    [InlineData(4, 2, 8, "R2:0 SkillCoolDownCutIn:1")]
    [InlineData(4, 4, 8, "R2:0")]
    [InlineData(4, 0, 7, "R2:0")]
    [InlineData(0, 1, 5, "R2:0")]
    public void TheSkillReminderFollowsTheRemainingCooldown(int cooldown, int turnsLeft, int round, string reminders)
    {
        foreach (var skill in EveryCopy().Select(static player => player.activeSkillCard))
        {
            skill.CD = cooldown;
            skill.turnLeft = turnsLeft;
            skill.IsSkillUsable = turnsLeft == 0;
        }
        battle.dataModel.turnCount = battle.runtimeModel.turnCount = round;
        StartTurn(1);

        Assert.Empty(battle.Broken);
        Assert.Equal(reminders, Reminders());
        Assert.Equal((1, EBattleModelState.AcceptInputAction), (battle.runtimeModel.currentPlayerIndex, battle.runtimeModel.modelState));
        // The player starts without mana, so what he holds is just the round's income.
        Assert.Equal(ManaExcelManager.Instance.GetManaGained(round), battle.runtimeModel.players[1].currentMana);
        Assert.Equal(["act"], battle.Seats[1].Heard);
    }

    /// <summary>
    /// Has no behaviour of its own; the type alone must be enough to stop the income.
    /// </summary>
    private sealed class Blocked : AbilityBuffBase
    {
        public Blocked() => buffType = EBuffType.BlockFunds;
    }

    private sealed class Poison : AbilityBuffBase
    {
        /// <summary>
        /// The change finds its player by index in the model it is run on, so the one action works
        /// on both. `MayKill` marks that somebody may die of it.
        /// </summary>
        public override List<DisplayActionBase> OnTurnStart(BattleModel model) =>
            [new Change(at => at.players[buffCarrier.ownerPlayer.playerIndex].currentLife = 0) { MayKill = true }];
    }

    /// <summary>
    /// Takes a factory, since a buff belongs to one carrier and counts down there.
    /// </summary>
    private void Give(int player, Func<AbilityBuffBase> buff)
    {
        foreach (var copy in EveryCopy().Where(copy => copy.playerIndex == player)) copy.buffCarrier.AddPlayerPassiveBuff(buff());
    }

    [Fact]
    public void BlockedFundsGiveNoMana()
    {
        Give(1, () => new Blocked());
        StartTurn(1);
        Assert.Equal(0, battle.runtimeModel.players[1].currentMana);
        // The mana step still runs and shows 0; it isn't left out.
        Assert.Equal(0, battle.runtimeModel.allPastDA.OfType<ModifyManaDA>().Single().displayManaValue);
    }

    [Fact]
    public void WhoDiesAtHisTurnsStartHasNoTurn()
    {
        Give(1, () => new Poison());
        StartTurn(1);
        Assert.Empty(battle.Broken);
        // Player 1 dies before his own `SomeoneTurnStartDA`, so player 2's is the one that
        // appears.
        Assert.Equal([2], battle.dataModel.allPastDA.OfType<SomeoneTurnStartDA>().Select(start => start.playerIndex));
        Assert.Equal((2, 2), (battle.dataModel.currentPlayerIndex, battle.runtimeModel.currentPlayerIndex));
    }

    /// <summary>On the way, or by a card before the throw.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AWallCountsTheTurnInWhichAnEnemyDies(bool isOnTheWay)
    {
        Give(1, static () => new WallBuff(2, 30, EBuffType.None, casterIndex: 1));
        battle.Run(steps =>
        {
            steps.EnqueueDisplayAction(new Change(static at => at.players[0].currentLife = 0) { MayKill = true });
            // Without this call the death of the player whose turn it is must pass the turn on by
            // itself. Either way the wall goes from 2 rounds to 1, counted once.
            if (isOnTheWay) steps.MainSequence_SomeoneTurnEnd(steps.dataModel.players[0]);
        });
        Assert.Empty(battle.Broken);
        Assert.Equal((1, 1), (battle.dataModel.currentPlayerIndex, battle.dataModel.players[1].buffCarrier.buffDictionary.Values.Single().RoundCount));
    }

    [Fact]
    public void AWallCountsTheTurnInWhichAnEnemyGivesUp()
    {
        Give(1, static () => new WallBuff(2, 30, EBuffType.None, casterIndex: 1));
        // Giving up also ends the turn, and the wall must count it as it does a death.
        battle.EnqueuePlayerInputAction(new ConcedePIAction(0, EConcedeAction.WantToConcede));
        Assert.Empty(battle.Broken);
        Assert.Equal((1, 1), (battle.dataModel.currentPlayerIndex, battle.dataModel.players[1].buffCarrier.buffDictionary.Values.Single().RoundCount));
    }

    [Fact]
    public void TheLastRoundsAreAnnouncedOnce()
    {
        var announced = new List<int>();
        for (var round = 1; round <= 12; round++)
        {
            // Puts both models at the end of the round before, with the last player's turn, so
            // that the action opens exactly `round` with player 0.
            battle.dataModel.turnCount = battle.runtimeModel.turnCount = round - 1;
            battle.dataModel.currentPlayerIndex = battle.runtimeModel.currentPlayerIndex = 2;
            // Clears earlier cut-ins, or an announcement from round 10 would be seen again in 11
            // and 12.
            battle.runtimeModel.allPastDA.Clear();
            battle.EnqueuePlayerInputAction(new StartTurnPIAction());
            Assert.Equal((round, 0), (battle.runtimeModel.turnCount, battle.runtimeModel.currentPlayerIndex));
            if (Reminders().StartsWith("R1")) announced.Add(round);
        }
        Assert.Equal([10], announced);
    }

    [Fact]
    public void TurnActionsCanBeTakenBack()
    {
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            (int, int, EBattleModelState) State() => (model.turnCount, model.currentPlayerIndex, model.modelState);
            DisplayActionBase[] actions = [new TurnStartDA(5), new SomeoneTurnStartDA(1, 20), new SomeoneTurnEndDA(1)];
            var before = State();
            foreach (var action in actions) action.ExcuteOutside(model);
            // After the same actions the models differ in state: `dataModel` waits for the system,
            // while `runtimeModel` takes input.
            Assert.Equal((5, 1, model == battle.dataModel ? EBattleModelState.WaitingSystemAction : EBattleModelState.AcceptInputAction), State());
            foreach (var action in actions.Reverse()) action.UndoOutside(model);
            Assert.Equal(before, State());
        }
        Assert.Contains("index=7,max=3", Assert.Throws<DAExecuteExcetion>(() => new SomeoneTurnStartDA(7, 20).Execute(battle.dataModel)).reason);
    }

    /// <summary>
    /// Values such as 0.1 + 0.2 and 1 / 3 come back equal only if the record keeps all their
    /// digits, and 1e-9 tests the exponent form. A rounded random value would let a replay drift
    /// from the battle.
    /// </summary>
    public static TheoryData<PlayerInputActionBase> Recorded =>
    [
        new InitGamePIAction { seed = 40319 },
        new StartTurnPIAction { turnCount = 3, randomValues = [0.1 + 0.2, 1 / 3d, 1e-9] },
        new PlayerStartTurnPIAction(2) { randomValues = [0.1 + 0.2, 1 / 3d, 0] },
        new GameOverPIAction(1, isTimeUp: true),
        new ConcedePIAction(1, EConcedeAction.WantToLeave),
    ];

    [Theory]
    [MemberData(nameof(Recorded))]
    public void ARecordRowKeepsWhatAReplayNeeds(PlayerInputActionBase sent)
    {
        var row = sent.getRecord();
        // The class name in the row decides which action is created, and that action then reads
        // its own fields from the row.
        var restored = PIAObjectCreator.getObjectInstance(row.className)!;
        restored.AbsorbRecord(row);
        // The replay writer numbers the rows. The system's actions speak for no player, which isn't in them.
        restored.piaIndex = sent.piaIndex;
        restored.playerIndex = sent.playerIndex;
        Assert.Equivalent(sent, restored);
    }
}
