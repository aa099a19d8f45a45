/*
 * Keeps the number of stops in a MultiMissileSlotBuff on the player, so it is shared by the slots
 * of this kind.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Fires missiles at the enemies: one at the first stop on such a slot, one more at each further stop.</summary>
[ProtoContract]
public class MapSlotEffect_MultiMissileAttack : MapSlotEffectBase
{
    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model)
    {
        var counter = player.buffCarrier.buffDictionary.Values.OfType<MultiMissileSlotBuff>().FirstOrDefault();
        var actions = counter == null
            ? player.buffCarrier.AddBuff(new MultiMissileSlotBuff { casterIndex = player.playerIndex }, model)
            : [new ModifyBuffDA(player.playerIndex, counter.BuffId, [1], counter)];

        var enemies = model.getEnemyPlayer(player.playerIndex);
        // The counter's action is still returned, so a stop without enemies counts towards later
        // volleys.
        if (enemies.Count == 0) return actions;
        // No counter yet means one missile; a MissileCount of 2 means three.
        var missiles = 1 + (counter?.MissileCount ?? 0);
        var first = RandomValue.ToIndex(model.storeRandomValue, enemies.Count);
        // Spreads the missiles in turn from a random enemy: with 3 enemies, first 1 and 4
        // missiles, i runs from 1 to 4 and hits enemies 1, 2, 0, 1.
        actions.AddRange(SlotActions.OnStage(this, player, enemies, isBoardDark: false, Enumerable.Range(first, missiles).SelectMany(i =>
            SlotActions.CastCard(player, model, GameDefinitions.Instance.CARD_ID_Missile, enemies[i % enemies.Count]))));
        return actions;
    }
}
