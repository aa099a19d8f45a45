/*
 * Plays simulated battles against a learner that is reached over a socket, and tries out the
 * simulator and Elo screens. TestLearner answers each state it receives with a scripted reply,
 * PlayOneGame creates a battle and returns the inputs of the first finished game that counts, and
 * WaitFor keeps the host stepping until a condition holds. Battles advance only while the host is
 * stepped, so a test that waits in another way would stand still.
 */
using Engine;

namespace ZarnGame;

public sealed class SimulatorTests : IDisposable
{
    private readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(AIType.Origin, 1)]
    [InlineData(AIType.ML, 2)]
    public void ALearnerPlaysAWholeBattle(AIType otherSeat, int learners)
    {
        // Takes the usual AI's advice if that is a hand card, and otherwise tries the hand's cards on changing slots.
        var tries = 0;
        // The advice is sent with a leading space, a line end and a zero character, which the game
        // has to put up with. Otherwise both numbers come from one counter: try 21 gives card 0
        // and slot 1. As 3 and 20 share no factor, 60 tries cover every pair.
        using var learner = new TestLearner(state =>
            state is [.., 0, >= 0 and var card, var slot] ? $" 0,{card},{slot}\n\0" : $"0,{tries % 3},{tries++ % 20}");

        // With some decks a whole game passes without a card. The next game has other decks.
        PlayOneGame(learner.Port, [AIType.ML, otherSeat], counts: played => played.Exists(pia => pia is UseCardPIAction { playerIndex: 0 }));
        // Each learner's seat sends its own "end", and the last of them may arrive after the game
        // is over.
        WaitFor(() => learner.Messages.Count(message => message.Word == "end") >= learners);

        var states = learner.Messages.TakeWhile(message => message.Word == "state").Select(message => message.State).ToList();
        // A state has the same length throughout the battle.
        Assert.Single(states.Select(state => state.Length).Distinct());
        // The second and third values together tell the seats apart, so there are as many pairs as
        // learners.
        Assert.Equal(learners, states.Select(state => (state[1], state[2])).Distinct().Count());
    }

    [Fact]
    public void ALearnerThatAlwaysAsksForTheSkillGetsItOnlyWhenItIsReady()
    {
        // A first number of 1 asks for the skill, where 0 plays a card.
        using var learner = new TestLearner(_ => "1,9,9");

        var played = PlayOneGame(learner.Port, [AIType.ML, AIType.ML]);

        // A cooling skill that was accepted would be asked for again without end.
        Assert.True(played.Count(pia => pia is UseActiveSkillPIAction) < played.Count(pia => pia is RollDicePIAction));
    }

    [Fact]
    public void EveryBadReplyThrowsTheDice()
    {
        // Covers no reply, too few and too many parts, text for numbers, card and slot numbers out
        // of range, an unknown action and a very long reply.
        string?[] replies = [null, "EMPTY", "1,0", "0,0,3,4", "a,b,c", "0,-1,0", "0,4,0", "0,0,2147483647", "0,0,-5", "7,0,0", new('9', 100_000)];
        var asked = 0;
        using var learner = new TestLearner(_ => replies[asked++ % replies.Length]);

        var played = PlayOneGame(learner.Port, [AIType.ML, AIType.ML]);

        // The replies are used in turn, so this many questions mean that each was given at least
        // once.
        Assert.True(asked >= replies.Length);
        Assert.DoesNotContain(played, pia => pia is UseCardPIAction or UseActiveSkillPIAction);
    }

    [Fact]
    public async Task AnAbsentOrSilentLearnerGivesNoReply()
    {
        // Port 0 lets the system pick a free one. The listener lets a connection come about but
        // sends nothing.
        using var silent = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        silent.Start();
        var link = new LearnerLink("127.0.0.1", ((System.Net.IPEndPoint)silent.LocalEndpoint).Port);
        // Ends the wait for the silent learner after 100 milliseconds.
        using var impatient = new CancellationTokenSource(100);

        var unanswered = link.Send([1], readsReply: true, impatient.Token);
        WaitFor(() => unanswered.IsCompleted);
        // With the listener gone, the next connection finds nobody at that port.
        silent.Stop();
        var refused = link.Send([1], readsReply: true);
        WaitFor(() => refused.IsCompleted);

        // Neither a cancelled wait nor a failed connection may throw; both give null.
        Assert.Null(await unanswered);
        Assert.Null(await refused);
    }

    [Theory]
    [InlineData(AIType.Origin_StrongCounterDeck, AIType.Origin_OldTimeBomb)]
    [InlineData(AIType.Origin_WeakCounterDeck, AIType.Origin_MiddileCounterDeck)]
    [InlineData(AIType.MMTree, AIType.Origin)]
    public void ABattleStartsAgainWithAnEmptyHistory(AIType first, AIType second)
    {
        var battle = MLSimulatorController.Instance.CreateOneGame(0, [first, second]);
        var (games, inputs) = (0, new List<int>());
        // Counts the opening entries of both histories as each game ends. Two per game is right;
        // entries left over from the first game would raise the second count.
        battle.GameEnded += (_, _) => inputs.Add(battle.pastPIAQueue.Count(pia => pia is InitGamePIAction) + battle.pastDA.Count(da => da is InitMapDA));
        battle.GameEnded += (_, _) => games++;

        WaitFor(() =>
        {
            // These frames pass so fast that a search on a worker would always be too late.
            foreach (var seat in battle.playerInputs.Values.Cast<AIBattleInputBase>()) (seat.aiDecisionMaker as AIDecisionMakerMiniMaxTree)?.ThinkAtOnce();
            return games == 2;
        });

        Assert.Equal([2, 2], inputs);
        Assert.Equal(["ML0_0", "ML0_1"], battle.battleSetting.playerInfoList.Select(info => info.playerAccountId));
    }

    [Fact]
    public void TheScreenChecksItsInputAndCountsPortsAndWins()
    {
        new SimulatorScene().Open();
        host.Step();
        var (address, count) = (host.Find("inpIP").GetComponent<InputField>()!, host.Find("inpGameCount").GetComponent<InputField>()!);

        address.Value = "no address";
        host.Click(host.FindText("Create").Object);
        host.Wait(0.5);
        host.FindText("IP ERROR");

        address.Value = "127.0.0.1";
        count.Value = "2";
        host.Click(host.Find("SecondSeat"));
        host.Wait(0.5);
        host.Click(host.FindText(nameof(AIType.Origin_StrongCounterDeck)).Object);
        host.Click(host.FindText("Create").Object);
        host.Wait(0.5);
        host.FindText("Current Port: 10111");
        // Once games have been created the address can no longer be edited.
        Assert.False(address.Interactable);

        var record = host.Find("inpRecord_AIFirst").GetComponent<Text>()!;
        // The record ends in "/ 0" until a first game has been counted.
        WaitFor(() => !record.Content.EndsWith("/ 0"));
        host.Click(host.FindText("Clear finished").Object);
        host.Wait(0.5);
        // How many of the two games have finished by now depends on timing, so any number from 0
        // to 2 will do.
        Assert.Matches("^Clear [0-2] games", host.Find("txtAlert").GetComponent<Text>()!.Content);
    }

    [Fact]
    public void TheEloTestPairsPlayersEvenWithFewerThanFiveParticipants()
    {
        new EloTestScene().Open();
        host.Step();
        var test = host.Find(nameof(AIELOTestManager)).GetComponent<AIELOTestManager>()!;
        Assert.StartsWith("100  WinRate", host.Find("currentBattleCountText").GetComponent<Text>()!.Content);
        Assert.Contains(test.aiList, ai => ai.ELO != ai.oriElo);

        // Leaves the first two participants, fewer than the five that the test's name speaks of.
        test.aiList.RemoveRange(2, test.aiList.Count - 2);

        Assert.Contains(test.GetMatchAI(new(2999, 1), 100), test.aiList);
    }

    private List<PlayerInputActionBase> PlayOneGame(int port, AIType[] seats, Predicate<List<PlayerInputActionBase>>? counts = null)
    {
        MLSimulatorController.Instance.SetIPAddress("127.0.0.1", port);
        List<PlayerInputActionBase>? played = null;
        MLSimulatorController.Instance.CreateOneGame(1, seats).GameEnded += (_, battle) =>
        {
            // A copy, because the battle starts again and empties its history.
            List<PlayerInputActionBase> inputs = [.. battle.pastPIAQueue];
            // Without a filter the comparison is null against false, so every game counts. The
            // first one that counts is kept, and later games do not replace it.
            if (counts?.Invoke(inputs) != false) played ??= inputs;
        };
        WaitFor(() => played is not null);
        return played!;
    }

    /// <summary>Sockets and workers take real time, however fast the frames pass.</summary>
    private void WaitFor(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // The frames are stepped on the test's own thread before each check, so the condition sees
        // their effect.
        host.Step(10);
        return condition();
    }, TimeSpan.FromMinutes(2)));
}
