/*
 * Checks how buffs are added, replaced, counted down, passed on, removed and taken back. A carrier
 * answers a call with a list of display actions, or null when there is nothing to do; Run executes
 * them on the model and gives their class names, so a test can compare both the plan and what it
 * leaves in buffDictionary. The model is built by hand, without a controller or shipped tables.
 * Buffs get ids counting up from 0 for their carrier, and some tests rely on these numbers.
 */
namespace ZarnGame;

public class BuffCarrierTests
{
    private readonly BattleModel model = new();

    public BuffCarrierTests()
    {
        // Six slots in a row, x from 0 to 5. The players stand at 0, 2 and 4, so neighbours are
        // two slots apart, which the passing test needs. The map has to be initialised before
        // getSlot is asked.
        model.mapData = new FullMapData { originListData = [.. Enumerable.Range(0, 6).Select(i => new MapGridSlot(i, 0, null, i))] };
        model.mapData.init();
        for (var i = 0; i < 3; i++)
        {
            var player = new PlayerBase(i) { currentSlot = model.mapData.getSlot(i * 2, 0) };
            player.buffCarrier.Init(player);
            // Three different races make everybody the enemy of the others.
            player.info.belongRace = i;
            model.players.Add(player);
        }
        model.InitLogger();
    }

    private BuffCarrier this[int player] => model.players[player].buffCarrier;

    /// <summary>Applies actions as the controller does, and gives their names.</summary>
    private string[] Run(List<DisplayActionBase>? actions)
    {
        if (actions == null) return [];
        foreach (var action in actions) action.Execute(model);
        return [.. actions.Select(action => action.GetType().Name)];
    }

    /// <summary>
    /// No player has the index int.MinValue, so a buff added this way has no caster among them.
    /// </summary>
    private string[] Add(int player, AbilityBuffBase buff, bool exclusive = true) => Run(this[player].AddBuff(buff, model, int.MinValue, exclusive));

    [Fact]
    public void AnExclusiveBuffDropsTheOldOnesOfItsClass()
    {
        // The second StunGun drops the first, with id 0. The Helmet mark isn't exclusive and
        // spares the StunGun, and OtherMark spares the other Helmet, since the class counts and
        // not the buff type. Ids 1, 2 and 3 are left.
        Assert.Equal([nameof(AddBuffDA)], Add(0, new Mark(EBuffType.StunGun)));
        Assert.Equal([nameof(RemoveBuffDA), nameof(AddBuffDA)], Add(0, new Mark(EBuffType.StunGun)));
        Assert.Equal([nameof(AddBuffDA)], Add(0, new Mark(EBuffType.Helmet), exclusive: false));
        Assert.Equal([nameof(AddBuffDA)], Add(0, new OtherMark(EBuffType.Helmet)));
        Assert.Equal([1, 2, 3], this[0].buffDictionary.Keys);
    }

    [Fact]
    public void ABuffCountsDownAndEndsAtItsLastRoundWithOneRemoval()
    {
        // The rounds go from 3 to 2 to 1. At the third turn end the mark removes itself just when
        // its count runs out as well, and this must not give two removals.
        Add(0, new Mark(EBuffType.Energy, EBuffSustainRule.TurnEnd, rounds: 3) { EndsItself = true });
        Assert.Equal([nameof(BuffTurnCountDownDA)], Run(this[0].OnTurnEnd(model)));
        Assert.Null(this[0].OnTurnStart(model));
        Run(this[0].OnTurnEnd(model));
        Assert.Equal([nameof(RemoveBuffDA)], Run(this[0].OnTurnEnd(model)));
        Assert.Empty(this[0].buffDictionary);
    }

    /// <summary>So it holds off as many turns in a party as in a duel.</summary>
    [Fact]
    public void CoverCountsTheTurnsOfEnemies()
    {
        Add(0, new Mark(EBuffType.Energy, EBuffSustainRule.EnemyTurnEnd, rounds: 2));
        // The holder's own turn doesn't count. The turns of players 1 and 2 use up both rounds.
        Assert.Null(this[0].GodBuffTurnCountDown(model, 0));
        Run(this[0].GodBuffTurnCountDown(model, 1));
        Run(this[0].GodBuffTurnCountDown(model, 2));
        Assert.Empty(this[0].buffDictionary);
    }

    [Fact]
    public void SpiritsCountAtTheirCastersTurnEndAndLeaveWithHim()
    {
        // The holder is player 0 and the caster player 2, so neither the holder's turn end nor a
        // countdown for player 0 touches the spirit. When player 2's spirits are removed, the
        // plain Energy mark stays.
        Add(0, new Spirit(EGodType.Demon, rounds: 2, caster: 2));
        Assert.Null(this[0].OnTurnEnd(model));
        Assert.Null(this[0].GodBuffTurnCountDown(model, 0));
        Assert.Equal([nameof(BuffTurnCountDownDA)], Run(this[0].GodBuffTurnCountDown(model, 2)));
        Add(0, new Mark(EBuffType.Energy));
        Run(this[0].RemoveAllGodBuffFromPlayer(model, 2));
        Assert.Equal([EBuffType.Energy], this[0].buffDictionary.Values.Select(buff => buff.BuffType));
    }

