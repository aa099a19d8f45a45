using System.Diagnostics;

namespace ZarnGame.Surveys;

/// <summary>A battle between contestants, from its start to its end.</summary>
public sealed class ContestBattle : HeadlessBattleController
{
    private const double SecondsInOneStep = 0.1;

    private readonly Dictionary<int, Contestant> m_players = [];

    /// <param name="teams">One for each team of the setting. It plays all the team's seats.</param>
    public ContestBattle(int seed, Func<BattleSetting> makeSetting, params Contestant[] teams)
    {
        OnBrokenStep = (action, exception) => throw new InvalidOperationException($"Battle of seed {seed}: {action} threw", exception);
        RandomGenerator.RunWith(ExperimentRandom.ForBoard(seed), () =>
        {
            SetData(makeSetting());
            foreach (var (place, info) in battleSetting.playerInfoList.Index())
            {
                m_players.Add(place, teams[info.belongRace]);
                m_players[place].Equip(info);
                playerInputs.Add(place, m_players[place].MakeSeat(seed + place));
            }
            Init();
            StartGame();
        });
    }

    public bool EndedByElimination => dataModel.LastDA(typeof(GameOverDA)) is GameOverDA { isTimeUp: false };

    /// <summary>Called before each action that a player or the battle itself takes.</summary>
    public event Action<PlayerInputActionBase>? BeforeAction;

    /// <summary>Called with each change of the battle.</summary>
    public event Action<DisplayActionBase>? OnChange;

    public Contestant PlayerAt(int index) => m_players[index];

    public override GameOPResultCode EnqueuePlayerInputAction(PlayerInputActionBase pia)
    {
        BeforeAction?.Invoke(pia);
        return base.EnqueuePlayerInputAction(pia);
    }

    public override void ExecuteDActionByHandler(DisplayActionBase da)
    {
        OnChange?.Invoke(da);
        base.ExecuteDActionByHandler(da);
    }

    /// <summary>Plays the battle and reports how long each contestant's steps take.</summary>
    /// <param name="until">Stops the battle early; the result means nothing then.</param>
    /// <returns>The winning contestant, or <c>null</c> on a tie.</returns>
    public Contestant? Play(int seed, Action<Contestant, TimeSpan> onStep, Func<bool>? until = null)
    {
        RandomGenerator.RunWith(ExperimentRandom.ForPlay(seed), () =>
        {
            while (runtimeModel.modelState != EBattleModelState.Finish && until?.Invoke() != true)
            {
                var thinker = m_players[Math.Max(0, dataModel.currentPlayerIndex)];
                var start = Stopwatch.GetTimestamp();
                Step(SecondsInOneStep);
                onStep(thinker, Stopwatch.GetElapsedTime(start));
            }
        });
        return winnerRace < 0 ? null : m_players[battleSetting.playerInfoList.FindIndex(info => info.belongRace == winnerRace)];
    }
}
