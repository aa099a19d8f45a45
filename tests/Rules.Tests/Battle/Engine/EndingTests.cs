/*
 * Covers how battles end: by deaths, by the round limit, by giving up and by leaving. Most tests
 * build a BenchBattle with one team number per player, let hits or concessions run through the
 * input queue, and read winnerRace and the ranks written to playerInfoList. A winner of -1 means
 * that no team has won. TimeIsUp and CheckGameOver are also called directly, to see what they
 * decide without an input.
 */
namespace ZarnGame;

public class EndingTests
{
    private static BenchBattle Battle(params int[] teams)
    {
        var battle = new BenchBattle(teams.Length);
        foreach (var (info, team) in battle.battleSetting.playerInfoList.Zip(teams))
        {
            info.belongRace = team;
            info.canUseActiveSkill = false;
        }
        return battle;
    }

    /// <summary>
    /// Takes the life of the given players in a single action, so they fall at the same moment.
    /// MayKill asks for the death check, without which nobody would be declared dead.
    /// </summary>
    private static void Hit(BattleController battle, params int[] players) => battle.EnqueueDisplayAction(new Change(model =>
    {
        foreach (var player in players) model.players[player].currentLife = 0;
    }) { MayKill = true });

    /// <summary>
    /// Reads "2=" for a tied second rank, and 0 for a player who has no rank yet.
    /// </summary>
    private static string Ranks(BattleController battle) => string.Join(
        ' ', battle.battleSetting.playerInfoList.Select(info => info.rank + (info.isTie ? "=" : "")));

    /// <param name="hits">Rounds of hits, such as "0 12": player 0, then players 1 and 2 at once.</param>
    [Theory]
    [InlineData("01", "1", 0, "1 2")]
    [InlineData("01", "01", -1, "2= 2=")]
    [InlineData("0123", "2 0 3", 1, "3 1 4 2")]
    [InlineData("0123", "12 0", 3, "2 4 4 1")]
    [InlineData("0123", "01 23", -1, "4 4 2 2")]
    [InlineData("0101", "0 13", 0, "1 2 1 2")]
    public void TeamsAreRankedAsTheyFall(string teams, string hits, int winner, string ranks)
    {
        var battle = Battle([.. teams.Select(team => team - '0')]);
        // Each group is an input of its own, so its deaths are settled before the next. A falling
        // team gets the number of teams that stood before the hit: with "12 0" among four, players
        // 1 and 2 both get 4, player 0 gets 2, and player 3 is left with 1.
        foreach (var hit in hits.Split(' ')) battle.Run(controller => Hit(controller, [.. hit.Select(player => player - '0')]));

        Assert.Empty(battle.Broken);
        Assert.Equal(EBattleModelState.Finish, battle.runtimeModel.modelState);
        Assert.Equal((winner, ranks), (battle.winnerRace, Ranks(battle)));
        // Without a winner the number is -1, which no team has, so the result must be false for
        // everybody.
        Assert.All(battle.dataModel.players, player => Assert.Equal(
            player.info.belongRace == winner, battle.dataModel.logger.GetBoolLog(ELogType.GameResult, player.playerIndex)));
    }

    /// <summary>A hit from another source finds the duel decided, and is a death of its own in a party.</summary>
    [Theory]
    [InlineData("01", EDamageSourceType.Missile, "2= 2=")]
    [InlineData("01", EDamageSourceType.Bomb, "2 1")]
    [InlineData("0123", EDamageSourceType.Missile, "4 4 0 0")]
    [InlineData("0123", EDamageSourceType.Bomb, "4 3 0 0")]
    public void WhomOneBlowKillsFallTogether(string teams, EDamageSourceType sourceOfSecond, string ranks)
    {
        var battle = Battle([.. teams.Select(team => team - '0')]);
        // Both kills are in one list, so the second is still to come when the first player dies.
        // With the same source they count as one blow despite the wait between them. With another
        // source, player 0 is ranked first, and in a duel that already makes player 1 the winner.
        // In the party, the two survivors keep 0 because the battle goes on.
        battle.Run(controller => controller.EnqueueDisplayActionList(
            [Kill(0, EDamageSourceType.Missile), new WaitSecDA(1), Kill(1, sourceOfSecond), new WaitSecDA(1)]));
        Assert.Empty(battle.Broken);
        Assert.Equal(ranks, Ranks(battle));

        static Missile_GroupDA Kill(int player, EDamageSourceType source) => new(0, 0, [new PlainHit(player, source)]);
    }

