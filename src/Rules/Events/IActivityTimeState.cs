namespace ZarnGame;

/// <summary>The queries that a timed event's countdown needs.</summary>
public interface IActivityTimeState
{
    ESingleBattleState GetState(DateTime dt);

    bool IsActivityOpen(DateTime dt);

    bool IsActivityLooping(DateTime dt);

    DateTime EndOfCloseTime { get; }

    DateTime EndOfOpeningTime { get; }

    DateTime EventFinishTime { get; }
}

public enum ESingleBattleState
{
    BeforeStartTime = 1,
    /// <summary>Battles count.</summary>
    OpeningTime = 2,
    /// <summary>The results are worked out.</summary>
    ClosingTime = 3,
    RewardTime = 4,
    AfterFinishTime = 5,

    // A refusal because of the phase is the negative of one of these plus the phase.
    ALLOW_StartGame = 600,
    ALLOW_Score = 610,
    ALLOW_Reward = 620,
}
