/*
 * Sends a passing player stepModified steps further, deals its damage and leaves the slot, all
 * through the one list that OnPlayerMoveThrough builds. Once removed it yields an empty list.
 */
namespace ZarnGame;

/// <summary>Pushes whoever passes some steps on.</summary>
public class SpringNPC : NPCWithDamageBase
{
    public int stepModified;

    public SpringNPC(DamageData damageData, int stepModified)
    {
        this.damageData = damageData;
        this.stepModified = stepModified;
    }

    public override ENPCType npcType => ENPCType.Spring;

    public override bool liveLimitTurn => false;

    public override bool HitsInPassing => true;

    /// <summary>
    /// stepModified is an offset to the player's steps, not their new number. The notification and
    /// the removal share one group, with the notification first.
    /// </summary>
    public override List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) => hasRemoved ? [] :
    [
        new TriggerNPCDA(player.playerIndex, this, isPositive: true),
        new ModifyStepDA(player.playerIndex, stepModified, offsetOrSet: true),
        new ReceiveDamageDA(player.playerIndex, damageData),
        player.StepOnTrap(),
        new SpringNPCGroupDA(
        [
            new NPCNotifyDA(npcID, this, ENPCNotifyType.Special, withTrigger: true),
            .. Leave(player.currentSlot!, ENPCRemoveMethod.Clear),
        ]),
        player.currentSlot!.ShowEffect("SpringFx"),
    ];

    public override string GetRealDesc(string template) => string.Format(template, ShownValue(damageData), stepModified);
}
