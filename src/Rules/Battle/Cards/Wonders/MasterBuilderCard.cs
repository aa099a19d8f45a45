/*
 * Works on the list from Raisable, which decides whether the card may be used, whether the AI
 * considers it and which wonders it changes. GetEffects shows an effect before each raise, while
 * GetForecast keeps only the raises. Raise picks the number of levels by comparing the wonder's
 * race with the caster's.
 */
namespace ZarnGame;

/// <summary>Raises all wonders of the board, the caster's own by more.</summary>
public class MasterBuilderCard : AbstractZarnCardBase
{
    private static int MaxLevel => GameDefinitions.Instance.BATTLE_MAX_WONDER_LEVEL;

    /// <summary>
    /// Leaves out empty wonders and those at the maximum, so a board with nothing but these makes
    /// the card unusable.
    /// </summary>
    private static List<WonderSundry> Raisable(BattleModel model) =>
        [.. model.mapData.runtimeWonderObjects.Values.Where(wonder => wonder.wonderType != EWonderType.Empty && wonder.level > 0 && wonder.level < MaxLevel)];

    public static bool CheckWonderFitCondition(BattleModel model) => Raisable(model).Count > 0;

    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input)
    {
        var result = base.checkUsing(controller, input);
        // A failure of the base check is returned as it is; the wonder test only matters after a
        // success.
        return result.IsGeneralSuccsess() && !CheckWonderFitCondition(controller.dataModel) ? GameOPResultCode.BattleWonder_WonderNotSuitable : result;
    }

    public override bool IsEffective(BattleModel model, PlayerBase caster) => CheckWonderFitCondition(model);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => [.. Raisable(model)
        .SelectMany(wonder => new DisplayActionBase[]
        {
            new PerformanceDA("HouseBuildMaster", wonder.x, wonder.y, wonder.z), Raise(wonder, GetCaster(model, input)),
        })];

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        [.. Raisable(model).Select(wonder => Raise(wonder, GetCaster(model, input)))];

    private ReconstructWonderDA Raise(WonderSundry wonder, PlayerBase caster)
    {
        // param1 counts for wonders of the caster's race, param2 for the others. The sum is
        // capped: level 2 plus 2 with a maximum of 3 gives 3.
        var levels = wonder.ownRace == caster.info.belongRace ? cardLevelExcel!.param1 : cardLevelExcel!.param2;
        return new(
            caster.playerIndex, wonder.index, wonder.ownRace, wonder.wonderType, Math.Min(wonder.level + (int)levels, MaxLevel), wonder.wonderSkinId);
    }

    /// <summary>
    /// There is nothing to choose, so the given input itself is the one possibility.
    /// </summary>
    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) => CheckWonderFitCondition(model) ? [input] : [];
}
