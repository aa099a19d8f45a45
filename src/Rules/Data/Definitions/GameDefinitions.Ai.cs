namespace ZarnGame;

// Computer players and ratings. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    // Weight of one life point
    public readonly float VALUE_HEALTH_RATIO = 0.74f;

    public readonly int MINIMAX_TREE_AI_MAX_DEPTH = 4;
    public readonly int MINIMAX_TREE_AI_MAX_CARDS_PER_TURN = 2;
    public readonly int MINIMAX_TREE_AI_START_USE_ONE_CARD_ROUND = 2;
    public readonly float MINIMAX_TREE_AI_MAX_THINK_TIME = 9.5f;
    public readonly float MINIMAX_TREE_AI_TIME_LEFT_BEFORE_TURN_END = 5;
    public readonly float AI_MIDDLE_DECK = 2;
    public readonly float AI_STRONG_DECK = 3;
    public readonly float AI_DISPATCHER_HIGH_PROBABILITY = 0.8f;
    public readonly float AI_DISPATCHER_CORRELATION_THRESHOLD = 0.1f;
    public readonly int AI_DISPATCHER_COUNTER_CARDS_COUNT = 2;

    // Rating factor; highest Standard rating
    public readonly int ELO_K_VALUE = 40;
    public readonly int MAX_ELO_POINT = 999;

    // Testers' areas; tester bar in battle
    public readonly bool AI_TEST_IS_ON;
    public readonly bool GOLD_FINGER_IS_ON;
}