    /// <summary>Asks no hero for their strength.</summary>
    private sealed class PlainHit(int player, EDamageSourceType source) : ReceiveDamageDA(
        player, new DamageData(source) { originValue = 500, canBeAmplifie = false, canBeDefense = false })
    {
        // Takes the damage as it stands. The players here have no hero to ask, and 500 is more
        // than their 100 life.
        public override void PrepareSubActions(BattleModel model) => finalDamage = damage;
    }

    [Theory]
    [InlineData("01", "31 30", 0, "1 2")]
    [InlineData("01", "30 30", -1, "2= 2=")]
    [InlineData("012", "20 30 20", 1, "3 1 3")]
    [InlineData("012", "30 10 30", -1, "2= 3 2=")]
    [InlineData("0101", "10 25 20 0", 0, "1 2 1 2")]
    [InlineData("01", "0 0", -1, "0 0")]
    public void AtTheRoundLimitTheTeamWithMostLifeWins(string teams, string lives, int winner, string ranks)
    {
        var battle = Battle([.. teams.Select(team => team - '0')]);
        // Lives are set without a death check. What counts is the sum per team: with "10 25 20 0",
        // team 0 has 30 against 25 and wins, although the strongest single player is in team 1.
        foreach (var (player, life) in battle.dataModel.players.Zip(lives.Split(' '))) player.currentLife = int.Parse(life);

        var input = battle.TimeIsUp(battle.dataModel);
        // Winner and ranks are there as soon as TimeIsUp returns, before its input is executed.
        // Losers share the last rank, as in "3 1 3", and if nobody has life left, no ranks are
        // given.
        Assert.Equal((winner, true, winner, ranks), (input.winningRace, input.isTimeUp, battle.winnerRace, Ranks(battle)));
    }

    [Fact]
    public void ALookAheadRanksNobody()
    {
        var battle = Battle(0, 1);
        // Marks the model as one for trying out moves. The winner is still found, but the ranks
        // belong to the real battle's setting and must stay untouched.
        battle.dataModel.ISAIUSE = true;
        battle.dataModel.players[1].currentLife = 0;
        Assert.Equal(0, battle.CheckGameOver(battle.dataModel)!.winningRace);
        battle.TimeIsUp(battle.dataModel);
        Assert.Equal("0 0", Ranks(battle));
    }

    [Fact]
    public void ATeamGivesUpWhenAllOfItWantTo()
    {
        var battle = Battle(0, 1, 0, 1);
        void Concede(int player, EConcedeAction action) => battle.EnqueuePlayerInputAction(new ConcedePIAction(player, action));
        // Gives the number of the concede status and the life status for each player, so "1Alive"
        // is somebody who wants to give up but still plays.
        string Status() => string.Join(' ', battle.runtimeModel.players.Select(player => $"{(int)player.concedeStatus}{player.status}"));

        Concede(1, EConcedeAction.WantToConcede);
        Assert.Equal("0Alive 1Alive 0Alive 0Alive", Status());
        Concede(1, EConcedeAction.CancelConcede);
        // Player 1 has withdrawn, so this wish stands alone again and nothing happens.
        Concede(3, EConcedeAction.WantToConcede);
        Assert.Equal("0Alive 0Alive 0Alive 1Alive", Status());
        // Wanting to leave counts as giving up too. Now both of team 1 agree, and they fall
        // together.
        Concede(1, EConcedeAction.WantToLeave);

        Assert.Equal("0Alive 2Death 0Alive 2Death", Status());
        Assert.Equal((0, "1 2 1 2"), (battle.winnerRace, Ranks(battle)));
        // Too late: the winners keep their victory.
        Concede(0, EConcedeAction.WantToConcede);
        Concede(2, EConcedeAction.WantToConcede);
        Assert.True(battle.dataModel.logger.GetBoolLog(ELogType.GameResult, 0));
        Assert.Empty(battle.Broken);
    }

    /// <summary>Their team-mate may want to go on. A card that turns them would then resume the walk, without a throw.</summary>
    [Fact]
    public void GivingUpAtAForkEndsTheWalk()
    {
        var battle = Battle(0, 1, 0, 1);
        var walker = battle.dataModel.players[0];
        battle.Run(controller =>
        {
            // Puts the walker in the middle of a move with 2 steps to go, so the battle stops at
            // the question of direction.
            walker.isMoving = true;
            walker.remainStep = 2;
            controller.EnqueueDisplayAction(new SelectDirectionDA(0, 0, [EDirection.Left, EDirection.Up]));
        });
        battle.EnqueuePlayerInputAction(new ConcedePIAction(0, EConcedeAction.WantToConcede));
        // Player 2 hasn't agreed, so the walker stays alive, but the turn passes on and the walk
        // is over.
        Assert.Equal((1, EPlayerStatus.Alive, false), (battle.dataModel.currentPlayerIndex, walker.status, walker.isMoving));
    }

