namespace ZarnGame.Server;

// What moves the battle on: acknowledgements, answers and deadlines.
public sealed partial class BattleRoom
{
    private const double SecondsOfDelay = 50;

    /// <summary>The effects of a turn often take some seconds longer to show than <see cref="SecondsToShow"/> says.</summary>
    private const double MoreSecondsOfDelayPerTurn = 5;

    /// <summary>The server's uptime at which the battle's clock was 0.</summary>
    private TimeSpan begunAt;

    /// <summary>When a screen would have shown all inputs so far. While nobody acknowledges, this keeps the battle at a pace that can be watched.</summary>
    private double shownAt;

    /// <summary>The seconds for which each seat has kept the battle waiting.</summary>
    private readonly Dictionary<int, double> delays = [];

    public void Acknowledge(int seat, EAckType ack)
    {
        if (attendants.GetValueOrDefault(seat)?.Acks.Add(ack) == true && battle?.AwaitedAck == ack) Change(() => NoteDelay(seat));
    }

    private void Begin()
    {
        if (battle != null || IsFinished) return;
        begunAt = server.Uptime;
        shownAt = 0;
        mind = null;
        thought = null;
        battle = replayed ?? Replay(inputs);
        replayed = null;
        LetComputersFeel(battle);
        battle.GoOn();
        battle.startTime = inputs[0].time;
    }

    /// <summary>For those who needn't have the battle at once.</summary>
    private void BeginWhenReplayed()
    {
        if (MissingBattle() is { } replay) server.Get<Preparations>().Run(replay, _ => server.Transact(() => Change(Begin)));
        else Begin();
    }

    private RoomBattle Replay(List<PlayerInputActionBase> stored)
    {
        var running = new RoomBattle(Setting.battleSetting, Publish);
        running.Start(stored);
        return running;
    }

    private void Publish(PlayerInputActionBase accepted)
    {
        var input = accepted.WireCopy();
        input.time = accepted.time;
        inputs.Add(input);
        server.Get<RoomInputTable>().Add(Id, input);
        SendToAll(new BattlePlayerInputEvent(input));
        emojis?.OnInput(input);
        foreach (var attendant in attendants.Values) attendant.Acks.Clear();
        shownAt = (attendants.Count > 0 ? battle!.clock.Now : Math.Max(shownAt, battle!.clock.Now)) + SecondsToShow(input);
    }

    private void Advance(RoomBattle running)
    {
        while (running.End == null && TakeStep(running)) { }

        if (running.End != null)
        {
            Finish(running);
            return;
        }
        ConcludeLeavers(running);
        var next = running.AwaitedAck is { } ack ? HeldUntil(running, ack) : new[] { running.Deadline, ThinkForComputer(running) }.Min();
        timer?.Cancel();
        // Rounded up, so that the timer never fires just before the moment that it waits for.
        if (next is { } due) WakeAfter(TimeSpan.FromMilliseconds(Math.Ceiling(Math.Max(0, due - running.clock.Now) * 1000) + 1));
    }

    /// <summary>Inputs reach the battle only while it is asking, so none can slip in between the steps of a change of turn.</summary>
    /// <returns>False if the battle has to wait.</returns>
    private bool TakeStep(RoomBattle running)
    {
        if (running.AwaitedAck is { } ack)
        {
            if (running.clock.Now < HeldUntil(running, ack)) return false;
            foreach (var (seat, attendant) in attendants)
                NoteDelayOf(seat, attendant);
            running.Release();
            return true;
        }
        if (ConcedeForAbsent(running) || RunWaitingInput(running) || RunComputerAnswer(running)) return true;
        var before = inputs.Count;
        running.Step(0);
        return inputs.Count > before;
    }

    private double HeldUntil(RoomBattle running, EAckType ack) => attendants.Count == 0
        ? IsAbandoned ? running.HeldSince : shownAt
        : attendants.Max(attendant => attendant.Value.Acks.Contains(ack)
            ? running.HeldSince
            : Math.Min(ShownSince(running) + PatienceWith(attendant.Key, ack, running), running.HeldSince + MostSecondsFor(ack)));

    /// <summary>When a screen should have shown all that leads up to the acknowledgement. What a player needs beyond that is their own delay.</summary>
    private double ShownSince(RoomBattle running) => Math.Max(running.HeldSince, shownAt);

    /// <summary>
    /// A slow start is forgiven. Later delays share one allowance, which grows by a little with each turn, so that nobody can hold the others again and again.
    /// </summary>
    private double PatienceWith(int seat, EAckType ack, RoomBattle running)
    {
        if (ack == EAckType.StartGame) return MostSecondsFor(ack);
        var turns = running.dataModel.turnCount * Seats.Count;
        return Math.Max(0, SecondsOfDelay + MoreSecondsOfDelayPerTurn * turns - delays.GetValueOrDefault(seat));
    }

    /// <summary>Also called for those who leave the room or enter it again, so that coming back doesn't renew their allowance.</summary>
    private void NoteDelayOf(int seat, Attendant? attendant)
    {
        if (battle?.AwaitedAck is { } ack && attendant?.Acks.Contains(ack) == false) NoteDelay(seat);
    }

    /// <summary>Charges a player with the time for which the battle has waited for them.</summary>
    private void NoteDelay(int seat)
    {
        if (battle is { AwaitedAck: not (null or EAckType.StartGame) } held)
            delays[seat] = delays.GetValueOrDefault(seat) + Math.Max(0, held.clock.Now - ShownSince(held));
    }

    /// <summary>Concedes for a person who has left, for the judged loser, and for the computer once the people of its team want to.</summary>
    private bool ConcedeForAbsent(RoomBattle running)
    {
        var alive = running.dataModel.players.FindAll(static player => player.status == EPlayerStatus.Alive);
        var conceder = alive.Find(player => player.concedeStatus == EConcedeStatus.None
            && (Seats[player.playerIndex].HasLeft || player.playerIndex == judgedLoser || FollowsTeam(player)));
        var before = inputs.Count;
        if (conceder != null)
            running.EnqueuePlayerInputAction(new ConcedePIAction(conceder.playerIndex, EConcedeAction.WantToConcede) { isServerForceAction = true });
        return inputs.Count > before;

        bool FollowsTeam(PlayerBase player) => !Seats[player.playerIndex].IsPerson
            && alive.FindAll(mate => mate.info.belongRace == player.info.belongRace && Seats[mate.playerIndex].IsPerson) is { Count: > 0 } people
            && people.TrueForAll(static mate => mate.concedeStatus == EConcedeStatus.PrepareToConcede);
    }

    private static double MostSecondsFor(EAckType ack) => ack switch
    {
        EAckType.StartGame => 40,
        EAckType.EndTurn => 60,
        _ => 20,
    };

    private static double SecondsToShow(PlayerInputActionBase input) => input switch
    {
        InitGamePIAction => 6,
        StartTurnPIAction => 1,
        PlayerStartTurnPIAction => RoomBattle.SecondsToAnnounceTurn,
        UseCardPIAction or UseActiveSkillPIAction => 3.5,
        RollDicePIAction dice => 2 + 0.4 * dice.diceList.Sum(),
        _ => 1,
    };
}
