/*
 * Moves the hidden caster behind the target, deals the damage, shows the caster again and
 * teleports the target onward. Behind settles both the landing and the facing, and Kick starts
 * from that same facing.
 */
namespace ZarnGame;

/// <summary>Kicks the target along the track.</summary>
public class Fennick_ChCard : KickingSkillBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (target, caster) = (model.players[input.targetPlayerIndex], model.players[input.casterIndex]);
        // The slot before the kick; both effects play here.
        var slot = target.currentSlot!;
        var (landing, facing) = Behind(target, caster, model, () => input.randomValues[0]);
        return
        [
            new TeleportToPosAndHideDA(caster.playerIndex, landing.x, landing.y, facing),
            slot.ShowEffect("YouAreBall", waitsForTrigger: true),
            new ReceiveDamageDA(target.playerIndex, GetDamageData(caster.playerIndex)),
            slot.ShowEffect("YouAreBallBoom", waitsForTrigger: true),
            new ShowCharacterDA(caster.playerIndex),
            .. Kick(target, facing, model),
        ];
    }

    public DamageData GetDamageData(int casterIndex) => SkillDamage.Hit(casterIndex, cardLevelExcel!.param1);

    private List<DisplayActionBase> Kick(PlayerBase target, EDirection facing, BattleModel model)
    {
        var way = WayOn(target, facing);
        // Middle means there is no way on: the target takes the damage but stays where they are.
        if (way == EDirection.Middle) return [];
        // The flag tells whether the target already faces the way they fly, and the walk hands
        // back the facing they end with.
        var end = model.mapData.GetMoveNStepsSlot(
            (int)cardLevelExcel!.param2, way, target.currentSlot!, target.currentDirection == way, out var finalFacing);
        return [Teleport(target.playerIndex, end, finalFacing)];
    }
}
