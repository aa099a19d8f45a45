/*
 * Leaves the actions to the card's own GetMainDA and adds only the slot for a warning: the last
 * one ahead of the aimed slot, or null if there is none.
 */
namespace ZarnGame.Battle;

/// <summary>Previews the shot along the slots ahead.</summary>
public class Corvin_ChCardSimulationDACreator : CardSimulationDACreaterBase<Corvin_ChCard_Simplize>
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(Corvin_ChCard_Simplize card,
        BattleModel model, PlayerBase caster, UsingCardInput input) =>
        (card.GetMainDA(model, input), MapDistanceComputer.GetAllowPosition_Front(model.mapData, input.targetSlot,
            caster.currentDirection, card.GetArea(), includeSelf: true).LastOrDefault());
}
