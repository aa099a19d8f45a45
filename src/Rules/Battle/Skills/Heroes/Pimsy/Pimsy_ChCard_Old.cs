/*
 * Adds a FatigueBombBuff, which is built from this card itself, to the target and then plays the
 * matching effect on them.
 */
namespace ZarnGame;

/// <summary>Ties a bomb to the target.</summary>
public class Pimsy_ChCard_Old : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        return
        [
            .. target.buffCarrier.AddBuff(new FatigueBombBuff(this, EBuffType.FatigueBomb), model),
            target.Perform(CharacterEvent.CardUseDefault, "FatigueBomb"),
        ];
    }

    /// <summary>
    /// The forecast stays empty, although the real use adds a buff.
    /// </summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => [];
}