    [Fact]
    public void AnAllyGodSecretAbsorbsABadGodAndTakesAGoodOneFromAnEnemy()
    {
        string[] answer = [nameof(RemoveBuffDA), nameof(CutInDA), nameof(ReflectDamageDA)];
        Add(0, new Mark(EBuffType.AllayGod));
        // Names lists the actions without executing them, so the secret is still in the dictionary
        // when the next spirit comes.
        Assert.Equal(answer, Names(this[0].AddBuff(new Spirit(EGodType.Demon), model, 1, true)));
        // The secret is spent, though its removal hasn't run yet.
        Assert.Equal([nameof(AddBuffDA)], Names(this[0].AddBuff(new Spirit(EGodType.Demon), model, 1, true)));

        Add(1, new Mark(EBuffType.AllayGod));
        Add(2, new Mark(EBuffType.AllayGod));
        // The range runs the removal alone. It takes the secret of player 1, while player 2 keeps
        // his: one good spirit uses up one secret.
        Assert.Equal(answer, Run(this[0].AddBuff(new Spirit(EGodType.Angel), model, 1, true)[..1]).Concat(answer[1..]));
        Assert.Equal((0, 1), (this[1].buffDictionary.Count, this[2].buffDictionary.Count));

        static string[] Names(List<DisplayActionBase> actions) => [.. actions.Select(action => action.GetType().Name)];
    }

    [Fact]
    public void ActionsCanBeTakenBack()
    {
        Add(0, new Mark(EBuffType.Energy, EBuffSustainRule.TurnEnd, rounds: 5));
        var countDown = new BuffTurnCountDownDA(0, 0, null);
        countDown.Execute(model);
        Assert.Equal(4, this[0].buffDictionary[0].RoundCount);
        countDown.Undo(model);
        Assert.Equal(5, this[0].buffDictionary[0].RoundCount);

        // With the buff gone, a countdown and its undo pass silently, whereas removing an unknown
        // id throws. Undoing the removal must also clear hasRemoved, or the buff would come back
        // as a spent one.
        var removal = this[0].buffDictionary[0].OnRemoveSelf(model)[0];
        removal.Execute(model);
        countDown.Execute(model);
        countDown.Undo(model);
        Assert.Empty(this[0].buffDictionary);
        removal.Undo(model);
        Assert.False(this[0].buffDictionary[0].hasRemoved);
        Assert.Contains("buffId Not exist:7", Assert.Throws<DAExecuteExcetion>(() => new RemoveBuffDA(0, 7).Execute(model)).Message);

        // The second list is laid over the first by position: 5 takes the place of 1, -4 leaves a
        // 0, and the third throw keeps its 3.
        Run([new ApplyDiceBuffDA(0, [new(1), new(2), new(3)])]);
        Run([new ApplyDiceBuffDA(0, [new(5), new(-4)])]);
        Assert.Equal([5, 0, 3], model.players[0].diceBuffQueue.Select(dice => dice.diceValue));
    }

    [Fact]
    public void APassedBuffGoesToTheNearestPlayerAndEndsWithItsLastPass()
    {
        // Players 0 and 2 are equally near to player 1, and the stored 0.75 decides for player 2.
        // The second pass is the last, so at his turn end the buff is removed and WhenCountToZero
        // adds its action.
        Add(1, new Hot(passes: 2, reach: 2));
        model.storeRandomValue = 0.75;
        Run(this[1].OnTurnEnd(model));
        Assert.Equal((0, 1), (this[1].buffDictionary.Count, this[2].buffDictionary.Count));
        Assert.Equal([nameof(RemoveBuffDA), nameof(AwakeBuffDA)], Run(this[2].OnTurnEnd(model)));

        // Nobody stands within one slot, so the buff stays where it is, but the pass is still
        // counted: 2 becomes 1.
        Add(1, new Hot(passes: 2, reach: 1));
        Run(this[1].OnTurnEnd(model));
        Assert.Equal(1, this[1].buffDictionary.Values.Single().RoundCount);
    }

    private class Mark : AbilityBuffBase
    {
        /// <summary>
        /// Makes the mark ask for its own removal in its last round, beside the carrier's
        /// countdown.
        /// </summary>
        public bool EndsItself;

        public Mark(EBuffType type, EBuffSustainRule rule = EBuffSustainRule.Infinity, int rounds = 0) =>
            (buffType, mBuffSustainRule, roundCount) = (type, rule, rounds);

        public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) =>
            EndsItself && roundCount == 1 ? OnRemoveSelf(battleModel) : null;
    }

    private sealed class OtherMark(EBuffType type) : Mark(type);

    private sealed class Spirit : GodBuffBase
    {
        public Spirit(EGodType god, int rounds = 1, int caster = 0) : base(rounds, caster)
        {
            godKey = god;
            // The sign of the god's value decides whether the spirit counts as good or bad.
            utilityType = god > 0 ? EBuffUtilityType.PositiveSpirit : EBuffUtilityType.NegativeSpirit;
        }
    }

    private sealed class Hot(int passes, int reach) : AutoPassBuffBase(passes, new DistanceStruct(EDistanceRule.Diamond, reach))
    {
        public override List<DisplayActionBase> WhenCountToZero(BattleModel model, PlayerBase targetPlayer) =>
            [new AwakeBuffDA(targetPlayer.playerIndex)];
    }
}
