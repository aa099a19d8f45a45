/*
 * Kinds of seat from which InitInputObjects picks each player's input executor; a kind without one
 * gets no seat.
 */
namespace ZarnGame.Battle;

/// <summary>Who decides for a player.</summary>
public enum BattleInputType
{
    LocalPlayer = 0,
    LocalAI = 1,
    Connection_Self = 2,
    Connection_OtherPlayer = 3,
    Replay_Self = 4,
    Replay_OtherPlayer = 5,
    WalkingBot = 6,
    Connection_AI = 7,
    Demo = 8,
    Connection_AI_Self = 9,
    RewardMapInput = 10,
    InspectInput = 11,
}
