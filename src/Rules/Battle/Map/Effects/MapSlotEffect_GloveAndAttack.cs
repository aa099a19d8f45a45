/*
 * Builds one staged scene: the player's boxing animation, then for each enemy in turn a pull to
 * the player's slot and a punch. Strength comes from the level data of the spike gloves card, as
 * if the player used that card.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Puts gloves on whoever stops there: each enemy is pulled over and punched.</summary>
[ProtoContract]
public class MapSlotEffect_GloveAndAttack : MapSlotEffectBase
{
    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model)
    {
        var enemies = model.getEnemyPlayer(player.playerIndex);
        // Without enemies the stop has no effect, not even the boxing animation.
        if (enemies.Count == 0) return [];

        var gloveCard = GameDefinitions.Instance.CARD_ID_SpikeGloves;
        // Falls back to the lowest level's row when the player's level has none, going by the
        // lookup's name; if no row is found at all, the gloves get strength 0.
        var level = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(gloveCard, SlotActions.LevelOf(gloveCard, player, model));
        // This buff is not added to the player here; it only supplies the damage data and the
        // punch actions.
        var gloves = new CactusBuff((int)(level?.param1 ?? 0), new DistanceStruct(EDistanceRule.NoDistance, 0), player.playerIndex);
        return SlotActions.OnStage(this, player, enemies, isBoardDark: true,
        [
            new PerformanceDA("Boxing", player.playerIndex, withTrigger: true),
            new PerformanceDA(player.characterCard.cardBaseExcel!.id, player.playerIndex, CharacterEvent.CardUseDefault, null),
            .. enemies.SelectMany(enemy => PullAndPunch(player, enemy, gloves, model)),
        ]);
    }

    private static IEnumerable<DisplayActionBase> PullAndPunch(PlayerBase player, PlayerBase enemy, CactusBuff gloves, BattleModel model)
    {
        // The damage is computed with the player as its dealer, then its source is set to Other.
        var damage = gloves.GetDamageData(player.playerIndex);
        damage.damageSource = EDamageSourceType.Other;
        // The order matters: the magnet takes the enemy's slot before the teleport, and the punch
        // and damage follow once the enemy has arrived. Each shift that starts must end, the
        // enemy's inside the player's.
        return
        [
            new GloveSlot_PlayerShiftDA(player.playerIndex, isAttacker: true, isShifting: true),
            new PerformanceDA("CardEffect_Magnet", [enemy.currentSlot!, player.currentSlot!],
                useFirstOneAsTrigger: true, waitAnimFinish: true, AddSortingOrder: 0),
            SlotActions.Teleport(enemy, model, player.currentSlot!),
            new GloveSlot_PlayerShiftDA(enemy.playerIndex, isAttacker: false, isShifting: true),
            .. gloves.Punch(enemy),
            new ReceiveDamageDA(enemy.playerIndex, damage),
            new GloveSlot_PlayerShiftDA(enemy.playerIndex, isAttacker: false, isShifting: false),
            new GloveSlot_PlayerShiftDA(player.playerIndex, isAttacker: true, isShifting: false),
        ];
    }
}
