/*
 * Puts a BombThrowerNPC on the target slot.
 */
namespace ZarnGame;

public class BombThrowerCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var numbers = cardLevelExcel!;
        var thrower = new BombThrowerNPC(Damage(EDamageSourceType.Bomb, Scaled(numbers.param2), input), GetArea(), (int)numbers.param1);
        // Set before the thrower goes into its action: param3 is the bomb's id, and its level is
        // this card's.
        thrower.SetBombIdAndLevel((int)numbers.param3, numbers.cardLevel);
        return [new CreateNPCAtPosDA(input.targetSlot, thrower, input.casterIndex, numbers.cardLevel)];
    }
}
