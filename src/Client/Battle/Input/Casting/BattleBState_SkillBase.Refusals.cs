namespace ZarnGame;

public abstract partial class BattleBState_SkillBase
{
    /// <summary>Why the card can't be used so.</summary>
    /// <returns>None when it can; an empty text when the card simply wants another kind of target.</returns>
    protected string? Refusal(UsingCardInput aimed) => Card.checkUsingForKestrade(Battle, aimed) switch
    {
        var code when code.IsGeneralSuccsess() => null,
        GameOPResultCode.BattleCard_TargetNotViable =>
            MapTargetCompter.GetViableTargetResult(Battle.dataModel, aimed, Card.GetTargetType()).getDisplayString(),
        GameOPResultCode.BattleCard_DistanceNotViable and var code => code.getDisplayString(),
        _ => "",
    };
}
