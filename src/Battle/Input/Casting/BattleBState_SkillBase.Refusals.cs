using System.Numerics;

namespace ZarnGame.Battle;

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
        (GameOPResultCode.BattleCard_DistanceNotViable or GameOPResultCode.BattleCard_NoEffectThere) and var code => code.getDisplayString(),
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
        var aimed = AimedAt(player);
        var result = MapTargetCompter.isViableTarget(Battle.runtimeModel, aimed, Card.GetTargetType());
        if (result.IsGeneralSuccsess() && !IsInReach(player)) return ErrorCode.OutOfRange;
        if (result.IsGeneralSuccsess()) return Card.IsEffectiveAt(Battle.runtimeModel, aimed) ? ErrorCode.None : ErrorCode.NoEffect;
        return result switch
        {
            GameOPResultCode.BattleCard_PlayerIsDeath => ErrorCode.IsDeath,
            GameOPResultCode.BattleCard_CannotSelectFreeze => ErrorCode.IsFreeze,
            _ => ErrorCode.NotValid,
        };
    }
}
