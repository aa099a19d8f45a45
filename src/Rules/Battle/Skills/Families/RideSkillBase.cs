namespace ZarnGame;

/// <summary>Carries the caster along the track, as many steps as its first number says.</summary>
public abstract class RideSkillBase : CharacterActiveSkillCardBase
{
    protected List<MapGridSlot> Route(BattleModel model, UsingCardInput input) =>
        Route(model, input, GetCaster(model, input), (int)cardLevelExcel!.param1);

    /// <summary>A ride must lead somewhere.</summary>
    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input)
    {
        var result = base.checkUsing(controller, input);
        return result.IsGeneralSuccsess() && Route(controller.dataModel, input).Count < 2 ? GameOPResultCode.BattleCard_DistanceNotViable : result;
    }
}
