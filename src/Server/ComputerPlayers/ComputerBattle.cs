using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// A battle in which the computer plays every seat, played at once and outside any room: to be watched from its middle, or to fill a list of replays.
/// </summary>
internal sealed class ComputerBattle : HeadlessBattleController
{
    private const double StepSeconds = 0.05;
    private const double MostSeconds = 2 * 3600;

    /// <summary>What the recorded times assume for an input, since nobody waited for it.</summary>
    private const double SecondsPerInput = 3;

    /// <summary>Numbered, and as a room would have sent them.</summary>
    public List<PlayerInputActionBase> Inputs { get; } = [];

    public static ComputerBattle Play(BattleSetting setting, List<Participant> seated, int untilRound = int.MaxValue) =>
        Play(setting, seated.ConvertAll(static player => player.PersonalityId!), untilRound);

    /// <summary>Touches nothing but its own copy of the setting, so it can run on the pool.</summary>
    /// <param name="personalityIds">Who plays each seat.</param>
    public static ComputerBattle Play(BattleSetting setting, IReadOnlyList<string> personalityIds, int untilRound = int.MaxValue)
    {
        var battle = new ComputerBattle();
        var own = Serializer.DeepClone(setting);
        own.initAsServantServer();
        battle.SetData(own);
        foreach (var (index, personality) in personalityIds.Index())
            battle.playerInputs[index] = new ComputerSeat(own.playerInfoList[index], personality, looksAhead: false);
        if (own.targetCampaignId != "") battle.SetCampaignData(own.targetCampaignId);
        battle.Init();
        battle.StartGame();
        while (battle.runtimeModel.modelState != EBattleModelState.Finish && battle.dataModel.turnCount < untilRound)
        {
            if (battle.clock.Now > MostSeconds)
                throw new InvalidOperationException($"A battle of computer accounts stands still in state {battle.dataModel.modelState}.");
            battle.Step(StepSeconds);
        }

        battle.MoveEndTo(battle.startTime);
        return battle;
    }

    /// <summary>Dates the battle and its inputs as if it had been played until then.</summary>
    public void MoveEndTo(DateTime end)
    {
        startTime = end - TimeSpan.FromSeconds(Inputs.Count * SecondsPerInput);
        finishTime = end;
        foreach (var (index, (input, sent)) in pastPIAQueue.Zip(Inputs).Index())
            input.time = sent.time = startTime.AddSeconds(index * SecondsPerInput);
    }

    protected override void OnInputAccepted(PlayerInputActionBase pia)
    {
        pia.piaIndex = pastPIAQueue.Count;
        Inputs.Add(pia.WireCopy());
    }
}
