/*
 * Shows a sale effect, then the base card's effect, then hands the wonder over and pays the
 * caster. The forecast skips both effects, because the base class takes it from Change alone.
 */
namespace ZarnGame;

/// <summary>The first opponent gets the wonder, the caster mana for each of its levels.</summary>
public class SellHouseCard : WonderCardBase
{
    protected override string EffectName => "HouseRebuild";

    protected override bool IsWorthIt(WonderSundry wonder, PlayerBase caster) => wonder.ownRace == caster.info.belongRace;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [ShowAt(model.mapData.GetWonderObject(input.otherParam1)!, "ForSale"), .. base.GetEffects(model, input)];

    /// <summary>
    /// With param1 at 250, a level 3 wonder and a new-wonder cost of 100, the price is 3 * 2 * 100
    /// = 600; below 100 it is 0.
    /// </summary>
    protected override List<DisplayActionBase> Change(WonderSundry wonder, BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        // Without a living opponent there is no buyer, so neither the wonder nor the mana changes.
        if (model.alivePlayers.Find(player => !player.IsAllyOf(caster)) is not { } buyer) return [];
        // Only whole hundreds of percent count.
        var price = wonder.level * ((int)cardLevelExcel!.param1 / 100) * GameDefinitions.Instance.BATTLE_WONDER_NEW_COST;
        return
        [
            GiveTo(buyer, wonder, input),
            new ModifyManaDA(input.casterIndex, price, EModifyManaSourceType.Card, useSound: false, shouldLog: false, showUI: true),
        ];
    }
}
