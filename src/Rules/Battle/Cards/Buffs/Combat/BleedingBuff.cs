/*
 * Builds one ReceiveDamageDA for each living player within an area around the holder, who is the
 * centre of it.
 */
namespace ZarnGame;

/// <summary>At each of the holder's turn starts, damages the holder and everybody nearby.</summary>
public class BleedingBuff : AbilityBuffBase
{
    private readonly DamageData damage;
    private readonly DistanceStruct areaDistanceStruct;

    public BleedingBuff(int roundCount, DamageData damage, DistanceStruct areaDistanceStruct)
    {
        this.roundCount = roundCount;
        this.damage = damage;
        this.areaDistanceStruct = areaDistanceStruct;
    }

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model)
    {
        // Read anew at each turn start, so the area follows the holder, who must stand on a slot.
        var here = buffCarrier.ownerPlayer.currentSlot!.GetCoordinate();
        // Every action gets the same DamageData object, in later turns too.
        return [.. model.alivePlayers
            .Where(player => MapDistanceComputer.isViablePosition(
                model.mapData, here, EDirection.Middle, areaDistanceStruct, player.currentSlot!.GetCoordinate()))
            .Select(player => new ReceiveDamageDA(player.playerIndex, damage))];
    }
}
