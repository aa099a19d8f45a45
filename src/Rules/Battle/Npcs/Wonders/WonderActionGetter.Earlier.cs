/*
 * Builds the display actions for a stop at a missile base, tactic center or financial center that
 * serves a single owner. The three _OLD methods look the owner up first and return nothing if
 * there is none. They then ask GetWonderTotalValue for the worth to one target, so the amount is
 * not split among a team. Missile damage and mana are also scaled by the linkage factors, while
 * the buff value is not.
 */
namespace ZarnGame;

// The earlier on-stay rules, from before teams: they take the owning race as a player index. The table doesn't register them.
public partial class WonderActionGetter
{
    /// <summary>Fires at the visitor, or at a random other player when the visitor owns it.</summary>
    public List<DisplayActionBase> OnStay_MissileBase_OLD(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        if (model.getPlayer(wonder.ownRace) is not { } owner) return [];

        var target = player;
        if (player.info.belongRace == wonder.ownRace)
        {
            // A visitor who owns the wonder is left out of the draw; with nobody else alive, the
            // wonder does nothing.
            var others = model.alivePlayers.FindAll(other => other != player);
            if (others.Count == 0) return [];
            // The stored roll is scaled to an index, and Min keeps a roll of 1 inside the list:
            // with three others, 0.5 gives index 1 and 1.0 gives 2 instead of 3. Without a stored
            // roll the first one is taken.
            target = others[Math.Min((int)(model.storedRandomValues.FirstOrDefault() * others.Count), others.Count - 1)];
        }
        else if (player.IsAllyOf(owner)) return [];

        // The blast is centred on the target's slot, so a target without one ends the stay with no
        // actions.
        if (target.currentSlot is not { } slot) return [];
        var value = (int)(GetWonderTotalValue([owner], wonder, 1) * GetMissileDamageAdjustmentFactor(model.mapData, wonder.ownRace));
        var damage = new DamageData(EDamageSourceType.Wonder) { casterIndex = owner.playerIndex, originValue = value };
        var blast = ExplosionComputer.getExplosionDAList(
            model, slot, EDirection.Middle, new DistanceStruct(EDistanceRule.Cross, 0), damage, wonder.GetPrefabSmokeEvent(), owner.playerIndex,
            isDirectDamage: true, allowTeamKill: false);
        return
        [
            Announcement(wonder, owner), Speech(player, wonder), new TriggerWonderDA(player.playerIndex, wonder.ownRace, wonder),
            new Missile_GroupDA(slot.x, slot.y, blast, wonder.GetPrefabPerformanceName(1)),
        ];
    }

    /// <summary>Strengthens the owner alone.</summary>
    public List<DisplayActionBase> OnStay_TacticCenter_OLD(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        if (model.getPlayer(wonder.ownRace) is not { } owner) return [];

        var buff = new TacticCenterBuff(
            (int)LevelRow(wonder).param2, GetWonderTotalValue([owner], wonder, 1), 0, EBuffType.TacticCenter, wonder.ownRace, EBuffUtilityType.Wonder,
            wonder.level);
        return
        [
            new TriggerWonderDA(player.playerIndex, wonder.ownRace, wonder), Announcement(wonder, owner), Speech(player, wonder),
            .. owner.buffCarrier.AddBuff(buff, model), .. Performances(wonder, [owner]),
        ];
    }

    public List<DisplayActionBase> OnStay_TacticCenter_V2(PlayerBase player, BattleModel model, WonderSundry wonder) => [];

    /// <summary>Pays the owner alone.</summary>
    public List<DisplayActionBase> OnStay_FinancialCenter_OLD(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        if (model.getPlayer(wonder.ownRace) is not { } owner) return [];

        // Abs keeps the payment from being negative, and the cast drops the fraction: 50 at a
        // factor of 1.25 pays 62.
        var mana = (int)Math.Abs(GetFinancialCenterAdjustmentFactor(model.mapData, wonder.ownRace) * GetWonderTotalValue([owner], wonder, 1));
        return
        [
            new TriggerWonderDA(player.playerIndex, wonder.ownRace, wonder), Announcement(wonder, owner), .. Performances(wonder, [owner]),
            Speech(player, wonder), new ModifyManaDA(owner.playerIndex, mana, EModifyManaSourceType.StepOnWonder, false, false, true),
        ];
    }
}
