/*
 * Holds `IncomeForecast.NextOf` against the mana that a battle then really pays.
 * `WhatIsForecastComes` puts the same buffs on both models, asks once in the player's own turn and
 * once in the rival's, then ends the rival's turn so that the next round begins. Both forecasts
 * and the real gain must agree, so a change to how income is paid needs the same change in the
 * forecast. The other tests cover a freeze that ends and the last round.
 */
namespace ZarnGame;

public class IncomeForecastTests
{
    private const int LastRound = 12;

    /// <summary>
    /// Factories rather than buffs, so that each model gets an instance of its own and counting
    /// down in one doesn't touch the other.
    /// </summary>
    private static readonly Dictionary<string, Func<AbilityBuffBase>> Buffs = new()
    {
        ["bonus"] = static () => new AdditionalManaPerTurnBuff(new() { intParam = 5 }, 0),
        ["piggy"] = static () => new GodWealthBuff(casterIndex: 0, roundCount: 2, manaBuffValue: 40, duplicateCardLv: 1, duplicateCardCount: 0),
        ["piggy leaves"] = static () => new GodWealthBuff(casterIndex: 0, roundCount: 1, manaBuffValue: 40, duplicateCardLv: 1, duplicateCardCount: 0),
        ["rival's piggy leaves"] = static () => new GodWealthBuff(casterIndex: 1, roundCount: 1, manaBuffValue: 40, duplicateCardLv: 1, duplicateCardCount: 0),
        ["fairy"] = static () => new GodFairyBuff(casterIndex: 0, roundCount: 2, mana: 7),
        ["blocked"] = static () => new BlockFundBuff(1),
        ["fewer"] = static () => new FixedManaLossBuff(3),
        ["in round 5"] = static () => new TargetTurnManaBuff(5, 12),
        ["turn end"] = static () => new TurnEndModifyManaBuff(3, 9),
    };

    /// <summary>
    /// Both ends of a row count: round 4 still pays 15 and round 5 already 20.
    /// </summary>
    public IncomeForecastTests() => Tables.Use<ManaExcelEntity>(
        new() { id = 1, startTurn = 1, endTurn = 4, manaGained = 15 }, new() { id = 2, startTurn = 5, endTurn = LastRound, manaGained = 20 });

    /// <summary>
    /// The round given is the current one, so the income is that of the next: from round 4 it is
    /// 20. The piggy adds 40 percent on top of the bonus, (15 + 5) * 1.4 = 28, and nothing in the
    /// round in which it runs out or if the rival cast it. The buff for round 5 pays when going
    /// from 4 to 5, not from 5 to 6.
    /// </summary>
    [Theory]
    [InlineData(1, "", 15)]
    [InlineData(4, "", 20)]
    [InlineData(4, "bonus", 25)]
    [InlineData(1, "piggy", 21)]
    [InlineData(1, "piggy, bonus", 28)]
    [InlineData(1, "piggy leaves", 15)]
    [InlineData(1, "rival's piggy leaves", 15)]
    [InlineData(1, "fairy", 22)]
    [InlineData(1, "blocked", 0)]
    [InlineData(1, "fewer", 12)]
    [InlineData(4, "in round 5", 32)]
    [InlineData(5, "in round 5", 20)]
    [InlineData(1, "turn end", 15)]
    public void WhatIsForecastComes(int round, string buffs, int mana)
    {
        BenchBattle battle = new();
        var self = battle.dataModel.players[0];
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            model.turnCount = round;
            model.players[0].currentMana = 30;
            foreach (var buff in buffs.Split(", ", StringSplitOptions.RemoveEmptyEntries)) model.players[0].buffCarrier.AddPlayerPassiveBuff(Buffs[buff]());
        }

        var inOwnTurn = IncomeForecast.NextOf(battle.runtimeModel, 0, LastRound);
        battle.Run(static steps => steps.MainSequence_SomeoneTurnEnd(steps.dataModel.players[0]));
        var inRivalsTurn = IncomeForecast.NextOf(battle.runtimeModel, 0, LastRound);
        // Read after the player's own turn end, so mana that changes there, as "turn end" may do,
        // doesn't count as income.
        var before = self.currentMana;
        // The rival's turn is ended directly and not through a player's action, so the state is
        // set by hand.
        battle.dataModel.modelState = EBattleModelState.WaitingSystemAction;
        battle.Run(static steps => steps.MainSequence_SomeoneTurnEnd(steps.dataModel.players[1]));

        Assert.Empty(battle.Broken);
        Assert.Equal((round + 1, 0), (battle.dataModel.turnCount, battle.dataModel.currentPlayerIndex));
        Assert.Equal((mana, mana, mana), (inOwnTurn, inRivalsTurn, self.currentMana - before));
    }

    /// <summary>When a freeze ends, its holder gets another buff, beside those that the battle has given and shown.</summary>
    [Fact]
    public void AFrozenPlayersIncomeIsForecast()
    {
        BenchBattle battle = new();
        battle.Run(static steps => steps.EnqueueDisplayActionList([new AddBuffDA(
            0, steps.dataModel.players[0].buffCarrier.GetNextCounter(), new FreezeBuff(1), showAnimation: false)]));
        Assert.Single(battle.runtimeModel.players[0].buffCarrier.buffDictionary);
        Assert.Equal(15, IncomeForecast.NextOf(battle.runtimeModel, 0, LastRound));
    }

    /// <summary>
    /// Player 0 has had his turn in round 12 and gets nothing more; player 1 still has his to come,
    /// with 20.
    /// </summary>
    [Fact]
    public void NothingComesAfterTheLastRound()
    {
        BenchBattle battle = new();
        battle.runtimeModel.turnCount = LastRound;
        Assert.Equal((0, 20), (IncomeForecast.NextOf(battle.runtimeModel, 0, LastRound), IncomeForecast.NextOf(battle.runtimeModel, 1, LastRound)));
    }
}
