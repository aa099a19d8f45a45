/*
 * Carries the shared path of cards that change one wonder. checkUsing and FitsWonder decide
 * whether a wonder may be chosen, GetEffects looks it up by otherParam1 and puts the shown effect
 * before the subclass's Change, and GetForecast returns Change alone. For the AI,
 * GetAllPossibleInput filters the available wonders by IsWorthIt and lets InputsFor turn each into
 * inputs. The static helpers at the end build the actions that subclasses return.
 */
namespace ZarnGame;

/// <summary>Acts on a wonder, which the input names by its index.</summary>
public abstract class WonderCardBase : AbstractZarnCardBase
{
    /// <summary>The effect that is shown at the wonder.</summary>
    protected abstract string EffectName { get; }

    protected internal static int MaxLevel => GameDefinitions.Instance.BATTLE_MAX_WONDER_LEVEL;

    /// <summary>Whether a wonder of the right team fits the card.</summary>
    protected virtual bool IsSuitable(WonderSundry wonder, PlayerBase caster) => true;

    /// <summary>Whether the AI would play it on this wonder.</summary>
    protected abstract bool IsWorthIt(WonderSundry wonder, PlayerBase caster);

    /// <summary>The actions that change the wonder.</summary>
    protected abstract List<DisplayActionBase> Change(WonderSundry wonder, BattleModel model, UsingCardInput input);

    /// <summary>
    /// Both tests must hold: a wonder with a type but level 0 does not count as built.
    /// </summary>
    protected internal static bool IsBuilt(WonderSundry wonder) => wonder.wonderType != EWonderType.Empty && wonder.level > 0;

    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input)
    {
        // The base check goes first and its failure is passed on. Its success code is also what a
        // fitting wonder returns, since more than one code may count as success.
        var result = base.checkUsing(controller, input);
        if (!result.IsGeneralSuccsess()) return result;
        var model = controller.dataModel;
        // An index without a wonder ends in the same code as one that does not fit.
        return model.mapData.GetWonderObject(input.otherParam1) is { } wonder && IsBuilt(wonder) && IsSuitable(wonder, GetCaster(model, input))
            ? result
            : GameOPResultCode.BattleWonder_WonderNotSuitable;
    }

    public override bool FitsWonder(WonderSundry wonder, BattleModel model, UsingCardInput input) =>
        base.FitsWonder(wonder, model, input) && IsBuilt(wonder) && IsSuitable(wonder, model.players[input.casterIndex]);

    /// <summary>
    /// This input carries only the caster's index, so an override of FitsWonder cannot rely on the
    /// wonder or the type chosen in it.
    /// </summary>
    public override bool IsEffective(BattleModel model, PlayerBase caster) =>
        model.mapData.runtimeWonderObjects.Values.Any(wonder => FitsWonder(wonder, model, new() { casterIndex = caster.playerIndex }));

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        // Relies on the earlier checks: the index must name a wonder, or reading its position
        // fails.
        var wonder = model.mapData.GetWonderObject(input.otherParam1)!;
        return [ShowAt(wonder, EffectName), .. Change(wonder, model, input)];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        Change(model.mapData.GetWonderObject(input.otherParam1)!, model, input);

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var caster = model.players[input.casterIndex];
        // IsSuitable is not asked here, so an IsWorthIt override has to repeat its limits, as
        // HouseBreakCard does with the level.
        return [.. GetAvailableWonders(model, input)
            .Where(entry => IsBuilt(entry.Value) && IsWorthIt(entry.Value, caster))
            .SelectMany(entry => InputsFor(entry.Value, model, input))];
    }

    protected virtual IEnumerable<UsingCardInput> InputsFor(WonderSundry wonder, BattleModel model, UsingCardInput input)
    {
        // Works on a clone, because the same input serves all wonders in turn. Cards with a
        // further choice override this to give several inputs for one wonder, as
        // ReconstructionCard does.
        var choice = input.Clone();
        choice.otherParam1 = wonder.index;
        return [choice];
    }

    protected internal static PerformanceDA ShowAt(WonderSundry wonder, string effectName) => new(effectName, wonder.x, wonder.y, wonder.z);

    /// <summary>The same wonder with another level.</summary>
    protected internal static ReconstructWonderDA SetLevel(WonderSundry wonder, int level, UsingCardInput input) =>
        new(input.casterIndex, wonder.index, wonder.ownRace, wonder.wonderType, level, wonder.wonderSkinId);

    /// <summary>The same wonder for another team, in the look that the new owner has for it.</summary>
    protected static ReconstructWonderDA GiveTo(PlayerBase owner, WonderSundry wonder, UsingCardInput input) => new(
        input.casterIndex, wonder.index, owner.info.belongRace, wonder.wonderType, wonder.level, owner.GetWonderSkinId(wonder.wonderType));

    /// <summary>
    /// Leaves no owner, type, level or skin, so IsBuilt is false for the result and wonder cards no
    /// longer accept it.
    /// </summary>
    protected static ReconstructWonderDA TearDown(WonderSundry wonder, UsingCardInput input) =>
        new(input.casterIndex, wonder.index, -1, EWonderType.Empty, 0, "");
}
