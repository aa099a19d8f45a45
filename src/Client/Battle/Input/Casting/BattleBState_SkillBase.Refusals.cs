using System.Numerics;

namespace ZarnGame.Client;

using static BattlePlayerSelectOption;

public abstract partial class BattleBState_SkillBase
{
    /// <summary>Explains why the card can't be used with this input.</summary>
    /// <returns>null if it can; an empty text if the card just needs another kind of target.</returns>
    protected string? Refusal(UsingCardInput aimed) => Card.checkUsingForKestrade(Battle, aimed) switch
    {
        var code when code.IsGeneralSuccsess() => null,
        GameOPResultCode.BattleCard_TargetNotViable =>
            MapTargetCompter.GetViableTargetResult(Battle.dataModel, aimed, Card.GetTargetType()).getDisplayString(),
        GameOPResultCode.BattleCard_DistanceNotViable and var code => code.getDisplayString(),
        _ => "",
    };

    protected void ShowRefusal(Vector3 position, string reason)
    {
        if (reason == "") ShowWantedTarget(position);
        else ShowMessageToPlayer(position, reason);
    }

    /// <summary>Why the card can't hit the player.</summary>
    protected ErrorCode ErrorOf(PlayerBase player)
    {
        var result = MapTargetCompter.isViableTarget(Battle.runtimeModel, AimedAt(player), Card.GetTargetType());
        if (result.IsGeneralSuccsess()) return IsInReach(player) ? ErrorCode.None : ErrorCode.OutOfRange;
        return result switch
        {
            GameOPResultCode.BattleCard_PlayerIsDeath => ErrorCode.IsDeath,
            GameOPResultCode.BattleCard_CannotSelectFreeze => ErrorCode.IsFreeze,
            _ => ErrorCode.NotValid,
        };
    }
}
