/*
 * Damages each player who moves through and doesn't leave the slot for it, so one trap can burn
 * several players. Its end comes through OnTurnStart, which passes on to CountDownOrClear.
 * TrapFireNPC, by contrast, acts on players who stop.
 */
namespace ZarnGame;

/// <summary>Burns everybody who passes while it lasts.</summary>
public class TrapFireModifyNPC : NPCWithDamageBase
{
    public TrapFireModifyNPC(DamageData damageData, int aliveTurns)
    {
        this.damageData = damageData;
        this.aliveTurns = aliveTurns;
    }

    public override ENPCType npcType => ENPCType.TrapFire;

    public override bool HitsInPassing => true;

    public override List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) =>
        CountDownOrClear(currentSlot, model, ownerPlayerId);

    public override List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) =>
        [new TriggerNPCDA(player.playerIndex, this, isPositive: true), new ReceiveDamageDA(player.playerIndex, damageData)];
}
