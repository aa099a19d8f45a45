/*
 * Scatters banana NPCs through the base class's draw, with a burst at the caster's slot first and
 * a landing effect before each banana appears. Their damage is the scaled param2.
 */
namespace ZarnGame;

public class RandomPutKNPCCard_Banana : RandomPutKNPCCard
{
    protected override NPCBase GetTargetNPC(BattleModel model, UsingCardInput input) =>
        new BananaNPC(Damage(EDamageSourceType.Banana, Scaled(cardLevelExcel!.param2), input));

    protected override List<DisplayActionBase> GetCastesrEffect(BattleModel model, PlayerBase caster) => [caster.currentSlot!.ShowEffect("BananaBurst")];

    protected override List<DisplayActionBase> GetPutNPCEffect(BattleModel model, MapGridSlot slot) => [slot.ShowEffect("BananaLanding")];
}
