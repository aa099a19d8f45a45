namespace ZarnGame;

// Computer players and ratings. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    // Weight of one life point
    public float VALUE_HEALTH_RATIO = 0.74f;

    public int MINIMAX_TREE_AI_MAX_DEPTH = 4;
    public int MINIMAX_TREE_AI_MAX_CARDS_PER_TURN = 2;
    public int MINIMAX_TREE_AI_START_USE_ONE_CARD_ROUND = 2;
    public float MINIMAX_TREE_AI_MAX_THINK_TIME = 9.5f;
    public float MINIMAX_TREE_AI_TIME_LEFT_BEFORE_TURN_END = 5;
    public float AI_MIDDLE_DECK = 2;
    public float AI_STRONG_DECK = 3;
    public float AI_DISPATCHER_HIGH_PROBABILITY = 0.8f;
    public float AI_DISPATCHER_CORRELATION_THRESHOLD = 0.1f;
    public int AI_DISPATCHER_COUNTER_CARDS_COUNT = 2;

    // Rating factor; highest Standard rating
    public int ELO_K_VALUE = 40;
    public int MAX_ELO_POINT = 999;

    // Testers' areas; tester bar in battle
    public bool AI_TEST_IS_ON;
    public bool GOLD_FINGER_IS_ON;
}