    [Fact]
    public void TheLastOfATeamCanGiveUpAlone()
    {
        var battle = Battle(0, 1, 1);
        // Once player 1 is dead, their consent is no longer needed, and player 2 decides for the
        // team. Both get rank 2.
        battle.Run(controller => Hit(controller, 1));
        battle.EnqueuePlayerInputAction(new ConcedePIAction(2, EConcedeAction.WantToConcede));
        Assert.Equal((0, "1 2 2"), (battle.winnerRace, Ranks(battle)));
    }

    [Fact]
    public void OnlyTheDeadMayLeaveEarly()
    {
        var battle = Battle(0, 1, 2);
        var left = new List<string>();
        battle.OnPlayerLeaveBeforeGameOver = (_, key) => left.Add(key);
        battle.InitHandler();
        battle.battleSetting.playerInfoList[2].playerAccountId = "third";
        // Player 2 is still alive and may not go yet. Index 3 lies beyond the three players.
        Assert.Equal(GameOPResultCode.BattleCard_PlayerIsNotDeath, new LeaveRoomPIAction(2).CheckAction(battle));
        Assert.Equal(GameOPResultCode.Battle_PlayerNotExist, new LeaveRoomPIAction(3).CheckAction(battle));

        battle.Run(controller => Hit(controller, 2));
        battle.EnqueuePlayerInputAction(new LeaveRoomPIAction(2));
        Assert.Equal(["third"], left);
        // Teams 0 and 1 are still in the battle, so it waits for the next input instead of
        // finishing.
        Assert.Equal(EBattleModelState.AcceptInputAction, battle.runtimeModel.modelState);
    }

    [Fact]
    public void OthersCanBuildWhereAWonderHasLostItsTeam()
    {
        var battle = Battle(0, 1, 1, 2);
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            // The two models get separate objects. With a shared one, a change for the rules would
            // show on the screen's side at once.
            WonderSundry wonder = new() { index = 1, level = 2, ownRace = 1 };
            wonder.SetWonder(EWonderType.MissileBase, null);
            // The wonder is entered in both tables under its index, as one object.
            model.mapData.runtimeSundryObjects[1] = model.mapData.runtimeWonderObjects[1] = wonder;
        }

        // Looks the wonder up anew on each call, so the assertions hold even if the entry has been
        // replaced.
        WonderSundry Wonder() => battle.dataModel.mapData.runtimeWonderObjects[1];
        battle.Run(controller => Hit(controller, 1));
        // Player 2 of the same team is alive, so the wonder keeps its owner and level.
        Assert.Equal((1, 2), (Wonder().ownRace, Wonder().level));
        battle.Run(controller => Hit(controller, 2));
        // The team is gone while teams 0 and 2 play on, so the place becomes empty and ownerless.
        Assert.Equal((-1, 0, EWonderType.Empty), (Wonder().ownRace, Wonder().level, Wonder().wonderType));
        Assert.Empty(battle.Broken);
    }

    [Fact]
    public void ADeathTakesTheDeadOnesSpiritsAlongAndCanBeTakenBack()
    {
        var battle = Battle(0, 1);
        var model = battle.dataModel;
        model.players[1].buffCarrier.AddPlayerPassiveBuff(new MultiMissileSlotBuff());
        model.players[1].currentMana = 7;
        // Set beforehand so that undoing has something to restore other than the default.
        model.players[1].concedeStatus = EConcedeStatus.PrepareToConcede;

        var death = new PlayerDeathDA(1, IsModeOn_deathAsGhost: false);
        death.ExcuteOutside(model);
        Assert.Equal((EPlayerStatus.Death, 0), (model.players[1].status, model.players[1].currentLife));
        Assert.Empty(model.players[1].buffCarrier.buffDictionary);

        death.UndoOutside(model);
        // Undoing must bring back the life of 100 and the earlier wish to give up, not just the
        // status.
        Assert.Equal((EPlayerStatus.Alive, 100, EConcedeStatus.PrepareToConcede),
            (model.players[1].status, model.players[1].currentLife, model.players[1].concedeStatus));
        Assert.Single(model.players[1].buffCarrier.buffDictionary);
    }
}
