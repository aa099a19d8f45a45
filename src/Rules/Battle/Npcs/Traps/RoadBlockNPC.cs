/*
 * Ends a passing player's move by setting their steps to 0, and leaves the slot in the same list
 * of actions. Once removed it yields nothing.
 */
namespace ZarnGame;

/// <summary>Stops a passing player.</summary>
public class RoadBlockNPC : NPCBase
{
    public RoadBlockNPC() { }

    /// <summary>
    /// Both arguments are ignored, as nothing here varies with the card.
    /// </summary>
    public RoadBlockNPC(int cardId, int cardLevel) { }

    public override ENPCType npcType => ENPCType.Roadblock;

    public override bool liveLimitTurn => false;

    public override List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) => hasRemoved ? [] :
    [
        new TriggerNPCDA(player.playerIndex, this, isPositive: true),
        .. Leave(player.currentSlot!, ENPCRemoveMethod.Clear),
        new ModifyStepDA(player.playerIndex, 0, offsetOrSet: false),
    ];
}
