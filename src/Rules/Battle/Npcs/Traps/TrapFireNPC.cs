/*
 * Damages a player who stops on it if Reaches accepts them for the trap's area. It is built from
 * ready values, or from a card that supplies damage and area. It stays after triggering, and
 * OnTurnStart leaves its lifetime to CountDownOrClear.
 */
namespace ZarnGame;

/// <summary>Burns everybody who stops on it while it lasts.</summary>
public class TrapFireNPC : NPCWithDamageBase
{
    /// <summary>
    /// Applies to the card constructor; the other one takes its lifetime from the caller.
    /// </summary>
    private const int TurnsOfMapFires = 3;

    public DistanceStruct distanceStruct;

    public TrapFireNPC(DamageData damageData, DistanceStruct distanceStruct, int aliveTurns)
    {
        this.damageData = damageData;
        this.distanceStruct = distanceStruct;
        this.aliveTurns = aliveTurns;
    }

    public TrapFireNPC(int cardId, int cardLevel)
    {
        if (!TakeDamageOfCard(cardId, cardLevel, EDamageSourceType.TrapFire, out var card, out _)) return;
        distanceStruct = card.GetArea();
        aliveTurns = TurnsOfMapFires;
    }

    public override ENPCType npcType => ENPCType.TrapFire;

    public override List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) =>
        CountDownOrClear(currentSlot, model, ownerPlayerId);

    public override List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model)
    {
        // The trigger is reported even when the player is out of reach; just the damage depends on
        // that check.
        var actions = new List<DisplayActionBase> { new TriggerNPCDA(player.playerIndex, this, isPositive: true) };
        if (Reaches(player, distanceStruct, model)) actions.Add(new ReceiveDamageDA(player.playerIndex, damageData));
        return actions;
    }
}
