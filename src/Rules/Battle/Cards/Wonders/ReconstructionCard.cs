/*
 * Rebuilds a wonder as another type and keeps its owner and level. The input carries two choices:
 * otherParam1 is the wonder's index, otherParam2 the new type. NewTypesFor is the one source of
 * allowed types, used to test whether a wonder fits, to check the choice and to list the AI's
 * inputs.
 */
namespace ZarnGame;

/// <summary>Changes a wonder's type to the one named in the input.</summary>
public class ReconstructionCard : WonderCardBase
{
    protected override string EffectName => "HouseRebuild";

    protected override bool IsWorthIt(WonderSundry wonder, PlayerBase caster) => true;

    protected override List<DisplayActionBase> Change(WonderSundry wonder, BattleModel model, UsingCardInput input)
    {
        var type = (EWonderType)input.otherParam2;
        // The skin comes from the first player of the owning race; if no player has that race, it
        // is the empty string.
        var owner = model.players.Find(player => player.info.belongRace == wonder.ownRace);
        return [new ReconstructWonderDA(input.casterIndex, wonder.index, wonder.ownRace, type, wonder.level, owner?.GetWonderSkinId(type) ?? "")];
    }

    /// <summary>What the wonder could become on this board.</summary>
    public static List<EWonderType> NewTypesFor(WonderSundry wonder, BattleModel model) =>
        WonderActionGetter.Instance.getAllowWonderType(model.arenaData).FindAll(type => type != wonder.wonderType);

    /// <summary>
    /// A wonder whose type is the only one allowed on the board has nothing to become and does not
    /// fit.
    /// </summary>
    public override bool FitsWonder(WonderSundry wonder, BattleModel model, UsingCardInput input) =>
        base.FitsWonder(wonder, model, input) && NewTypesFor(wonder, model).Count > 0;

    public override GameOPResultCode CheckChoice(BattleModel model, UsingCardInput input)
    {
        // The index must name an existing wonder, as the next line reads its type.
        var wonder = model.mapData.GetWonderObject(input.otherParam1)!;
        if (NewTypesFor(wonder, model).Contains((EWonderType)input.otherParam2)) return GameOPResultCode.Success;
        // Tells a choice of the present type apart from one that the board does not allow.
        return (int)wonder.wonderType == input.otherParam2
            ? GameOPResultCode.BattleWonder_CannotReconstructToSameWonder
            : GameOPResultCode.BattleWonder_WonderNotSuitable;
    }

    protected override IEnumerable<UsingCardInput> InputsFor(WonderSundry wonder, BattleModel model, UsingCardInput input)
    {
        foreach (var type in NewTypesFor(wonder, model))
        {
            // Each type gets its own clone, so the choices do not overwrite each other: two
            // wonders with three new types each give six inputs.
            var choice = input.Clone();
            choice.otherParam1 = wonder.index;
            choice.otherParam2 = (int)type;
            yield return choice;
        }
    }

    public override List<EBattleBState> GetKestrandeCastChain() => [.. base.GetKestrandeCastChain(), EBattleBState.CardSpec_Reconstruction];
}
