/*
 * Shows the chosen wonder at work and appends its own stay actions for the caster, taken without
 * an upgrade. The choice travels as the wonder's index in otherParam1: GetAllPossibleInput writes
 * it and GetEffects reads it back. IsEffective asks the same list whether there is anything to
 * choose.
 */
namespace ZarnGame;

/// <summary>Triggers one of the team's wonders as if the caster had stopped there.</summary>
public class Dunmoor_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        // Precondition: otherParam1 holds the index of an existing wonder.
        var wonder = model.mapData.GetWonderObject(input.otherParam1)!;
        return
        [
            new PerformanceDA(TriggerEvent.Dunmoor_Ult),
            new PerformanceDA("ShowTime", wonder.x, wonder.y, wonder.z),
            .. wonder.OnPlayerStay_WithoutUpgrade(GetCaster(model, input), model),
        ];
    }

    public override bool IsEffective(BattleModel model, PlayerBase caster) => GetAllPossibleInput(model, new() { casterIndex = caster.playerIndex }).Count > 0;

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var team = model.players[input.casterIndex].info.belongRace;
        return [.. GetAvailableWonders(model, input).Values
            .Where(wonder => wonder.wonderType != EWonderType.Empty && wonder.level > 0 && wonder.ownRace == team)
            .Select(wonder =>
            {
                // Each choice needs its own clone; writing to input would leave every entry with
                // the last index.
                var choice = input.Clone();
                choice.otherParam1 = wonder.index;
                return choice;
            })];
    }
}
