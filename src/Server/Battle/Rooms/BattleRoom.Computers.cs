namespace ZarnGame.Server;

// The seats that the server plays.
public sealed partial class BattleRoom
{
    private const double LeastThinkingSeconds = 0.5;
    private const double MostThinkingSeconds = 1.5;

    private ComputerMind? mind;
    private ComputerEmojis? emojis;

    /// <summary>There is one at a time, because all of them use <see cref="mind"/>.</summary>
    private Thought? thought;

    /// <summary>Starts thinking if a computer's seat is asked.</summary>
    /// <returns>When its answer is due; <c>null</c> if there is none yet.</returns>
    private double? ThinkForComputer(RoomBattle running)
    {
        if (thought != null) return thought.IsDone ? DueTime(thought) : null;
        var seat = running.AskedSeats.FirstOrDefault(asked => !Seats[asked].IsPerson, -1);
        if (seat < 0 || Mode.ClientPlaysOpponents) return null;

        var thinker = mind ??= new ComputerMind(Setting.battleSetting);
        var started = thought = new Thought(seat, inputs.Count, running.clock.Now + RandomGenerator.nextDouble(LeastThinkingSeconds, MostThinkingSeconds));
        var personality = Seats[seat].PersonalityId!;
        List<PlayerInputActionBase> past = [.. inputs];
        server.RunInBackground(() => thinker.Decide(seat, personality, past), Done, () =>
        {
            mind = null;
            Done(null);
        });
        return null;

        void Done(PlayerInputActionBase? answer) => Change(() =>
        {
            started.Answer = answer;
            started.IsDone = true;
        });
    }

    private void LetComputersFeel(RoomBattle running)
    {
        if (Mode.ClientPlaysOpponents || !GameDefinitions.Instance.ALLOW_EMOTES) return;
        emojis = new ComputerEmojis(Setting.battleSetting, Seats, (seat, emoji, delay) => server.After(delay, () => PassEmoji(seat, emoji)));
        running.Damaged = damage => emojis.OnDamage(damage, running.dataModel);
    }

    private bool RunComputerAnswer(RoomBattle running)
    {
        if (thought is not { IsDone: true } done) return false;
        var isOvertaken = done.InputCount != inputs.Count;
        if (!isOvertaken && running.clock.Now < DueTime(done)) return false;
        thought = null;
        if (isOvertaken || (done.Answer != null && running.ReceivePlayerInput(done.Seat, done.Answer).IsGeneralSuccsess())) return true;
        if (running.DefaultAnswerOf(done.Seat) is { } fallback) running.EnqueuePlayerInputAction(fallback);
        return true;
    }

    private double DueTime(Thought done) => IsAbandoned ? 0 : attendants.Count == 0 ? Math.Max(done.NotBefore, shownAt) : done.NotBefore;

    /// <param name="InputCount">The answer is void once the battle has more inputs.</param>
    private sealed record Thought(int Seat, int InputCount, double NotBefore)
    {
        public bool IsDone { get; set; }

        /// <summary><c>null</c> leaves the answer to the rules' default.</summary>
        public PlayerInputActionBase? Answer { get; set; }
    }
}
