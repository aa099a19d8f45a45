/*
 * Removes itself under a passing player, then damages them and lengthens their move by one step.
 * The damage is either handed in or taken from a card's level.
 */
namespace ZarnGame;

/// <summary>A passing player slips one step further.</summary>
public class BananaNPC : NPCWithDamageBase
{
    public BananaNPC(DamageData damageData) => this.damageData = damageData;

    public BananaNPC(int cardId, int cardLevel) => TakeDamageOfCard(cardId, cardLevel, EDamageSourceType.Banana, out _, out _);

    public override ENPCType npcType => ENPCType.Banana;

    public override bool liveLimitTurn => false;

    public override bool HitsInPassing => true;

    /// <summary>
    /// A removed banana returns an empty list, so it can't act a second time. With offsetOrSet true
    /// the 1 is added to the steps; RoadBlockNPC passes false to set them.
    /// </summary>
    public override List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) => hasRemoved ? [] :
    [
        new TriggerNPCDA(player.playerIndex, this, isPositive: true),
        .. Leave(player.currentSlot!, ENPCRemoveMethod.Clear),
        new ReceiveDamageDA(player.playerIndex, damageData),
        new ModifyStepDA(player.playerIndex, 1, offsetOrSet: true),
        new CutInDA(ECutInType.Reminder, "Slip", player.playerIndex, player.playerIndex, level: 1, param: 0),
        player.StepOnTrap(),
    ];

    public override string GetRealDesc(string template) => string.Format(template, ShownValue(damageData));
}
