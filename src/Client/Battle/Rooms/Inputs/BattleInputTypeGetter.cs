/*
 * Maps each kind of seat to the executor class that plays it, returned as a Type and not as an
 * instance. Both replay kinds share one class. A value without an arm of its own falls through to
 * null, so a new input type has no executor until it is added here.
 */
namespace ZarnGame.Client;

public static class BattleInputTypeGetter
{
    /// <summary>The executor class of an input type; <c>null</c> for a seat without executor.</summary>
    public static Type? Get(BattleInputType type) => type switch
    {
        BattleInputType.LocalPlayer => typeof(LocalBattleInput),
        BattleInputType.LocalAI => typeof(LocalAIBattleInput),
        BattleInputType.Connection_Self => typeof(ConnectSelfBattleInput),
        BattleInputType.Connection_OtherPlayer => typeof(ConnectOtherBattleInput),
        BattleInputType.Connection_AI => typeof(ConnectAIBattleInput),
        BattleInputType.Connection_AI_Self => typeof(ConnectSelfAIBattleInput),
        BattleInputType.WalkingBot => typeof(WalkingBotInput),
        BattleInputType.Demo => typeof(DemoBattleInput),
        BattleInputType.Replay_Self or BattleInputType.Replay_OtherPlayer => typeof(ReplayBattleInput),
        BattleInputType.RewardMapInput => typeof(RewardMapBattleInput),
        BattleInputType.InspectInput => typeof(InspectBattleInput),
        _ => null,
    };
}
